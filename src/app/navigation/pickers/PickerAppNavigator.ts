import { StackActions } from '@react-navigation/native';
import { AppNavigatorAbstract, type Target } from '../AppNavigatorAbstract';
import { navigationRef } from '../navigationRef';
import type { RootRoutes } from '../routes';
import { NavigationEventResolver } from './NavigationEventResolver';

type PickerRoute = {
  [Name in keyof RootRoutes]: RootRoutes[Name] extends { eventId: string } ? Name : never;
}[keyof RootRoutes];

const events = new NavigationEventResolver();

/** Opens a picker and promises what the traveller picks in it; leaving it in any other way rejects the promise. */
export abstract class PickerAppNavigator<Value> extends AppNavigatorAbstract {
  protected pick<Name extends PickerRoute>(picker: Name, options: RootRoutes[Name]['options']): Promise<Value> {
    return new Promise<Value>((resolve, reject) => {
      const eventId = events.addResolver(resolve, reject);
      this.open(...([picker, { eventId, options }] as Target<RootRoutes>));
      rejectOnceClosed(eventId);
    });
  }

  /** For the picker itself, with what was picked. Closes it. */
  protected resolvePick(value: Value): void {
    this.settle((eventId) => events.resolve(eventId, value));
  }

  /** For the picker itself, when the traveller cancels. Closes it. */
  protected rejectPick(error?: unknown): void {
    this.settle((eventId) => events.reject(eventId, error));
  }

  private settle(settleEvent: (eventId: string) => void): void {
    const eventId = this.ownEventId();
    if (!eventId) return;
    // Not at once: a picker that is settled while it is being removed must not be removed a second time.
    void Promise.resolve().then(() => this.close(eventId));
    settleEvent(eventId);
  }

  private close(eventId: string): void {
    if (this.ownEventId() !== eventId) return;
    // Something else may have opened over the picker: that stays.
    this.navigation.dispatch({ ...StackActions.pop(), source: this.routeKey, target: this.navigation.getState().key });
  }

  /** Nothing once the picker has left the stack. */
  private ownEventId(): string | undefined {
    const route = this.navigation.getState().routes.find(({ key }) => key === this.routeKey);
    return route && eventIdOf(route);
  }
}

/** Covers every way out: back button, gesture, several screens closed at once, another pick in the same picker. */
function rejectOnceClosed(eventId: string): void {
  const stopListening = navigationRef.addListener('state', rejectIfClosed);
  rejectIfClosed();

  function rejectIfClosed() {
    if (navigationRef.getRootState()?.routes.some((route) => eventIdOf(route) === eventId)) return;
    stopListening();
    events.reject(eventId);
  }
}

function eventIdOf({ params }: { params?: object }): string | undefined {
  return (params as { eventId?: string } | undefined)?.eventId;
}
