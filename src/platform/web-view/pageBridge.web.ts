export interface PageRequest {
  url: string;
  /** The fields of a posted form, encoded as a query. */
  form?: string;
}

/** Runs in the shown page. It is text, because the bundler would rewrite a function. */
export const bridgeScript = `
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    if (link.getAttribute('href').startsWith('#')) document.getElementById(link.hash.slice(1))?.scrollIntoView();
    else parent.postMessage({ url: link.href }, '*');
  });

  addEventListener('submit', (event) => {
    if (event.defaultPrevented) return;
    event.preventDefault();
    const url = new URL(event.target.getAttribute('action') ?? '', document.baseURI);
    const form = new URLSearchParams(new FormData(event.target, event.submitter)).toString();
    const isPosted = event.target.getAttribute('method')?.toLowerCase() === 'post';
    if (!isPosted) url.search = form;
    parent.postMessage({ url: url.href, form: isPosted ? form : undefined }, '*');
  });
`;

/** The page's own scripts can send anything. */
export function readPageRequest(message: unknown): PageRequest | undefined {
  const { url, form } = Object(message) as Record<string, unknown>;
  return typeof url === 'string' ? { url, form: typeof form === 'string' ? form : undefined } : undefined;
}
