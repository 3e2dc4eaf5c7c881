const headings = '[role=heading], h1, h2, h3';

/** Another screen or tab lies over it. */
export function isCovered(element: Element): boolean {
  return element.closest('[aria-hidden=true]') !== null;
}

/** What had the focus has gone, or lies on a covered screen. */
export function isFocusLost(): boolean {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || isCovered(activeElement);
}

/** Puts the focus on the first heading that isn't covered, so that a screen reader says it and goes on from there. */
export function focusHeading(part: HTMLElement): boolean {
  const heading = [...part.querySelectorAll<HTMLElement>(headings)].find((each) => !isCovered(each));
  if (!heading) return false;
  heading.tabIndex = -1;
  // A ring would say that it can be pressed.
  heading.style.outline = 'none';
  heading.focus({ preventScroll: true });
  return true;
}
