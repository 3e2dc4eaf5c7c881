import { uuidV4 } from '../random/uuidV4';

const ids = new Map<string, string>();

/** A random id that this browser keeps under the name. */
export function keptId(name: string): string {
  let id = ids.get(name);
  if (!id) {
    id = read(name) ?? uuidV4();
    ids.set(name, id);
    keep(name, id);
  }
  return id;
}

// A browser can refuse storage altogether; the id then lasts as long as the page.
function read(name: string): string | null {
  try {
    return localStorage.getItem(name);
  } catch {
    return null;
  }
}

function keep(name: string, id: string): void {
  try {
    localStorage.setItem(name, id);
  } catch {}
}
