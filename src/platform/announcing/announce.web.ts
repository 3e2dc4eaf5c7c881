import type * as Phone from './announce';

/** Browsers say what is added to a region that they know already. */
const noticedMillis = 100;
const front = '[aria-modal=true], dialog[open]';
let region: HTMLElement | undefined;

export const announce: typeof Phone.announce = (text) => {
  region ??= createRegion();
  // Whatever stands beside an open dialog counts as covered.
  const holder = [...document.querySelectorAll(front)].at(-1) ?? document.body;
  if (region.parentElement !== holder) holder.append(region);

  const line = document.createElement('p');
  line.textContent = text;
  setTimeout(() => region!.replaceChildren(line), noticedMillis);
};

function createRegion(): HTMLElement {
  const created = document.createElement('div');
  created.role = 'status';
  Object.assign(created.style, { position: 'fixed', width: '1px', height: '1px', overflow: 'hidden', opacity: '0' });
  return created;
}
