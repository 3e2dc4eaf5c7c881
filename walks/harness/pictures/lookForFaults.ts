interface Part {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Runs in the browser, on a page of `toHtml`: what a traveller couldn't read or press. */
export function lookForFaults(): string[] {
  const faults = new Set<string>();
  /** Rounding to the phone's pixels makes no fault. */
  const tolerance = 2;

  for (const text of document.querySelectorAll('[data-type=Text]')) {
    if (isInView(text) && !text.closest('[data-type=RNMapsMapView]')) lookAtText(text);
  }
  // A control may be covered in one part of a list and free in the next.
  const phones = [...document.querySelectorAll('.phone')].map((phone) => [...phone.querySelectorAll('[data-control]')]);
  for (const index of phones[0]!.keys()) lookAtControl(phones.map((controls) => controls[index]!));
  return [...faults];

  function lookAtText(text: Element): void {
    const note = (fault: string) => faults.add(`${fault}: "${nameOf(text)}"`);
    const box = text.getBoundingClientRect();
    const part = visiblePart(text);
    const isWithin = ({ left, right }: Part, outer: Part) =>
      left >= outer.left - tolerance && right <= outer.right + tolerance;
    const lines = [...text.querySelectorAll('[data-line]')].map((line) => line.getBoundingClientRect());

    if (text.hasAttribute('data-broken')) note('Broken within a word');
    if (text.hasAttribute('data-shortened')) note('Shortened');
    if (!lines.every((line) => isWithin(line, box))) note('Wider than its box');
    if (lines.some(({ bottom }) => bottom > box.bottom + tolerance)) note('Higher than its box');
    if (!text.closest('[data-scroll]') && part.bottom < box.bottom - tolerance) note('Cut off below');
    if (text.closest('[data-scroll=x]')) return;
    if (!isWithin(box, part)) note('Cut off at the side');
    const card = surfaceOf(text)?.getBoundingClientRect();
    if (card && !lines.every((line) => isWithin(line, card))) note('Sticks out of its card');
  }

  function lookAtControl(copies: Element[]): void {
    const [control] = copies as [Element];
    if (!isShown(control) || control.getBoundingClientRect().width === 0 || control.closest('[data-hidden]')) return;
    const inView = copies.filter((copy) => !isEmpty(visiblePart(copy)));
    if (inView.length === 0) {
      if (!control.closest('[data-scroll]')) faults.add(`Out of reach: "${nameOf(control)}"`);
      return;
    }
    const covers = inView.map(coverOf);
    const [cover] = covers;
    if (!cover || !covers.every(Boolean) || screenOf(inView[0]!) !== screenOf(cover)) return;
    // A pop-up may cover the screen that it belongs to, and lies on a backdrop that closes it.
    if (!isLarge(cover) && !isLarge(control)) faults.add(`"${nameOf(control)}" lies under "${nameOf(cover)}"`);
  }

  function isLarge(view: Element): boolean {
    return view.getBoundingClientRect().height > view.closest('.phone')!.clientHeight / 2;
  }

  function isInView(view: Element): boolean {
    return isShown(view) && !isEmpty(visiblePart(view)) && !coverOf(view);
  }

  function isShown(view: Element): boolean {
    return view.checkVisibility({ opacityProperty: true });
  }

  function isEmpty({ left, top, right, bottom }: Part): boolean {
    return right - left < 1 || bottom - top < 1;
  }

  /** What the views round it let through. */
  function visiblePart(view: Element): Part {
    let { left, top, right, bottom } = view.getBoundingClientRect();
    for (let outer = view.parentElement; outer; outer = outer.parentElement) {
      if (getComputedStyle(outer).overflow === 'visible') continue;
      const box = outer.getBoundingClientRect();
      [left, top] = [Math.max(left, box.left), Math.max(top, box.top)];
      [right, bottom] = [Math.min(right, box.right), Math.min(bottom, box.bottom)];
    }
    return { left, top, right, bottom };
  }

  /** What would take a press on the middle of the view instead of it. */
  function coverOf(view: Element): Element | undefined {
    const { left, top, right, bottom } = visiblePart(view);
    const front = document
      .elementsFromPoint((left + right) / 2, (top + bottom) / 2)
      .find((one) => !one.hasAttribute('data-open') && !one.closest('[data-untouchable]'));
    return !front || view.contains(front) || front.contains(view) ? undefined : front;
  }

  /** The coloured view that a text stands on. */
  function surfaceOf(text: Element): Element | null {
    let surface = text.parentElement;
    while (surface && getComputedStyle(surface).backgroundColor === 'rgba(0, 0, 0, 0)') surface = surface.parentElement;
    return surface;
  }

  function screenOf(view: Element): Element | null {
    return view.closest('[data-type=RNSScreen]');
  }

  function nameOf(view: Element): string {
    const lines = [...view.querySelectorAll('[data-line]')].map((line) => line.textContent!.trim());
    const attributes = ['data-id', 'data-type'].map((name) => view.getAttribute(name));
    return [view.getAttribute('data-control'), lines.join(' ').slice(0, 60), ...attributes].find(Boolean) ?? '';
  }
}
