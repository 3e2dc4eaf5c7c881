import type { Breadcrumb, Event } from '@bugsnag/browser';

/** Gives the value without its secrets, in the same form. */
export type Mask = (value: unknown) => unknown;

/** The reporter also sends what never passed the log: unhandled errors, console lines, requests and page addresses. */
export function maskingCallbacks(mask: Mask) {
  const masked = <Value>(value: Value) => mask(value) as Value;
  return {
    onBreadcrumb(breadcrumb: Breadcrumb): void {
      breadcrumb.message = masked(breadcrumb.message);
      breadcrumb.metadata = masked(breadcrumb.metadata);
    },
    onError(event: Event): void {
      // The error and each of its causes.
      for (const error of event.errors) {
        error.errorMessage = masked(error.errorMessage);
        error.stacktrace = error.stacktrace.map(masked);
      }
      event.context = masked(event.context);
      event.request = masked(event.request);
      // Holds what was thrown, if that was no error. The reporter has no way to list its sections.
      const withMetadata = event as Event & { _metadata: object };
      withMetadata._metadata = masked(withMetadata._metadata);
    },
  };
}
