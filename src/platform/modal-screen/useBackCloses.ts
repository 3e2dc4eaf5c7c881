/** On phones the system's back button closes a modal by itself. */
export function useBackCloses(_isOpen: boolean, _close: (() => void) | undefined): void {}
