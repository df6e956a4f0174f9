const followers = new Set<() => void>();
let total = 0;

/** Tells those who ask from the present time that all that is on screen is about to be asked for again. */
export const renewals = {
  follow: (onRenewal: () => void) => {
    followers.add(onRenewal);
    return () => void followers.delete(onRenewal);
  },
  getTotal: (): number => total,
  note: (): void => {
    total += 1;
    for (const onRenewal of followers) onRenewal();
  },
};
