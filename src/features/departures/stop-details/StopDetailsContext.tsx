/*
 * Loads one stop and its quays once and shares them, with the chosen tab and quay, between the map
 * and the sheet. The quays query takes its codes from the loaded details, so it follows the
 * details query. Components below the provider read it all through useStopDetails.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { useIsStopwiseEnabled } from '../public/stopwise/profile/stopwiseSettings';
import type { Quay } from '../public/stopwise/quays/Quay';
import { type QuaysQuery, useQuaysQuery } from '../public/stopwise/quays/quayQueries';
import { type StopDetailsData, useStopDetailsQuery } from './useStopDetailsQuery';

export enum TabId {
  Departures = 0,
  Accessibility = 1,
  Nearby = 2,
}

/** What the map and the sheet of one stop share. */
interface StopDetails {
  stopCode: string;
  details: UseQueryResult<StopDetailsData>;
  quays: QuaysQuery;
  activeTab: TabId;
  setActiveTab(tab: TabId): void;
  activeQuayId?: string;
  activeQuay?: Quay;
  setActiveQuayId(id: string | undefined): void;
}

export const StopDetailsContext = createContext<StopDetails | null>(null);

export function StopDetailsProvider({ stopCode, children }: PropsWithChildren<{ stopCode: string }>) {
  const details = useStopDetailsQuery(stopCode);
  // The codes are undefined until the details have arrived. The query is enabled only while the
  // screen is in front.
  const quays = useQuaysQuery({ quayCodes: details.data?.stop.quayStopCodes }, { enabled: useIsScreenInFront() });
  const isStopwiseEnabled = useIsStopwiseEnabled();
  const [chosenTab, setActiveTab] = useState(TabId.Departures);
  const [activeQuayId, setActiveQuayId] = useState<string>();

  // The choice itself stays untouched, so switching Stopwise off shows Departures, and switching
  // it on again brings the Accessibility tab back.
  const activeTab = chosenTab === TabId.Accessibility && !isStopwiseEnabled ? TabId.Departures : chosenTab;
  // Looked up anew on each render, so it is always an element of the current quays data, and
  // undefined when no quay is chosen or the id is no longer among them.
  const activeQuay = quays.data?.find(({ id }) => id === activeQuayId);
  const value = { stopCode, details, quays, activeTab, setActiveTab, activeQuayId, activeQuay, setActiveQuayId };
  return <StopDetailsContext value={value}>{children}</StopDetailsContext>;
}

export function useStopDetails(): StopDetails {
  const value = useContext(StopDetailsContext);
  if (!value) throw new Error('Stop details can only be used inside a StopDetailsProvider');
  return value;
}
