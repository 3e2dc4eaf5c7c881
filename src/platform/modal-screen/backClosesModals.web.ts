/** What closes each open modal, the one on top last. */
export const modalClosings: (() => void)[] = [];

/**
 * A browser's back button would leave the page that lies under a modal. Here it closes the modal, and the page stays.
 * Browsers that can't call off a step back still leave.
 */
export function backClosesModals(): void {
  window.navigation?.addEventListener('navigate', (event) => {
    const close = modalClosings.at(-1);
    // The app's own steps aren't the user's.
    if (!close || !event.cancelable || !event.userInitiated || event.navigationType !== 'traverse') return;
    if (event.destination.index > window.navigation.currentEntry!.index) return;
    event.preventDefault();
    close();
  });
}
