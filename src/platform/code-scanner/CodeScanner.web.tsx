import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CameraProblem, CodeScannerProps } from './codeScannerProps';
import { scanCamera } from './scanCamera.web';

export function CodeScanner({ onRead, renderProblem }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [problem, setProblem] = useState<CameraProblem>();
  const tell = useEffectEvent(onRead);

  useEffect(() => {
    const scanning = new AbortController();
    scanCamera(video.current!, (text) => tell(text), scanning.signal).catch((error: Error) =>
      setProblem(error.name === 'NotAllowedError' ? 'refused' : 'absent'),
    );
    return () => scanning.abort();
  }, []);

  return problem ? renderProblem(problem) : <video ref={video} autoPlay muted playsInline style={filled} />;
}

const filled: CSSProperties = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' };
