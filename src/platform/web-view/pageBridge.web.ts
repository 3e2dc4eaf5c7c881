export interface PageRequest {
  url: string;
  /** The fields of a posted form, encoded as a query. */
  form?: string;
  /** The address of the page that asks, unless the app itself does. */
  from?: string;
}

/**
 * Runs in the shown page, and names it by its id in all that it asks for: a page to which the frame has gone on by
 * itself doesn't know that id. It is text, because the bundler would rewrite a function.
 */
export const bridgeScript = (pageId: string) => `
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    if (link.getAttribute('href').startsWith('#')) document.getElementById(link.hash.slice(1))?.scrollIntoView();
    else parent.postMessage({ pageId: '${pageId}', url: link.href }, '*');
  });

  addEventListener('submit', (event) => {
    if (event.defaultPrevented) return;
    event.preventDefault();
    const url = new URL(event.target.getAttribute('action') ?? '', document.baseURI);
    const form = new URLSearchParams(new FormData(event.target, event.submitter)).toString();
    const isPosted = event.target.getAttribute('method')?.toLowerCase() === 'post';
    if (!isPosted) url.search = form;
    parent.postMessage({ pageId: '${pageId}', url: url.href, form: isPosted ? form : undefined }, '*');
  });
`;

/** The page's own scripts can send anything. */
export function readPageRequest(message: unknown, page: { id: string; url: string }): PageRequest | undefined {
  const { pageId, url, form } = Object(message) as Record<string, unknown>;
  if (typeof url !== 'string') return undefined;
  return {
    url,
    form: typeof form === 'string' ? form : undefined,
    from: pageId === page.id ? page.url : 'about:blank',
  };
}
