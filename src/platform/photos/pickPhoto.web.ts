import { element } from '../style-sheet/element.web';
import { fitWithin } from './fitWithin';
import type { PhotoSource } from './PhotoAnswer';
import type * as Phone from './pickPhoto';

/** The picture is its own address, and ends up in stored state: this keeps it to some tens of kilobytes. */
const quality = 0.85;

export const pickPhoto: typeof Phone.pickPhoto = async (source, longestSide) => {
  const file = await chooseFile(source);
  if (!file) return { outcome: 'cancelled' };
  try {
    return { outcome: 'picked', address: shrink(await createImageBitmap(file), longestSide) };
  } catch {
    return { outcome: 'failed', failure: 'noPicture' };
  }
};

/** A phone's browser opens the camera itself; any other offers its files. */
function chooseFile(source: PhotoSource): Promise<File | undefined> {
  const input = element('input');
  input.type = 'file';
  input.accept = 'image/*';
  input.hidden = true;
  if (source === 'camera') input.setAttribute('capture', 'environment');
  document.body.append(input);

  return new Promise((resolve) => {
    const answer = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', answer);
    input.addEventListener('cancel', answer);
    input.click();
  });
}

function shrink(picture: ImageBitmap, longestSide: number): string {
  const canvas = Object.assign(element('canvas'), fitWithin(picture, longestSide));
  const pen = canvas.getContext('2d')!;
  // What is transparent would turn black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  return canvas.toDataURL('image/jpeg', quality);
}
