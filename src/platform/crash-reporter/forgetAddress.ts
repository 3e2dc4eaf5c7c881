import type { OnBreadcrumbCallback } from '@bugsnag/browser';

/** A report tells which requests came before it. Their addresses hold card numbers and push tokens, so they stay out. */
export const forgetAddress: OnBreadcrumbCallback = ({ metadata }) => {
  delete metadata.url;
};
