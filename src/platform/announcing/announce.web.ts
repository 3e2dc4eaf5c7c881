import type * as Phone from './announce';

let region: HTMLElement | undefined;

/** Browsers say what is added to a region that was there before. */
export const announce: typeof Phone.announce = (text) => {
  region ??= createRegion();
  const line = document.createElement('p');
  line.textContent = text;
  region.replaceChildren(line);
};

function createRegion(): HTMLElement {
  const created = document.createElement('div');
  created.role = 'status';
  Object.assign(created.style, { position: 'fixed', width: '1px', height: '1px', overflow: 'hidden', opacity: '0' });
  document.body.append(created);
  return created;
}
