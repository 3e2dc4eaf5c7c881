/** Adds rules that an element's own style can't hold: key frames, states, backdrops. */
export function addStyleSheet(rules: string): void {
  const sheet = document.createElement('style');
  sheet.textContent = rules;
  document.head.append(sheet);
}
