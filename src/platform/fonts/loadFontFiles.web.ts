import type { FontSource } from 'expo-font';

/** Every weight is drawn with the one file, else the browser would embolden a bold face once more. */
const everyWeight = '1 1000';

export async function loadFontFiles(files: Record<string, FontSource>): Promise<void> {
  const faces = Object.entries(files).map(([name, address]) => {
    return new FontFace(name, `url(${JSON.stringify(address)})`, { weight: everyWeight });
  });
  for (const face of faces) document.fonts.add(face);
  await Promise.all(faces.map((face) => face.load()));
}
