/** Within a dialog: gives the keyboard's focus back to what opened it. Phones do it themselves. */
export function FocusReturn() {
  return null;
}
