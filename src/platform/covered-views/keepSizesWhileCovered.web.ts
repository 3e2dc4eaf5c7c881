/**
 * On a phone a covered screen keeps its layout. A browser would tell each of its views that it has no size any more,
 * so that sheets, lists and maps would shrink, and be seen growing back.
 */
export function keepSizesWhileCovered(): void {
  window.ResizeObserver = class extends ResizeObserver {
    constructor(onResize: ResizeObserverCallback) {
      super((entries, observer) => {
        const shown = entries.filter(({ target }) => target.getClientRects().length > 0);
        if (shown.length > 0) onResize(shown, observer);
      });
    }
  };
}
