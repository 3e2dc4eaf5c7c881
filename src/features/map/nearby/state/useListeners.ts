/*
 * Passes events between components without keeping them in state. One component owns the set of
 * listeners and dispatches; others join it through `add` while they are mounted.
 */
import { useEffect, useEffectEvent, useState } from 'react';

type Listener<Value> = (value: Value) => void;

/** Returns what removes the listener. */
export type AddListener<Value> = (listener: Listener<Value>) => () => void;

export function useListeners<Value>() {
  // The initialiser runs once per mount, so `add` stays the same and the effect of `useListener`
  // doesn't subscribe anew each render.
  const [listeners] = useState(makeListeners<Value>);
  return listeners;
}

function makeListeners<Value>(): { add: AddListener<Value>; dispatch: Listener<Value> } {
  const listeners = new Set<Listener<Value>>();
  return {
    add(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    dispatch(value) {
      // The copy lets a listener leave or join during the round without changing who is called.
      for (const listener of [...listeners]) listener(value);
    },
  };
}

/** Listens for as long as the view is shown. */
export function useListener<Value>(add: AddListener<Value>, listener: Listener<Value>): void {
  const onValue = useEffectEvent(listener);
  useEffect(() => add((value) => onValue(value)), [add]);
}
