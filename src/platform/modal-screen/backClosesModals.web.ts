/** What closes each open modal, the one on top last. */
export const modalClosings: (() => void)[] = [];

/** A browser's back button would leave the page that lies under a modal. Here it closes the modal, and the page stays. */
export function backClosesModals(): void {
  let isReturning = false;

  // The navigation listens too, and hears of neither the step back nor the return.
  window.addEventListener(
    'popstate',
    (event) => {
      const close = modalClosings.at(-1);
      if (!isReturning && !close) return;
      event.stopImmediatePropagation();
      isReturning = !isReturning;
      if (!isReturning) return;
      window.history.forward();
      close?.();
    },
    { capture: true },
  );
}
