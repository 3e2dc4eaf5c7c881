const hidden = '[aria-hidden=true]';
const headings = '[role=heading], h1, h2, h3';

/** What had the focus has gone, or lies on a covered screen. */
export function isFocusLost(): boolean {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || activeElement.closest(hidden) !== null;
}

/** Puts the focus on the first heading that isn't covered, so that a screen reader says it and goes on from there. */
export function focusHeading(part: HTMLElement): boolean {
  const heading = [...part.querySelectorAll<HTMLElement>(headings)].find((each) => !each.closest(hidden));
  if (!heading) return false;
  heading.tabIndex = -1;
  // A ring would say that it can be pressed.
  heading.style.outline = 'none';
  heading.focus({ preventScroll: true });
  return true;
}
