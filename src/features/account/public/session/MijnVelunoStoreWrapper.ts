/*
 * Gives code outside React typed access to the account part of the Redux store, and to its
 * storage. Getters read the state afresh at each call and setters dispatch the slice's actions, so
 * views and services see the same session. Changes take effect in memory at once. Whoever needs
 * them in storage before going on must also await flush, and whoever needs another page's changes
 * must await catchUp before reading.
 */
import { Log } from '@/app/log/Log';
import { Injector, Service } from '@/app/registry/Injector';
import { type AppStore, initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { type MijnVelunoTokens, mijnVelunoStore } from './mijnVelunoStore';

/** For services, which live outside the views. */
@Service(Injector)
export class MijnVelunoStoreWrapper {
  private readonly store: AppStore;
  private readonly actions: ReturnType<typeof mijnVelunoStore>['actions'];

  /**
   * Store and actions are resolved once and kept, while the Persistor is looked up only when
   * storage is needed.
   */
  constructor(private readonly injector: Injector) {
    this.store = injector.resolve(initializeStore);
    this.actions = injector.resolve(mijnVelunoStore).actions;
  }

  getToken(): string | undefined {
    return this.getTokens().token;
  }

  /**
   * Replaces all three together: an argument that is left out clears that token instead of keeping
   * the old one.
   */
  setTokens(token?: string, refreshToken?: string, webViewToken?: string): void {
    this.store.dispatch(this.actions.setTokens({ token, refreshToken, webViewToken }));
  }

  /**
   * Picks out the tokens, so that the first name and push topic in the same state don't travel
   * along.
   */
  getTokens(): MijnVelunoTokens {
    const { token, refreshToken, webViewToken } = this.store.getState().mijnVeluno;
    return { token, refreshToken, webViewToken };
  }

  getRefreshToken(): string | undefined {
    return this.getTokens().refreshToken;
  }

  clearTokens(): void {
    this.store.dispatch(this.actions.clearTokens());
  }

  getUserFirstName(): string | undefined {
    return this.store.getState().mijnVeluno.userFirstName;
  }

  setUserFirstName(name: string | undefined): void {
    this.store.dispatch(this.actions.setUserFirstName(name));
  }

  /**
   * Clearing the tokens leaves the name in place, so the end of a session has to call this as
   * well.
   */
  clearUserFirstName(): void {
    this.store.dispatch(this.actions.clearUserFirstName());
  }

  setTravelCostTopic(topic: string): void {
    this.store.dispatch(this.actions.setTravelCostTopic(topic));
  }

  clearTravelCostTopic(): void {
    this.store.dispatch(this.actions.clearTravelCostTopic());
  }

  /** Takes in what another page has stored, as far as storage answers. */
  async catchUp(): Promise<void> {
    // A failure is logged and not passed on. MijnVelunoSession then compares refresh tokens with
    // what is in memory, and so goes on as if no other page had changed anything.
    try {
      await this.injector.resolve(Persistor).catchUp('mijnVeluno');
    } catch (error) {
      Log.error(error, 'Could not read the MijnVeluno session again');
    }
  }

  /** Waits for storage. Where that fails, the change holds all the same and is written as soon as it can be. */
  async flush(): Promise<void> {
    // Since a failure ends here, logging out still completes when storage refuses the write.
    try {
      await this.injector.resolve(Persistor).flush('mijnVeluno');
    } catch (error) {
      Log.error(error, 'Could not store the MijnVeluno session');
    }
  }
}
