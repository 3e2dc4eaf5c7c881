/*
 * Keeps the saved journeys in a persisted Redux slice and builds its reducer, actions and
 * selectors. The state holds them in order of saving; the split into tabs and the order by time
 * are made on reading. The moment to compare with comes from the caller, so the selectors read no
 * clock.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';
import { expiryOf, isExpiredAdvice, type TravelAdvice, type TravelAdvicesTab } from './TravelAdvice';
import { travelAdvicesMigrations } from './travelAdvicesMigrations';

interface TravelAdvicesState {
  /** In the order in which they were saved. */
  travelAdvices: TravelAdvice[];
}

/**
 * Adds the slice to the type of the root state from here, so that selectors can read it by name.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    travelAdvices: Persisted<TravelAdvicesState>;
  }
}

export function travelAdvicesStore() {
  const initialState: TravelAdvicesState = { travelAdvices: [] };

  const slice = createSlice({
    name: 'travelAdvices',
    initialState,
    reducers: {
      // The first one saved wins: another with the same journeyId is dropped, even if its times
      // differ.
      addTravelAdvices(state, { payload }: PayloadAction<TravelAdvice>) {
        if (!findAdvice(state, payload.journeyId)) state.travelAdvices.push(payload);
      },
      removeTravelAdvices(state, { payload: journeyIds }: PayloadAction<string[]>) {
        state.travelAdvices = state.travelAdvices.filter(({ journeyId }) => !journeyIds.includes(journeyId));
      },
    },
  });

  // The version equals the highest step in the migrations, so a new step has to raise it too.
  const persistence = {
    key: '@veluno-redux/travelAdvices',
    storage: plainStorage,
    version: 4,
    migrations: travelAdvicesMigrations,
    idFields: { travelAdvices: 'journeyId' },
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: slice.actions,
    selectors: {
      getTravelAdvices: (tab: TravelAdvicesTab, now: DateTime) => (state: RootState) =>
        advicesOfTab(state.travelAdvices, tab, now),
      getByJourneyId: (journeyId: string) => (state: RootState) => findAdvice(state.travelAdvices, journeyId),
    },
  };
}

function findAdvice({ travelAdvices }: TravelAdvicesState, journeyId: string): TravelAdvice | undefined {
  return travelAdvices.find((advice) => advice.journeyId === journeyId);
}

/** The nearest to the present first. */
function advicesOfTab({ travelAdvices }: TravelAdvicesState, tab: TravelAdvicesTab, now: DateTime): TravelAdvice[] {
  // The sort works on the new array that filter makes, never on the state. An unreadable arrival
  // gives NaN, for which both comparisons are false, so that advice stands in neither tab.
  return tab === 'past'
    ? travelAdvices.filter((advice) => isExpiredAdvice(advice, now)).sort((a, b) => byDeparture(b, a))
    : travelAdvices.filter((advice) => expiryOf(advice) > now).sort(byDeparture);
}

/**
 * Compares moments rather than texts, since ISO times with different offsets don't sort as
 * strings.
 */
function byDeparture(a: TravelAdvice, b: TravelAdvice): number {
  return DateTime.fromISO(a.departureDateTime).toMillis() - DateTime.fromISO(b.departureDateTime).toMillis();
}
