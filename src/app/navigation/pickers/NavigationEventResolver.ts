import type { NavigationState, PartialState } from '@react-navigation/native';

interface Settle {
  resolve: (value: never) => void;
  reject: (error?: unknown) => void;
}

/** The promises of the pickers that are open, by the id that each picker's route carries. */
export class NavigationEventResolver {
  private readonly pending = new Map<string, Settle>();
  private count = 0;

  addResolver<Value>(resolve: (value: Value) => void, reject: (error?: unknown) => void): string {
    this.count += 1;
    const eventId = `event-${this.count}`;
    this.pending.set(eventId, { resolve, reject });
    return eventId;
  }

  /** False when the event was settled before. */
  resolve(eventId: string | undefined, value: unknown): boolean {
    return this.settle(eventId, ({ resolve }) => resolve(value as never));
  }

  reject(eventId: string | undefined, error?: unknown): boolean {
    return this.settle(eventId, ({ reject }) => reject(error));
  }

  /** Of the topmost picker: something else may have opened over it. */
  getEventIdFromNavigationState(state: NavigationState | PartialState<NavigationState>): string | undefined {
    return state.routes.map(eventIdOf).findLast((eventId) => eventId !== undefined);
  }

  private settle(eventId: string | undefined, how: (settle: Settle) => void): boolean {
    const settle = eventId === undefined ? undefined : this.pending.get(eventId);
    if (!settle) return false;
    this.pending.delete(eventId!);
    how(settle);
    return true;
  }
}

export function eventIdOf({ params }: { params?: object }): string | undefined {
  return (params as { eventId?: string } | undefined)?.eventId;
}
