import { Service } from '@/app/registry/Injector';
import { type AppStore, initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import type { Bearer } from './Bearer';
import { emvStore } from './emvStore';

/** Links and removes cards, and resolves only when that would survive the end of the app. */
@Service(initializeStore, emvStore, Persistor)
export class EmvStoreWrapper {
  constructor(
    private readonly store: AppStore,
    private readonly slice: ReturnType<typeof emvStore>,
    private readonly persistor: Persistor,
  ) {}

  getAllBearers(): Bearer[] {
    return this.slice.selectors.getAllBearers(this.store.getState());
  }

  getBearerByXBot(xBot: string): Bearer | undefined {
    return this.slice.selectors.getBearerByXBot(xBot)(this.store.getState());
  }

  /** A card that can't be stored isn't linked, so that the traveller can try again. */
  async addBearer(bearer: Bearer): Promise<void> {
    this.store.dispatch(this.slice.actions.addBearer(bearer));
    try {
      await this.persistor.flush('emv');
    } catch (error) {
      this.store.dispatch(this.slice.actions.removeBearer(bearer.xBot));
      throw error;
    }
  }

  /** After a failure the card is gone from the app all the same, and from storage as soon as that answers. */
  async removeBearer(xBot: string): Promise<void> {
    this.store.dispatch(this.slice.actions.removeBearer(xBot));
    await this.persistor.flush('emv');
  }
}
