let pageLanguage: string | undefined;

/** Tells screen readers, and a browser's translator, which language the app speaks. */
export function setPageLanguage(language: string): void {
  pageLanguage = language;
}

/** For each view that is read out: iOS speaks it with a voice of the phone's language, unless it names its own. */
export function spokenLanguage(): { accessibilityLanguage?: string } {
  return { accessibilityLanguage: pageLanguage };
}
