import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { multiTicketingStore } from './multiTicketingStore';

/** The venues come second: they tell the fresh products what those ask of a visitor. */
export async function refreshAttractions(injector: Injector): Promise<void> {
  const { dispatch } = injector.resolve(initializeStore);
  const { actions } = injector.resolve(multiTicketingStore);
  await dispatch(actions.refreshProducts()).unwrap();
  await dispatch(actions.refreshGlobalResellerVenues()).unwrap();
}
