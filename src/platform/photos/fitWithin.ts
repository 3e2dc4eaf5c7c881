interface Size {
  width: number;
  height: number;
}

/** The size of a picture of which no side may be longer than `longestSide`. A small one stays as it is. */
export function fitWithin({ width, height }: Size, longestSide: number): Size {
  const scale = Math.min(1, longestSide / Math.max(width, height));
  const scaled = (side: number) => Math.max(1, Math.round(side * scale));
  return { width: scaled(width), height: scaled(height) };
}
