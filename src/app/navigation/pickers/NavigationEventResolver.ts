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

  /** Does nothing when the event was settled before. */
  resolve(eventId: string, value: unknown): void {
    this.settle(eventId, ({ resolve }) => resolve(value as never));
  }

  reject(eventId: string, error?: unknown): void {
    this.settle(eventId, ({ reject }) => reject(error));
  }

  private settle(eventId: string, how: (settle: Settle) => void): void {
    const settle = this.pending.get(eventId);
    if (!settle) return;
    this.pending.delete(eventId);
    how(settle);
  }
}
