/*
 * Gallery entry that opens the camera from a button and reports the size of the photo it hands
 * over.
 */
import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { ContainedButton } from "../containedButton";
import { Text } from "../text";
import { CapturePhoto } from ".";

const Opener = () => {
  const [isOpen, { setClosed, setOpen }] = useIsOpen(false);
  const [photo, setPhoto] = useState<string | null>(null);
  // The camera is mounted only while open. The size is the length of the photo string divided by
  // 1000, so 250,000 characters appear as 250 kB.
  return (
    <>
      <ContainedButton onPress={setOpen} size="CONDENSED">
        Open
      </ContainedButton>
      {photo && <Text size="footnote">{`A photo of ${Math.round(photo.length / 1000)} kB`}</Text>}
      {isOpen && <CapturePhoto onClose={setClosed} uploadPhoto={({ input }) => setPhoto(input.photo)} />}
    </>
  );
};

export const states = { camera: <Opener /> };
