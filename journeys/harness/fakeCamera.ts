import type { Page } from '@playwright/test';

type Camera = { view: HTMLCanvasElement; stream: MediaStream };

/** From now on the page's camera films this picture, given by its address. */
export async function holdBeforeCamera(page: Page, picture: string): Promise<void> {
  await page.evaluate(async (src) => {
    const image = Object.assign(new Image(), { src });
    await image.decode();
    const room = window as { camera?: Camera };
    if (!room.camera) {
      const view = Object.assign(document.createElement('canvas'), { width: 480, height: 640 });
      room.camera = { view, stream: view.captureStream() };
    }
    const { view, stream } = room.camera;
    navigator.mediaDevices.getUserMedia = async () => {
      // A canvas sends a frame only when it is drawn on.
      setInterval(() => view.getContext('2d')!.drawImage(view, 0, 0), 100);
      return stream;
    };
    view.getContext('2d')!.drawImage(image, 110, 190, 260, 260);
  }, picture);
}

/** The browser answers the request for a camera with this error. */
export async function withholdCamera(page: Page, error: 'NotAllowedError' | 'NotFoundError'): Promise<void> {
  await page.evaluate((name) => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', name));
  }, error);
}

export function isCameraOn(page: Page): Promise<boolean | undefined> {
  return page.evaluate(() => (window as { camera?: Camera }).camera?.stream.active);
}
