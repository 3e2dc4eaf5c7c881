import { type ComponentProps, type ComponentType, type JSX, startTransition, useEffect, useState } from 'react';
import { afterFrame } from '@/app/formatting/waiting';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';

type LaterViews = typeof import('./laterViews');

let views: LaterViews | undefined;
const retryMillis = 1000;

/** One of the views whose code comes in right after the first screen. */
export function laterView<Name extends keyof LaterViews>(name: Name) {
  return (props: ComponentProps<LaterViews[Name]>) => <LaterView name={name} props={props} />;
}

function LaterView({ name, props }: { name: keyof LaterViews; props: unknown }): JSX.Element {
  const areLoaded = useLaterViews();
  if (!areLoaded) return <Spinner style={spinnerStyles.screenSpinner} />;
  const View = views![name] as ComponentType<object>;
  return <View {...(props as object)} />;
}

/** Loads them, once the frame that is being drawn is out. */
function useLaterViews(): boolean {
  const [areLoaded, setAreLoaded] = useState(views !== undefined);
  useEffect(() => {
    if (areLoaded) return;
    let timer: ReturnType<typeof setTimeout>;
    async function load() {
      try {
        views ??= await import('./laterViews');
        startTransition(() => setAreLoaded(true));
      } catch (error) {
        console.warn('Could not load the other views, it is tried again', error);
        timer = setTimeout(load, retryMillis);
      }
    }
    const callOff = afterFrame(load);
    return () => {
      callOff();
      clearTimeout(timer);
    };
  }, []);
  return areLoaded;
}
