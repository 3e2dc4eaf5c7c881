/**
 * Signals that the device's position was asked for while it wasn't known.
 */
export class CurrentLocationUnavailableError extends Error {
  override name = 'CurrentLocationUnavailableError';

  constructor() {
    super('CurrentLocationUnavailable');
  }
}
