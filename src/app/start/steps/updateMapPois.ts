import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { mapStore } from '@/features/map/public/mapStore';

export async function updateMapPois(injector: Injector): Promise<void> {
  await injector.resolve(initializeStore).dispatch(injector.resolve(mapStore).actions.updatePois());
}
