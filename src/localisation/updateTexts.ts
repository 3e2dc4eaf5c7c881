import { deepMerge, isGroup, type TextTree } from './textTree';

/**
 * The built-in texts with those of the CMS over them. What would spoil a built-in text is left aside: a key in place
 * of a missing translation, and a group where the app reads a text.
 */
export function updateTexts(builtIn: TextTree, fromCms: TextTree): TextTree {
  return deepMerge(builtIn, withoutSpoilers(fromCms, builtIn));
}

function withoutSpoilers(fromCms: TextTree, builtIn: TextTree, path: readonly string[] = []): TextTree {
  const kept = Object.entries(fromCms).flatMap(([key, value]) => {
    const present = Object.hasOwn(builtIn, key) ? builtIn[key] : undefined;
    const keyPath = [...path, key];
    if (typeof present === 'string')
      return typeof value === 'string' && value !== keyPath.join('-') ? [[key, value]] : [];
    if (isGroup(present) && isGroup(value)) return [[key, withoutSpoilers(value, present, keyPath)]];
    return [[key, value]];
  });
  return Object.fromEntries(kept);
}
