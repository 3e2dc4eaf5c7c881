import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/app/store/useAppSelector';
import { selectLanguage } from './selectLanguage';

const SWITCH_MILLIS = 10;

interface Props {
  /** Brings the push topics in line with the language, each time that one has been selected. */
  synchronizeSubscriptions: () => Promise<unknown>;
}

/** Views keep the texts that they were drawn with, so a change of language takes them all away and builds them anew. */
export function LanguageProvider({ children, synchronizeSubscriptions }: PropsWithChildren<Props>) {
  const override = useAppSelector((state) => state.settings.languageOverride);
  const [isSwitching, setIsSwitching] = useState(true);

  useEffect(() => {
    selectLanguage(override);
    const timer = setTimeout(() => setIsSwitching(false), SWITCH_MILLIS);
    return () => {
      clearTimeout(timer);
      setIsSwitching(true);
    };
  }, [override]);

  const synchronize = useEffectEvent(() => {
    synchronizeSubscriptions().catch((error) => console.error('failed to sync subscriptions', error));
  });
  useEffect(() => {
    if (!isSwitching) synchronize();
  }, [isSwitching]);

  return isSwitching ? null : children;
}
