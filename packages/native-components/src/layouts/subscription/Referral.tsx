/*
 * Shows one of two states, depending on whether an instructor is passed in: a link for picking
 * one, or a chip with their photo and name that removes them when pressed. The component holds no
 * state of its own. Both presses go to callbacks, so the parent decides what is shown next.
 */
import { getFullname } from "@quorvale/core";
import { assets } from "../../assets";
import { ContactImage } from "../../components/contactImage";
import { Picture } from "../../components/picture";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./Referral.styles";
import type { ReferringInstructor } from "./Subscription.operations";

type ReferralProps = {
  clearInstructor: () => void;
  instructor?: ReferringInstructor;
  pickInstructor: () => void;
};

/**
 * Read once, outside the component, because these styles don't depend on the theme. The chip does,
 * so it isn't among them.
 */
const { caption, link, linkArea, name } = stylesheets.main;

/** The instructor who referred the member and is credited for the plan. */
export const Referral = ({ clearInstructor, instructor, pickInstructor }: ReferralProps) => {
  // Has to run before the early return, because React needs the same hooks in the same order on
  // each render.
  const themed = useThemeStyles(stylesheets);
  if (!instructor) {
    return (
      <Touchable onPress={pickInstructor} style={linkArea}>
        <Text size="body2" style={link}>
          Add Instructor Referral
        </Text>
      </Touchable>
    );
  }
  const fullname = getFullname({ user: instructor.user });
  return (
    <>
      <Text size="finePrint" style={caption}>
        REFERRED BY
      </Text>
      <Touchable aria-label={`Remove ${fullname}`} onPress={clearInstructor} style={themed("chip")}>
        <ContactImage size="medium" user={instructor.user} />
        <Text numberOfLines={1} size="body2" style={name}>
          {fullname}
        </Text>
        <Picture height={16} source={assets.close} width={16} />
      </Touchable>
    </>
  );
};
