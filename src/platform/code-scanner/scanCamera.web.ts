const pauseMillis = 200;

/** Shows the camera in the video and reads its QR codes, until the signal ends that. */
export async function scanCamera(video: HTMLVideoElement, onRead: (text: string) => void, signal: AbortSignal) {
  const camera = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
  try {
    video.srcObject = camera;
    // Few travellers ever scan: the decoder stays out of the app's first download.
    const { default: decode } = await import('jsqr');
    const canvas = document.createElement('canvas');
    while (!signal.aborted) {
      const frame = grabFrame(video, canvas);
      const text = frame && decode(frame.data, frame.width, frame.height)?.data;
      if (text) onRead(text);
      await new Promise((resolve) => setTimeout(resolve, pauseMillis));
    }
  } finally {
    for (const track of camera.getTracks()) track.stop();
  }
}

function grabFrame(video: HTMLVideoElement, canvas: HTMLCanvasElement): ImageData | undefined {
  if (document.hidden || video.videoWidth === 0) return undefined;
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.drawImage(video, 0, 0);
  return context.getImageData(0, 0, canvas.width, canvas.height);
}
