/**
 * In a wide window the page's body is one column (public/index.html). react-native-web, and every library with it,
 * reads the window's width from the visual viewport and offers no way to set it.
 */
export function takeColumnForWindow(): void {
  const viewport = window.visualViewport;
  if (viewport) Object.defineProperty(viewport, 'width', { get: () => document.body.clientWidth / viewport.scale });
}
