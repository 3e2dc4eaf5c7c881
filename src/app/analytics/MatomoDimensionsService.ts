import { Injector, Service } from '@/app/registry/Injector';
import { settingsStore } from '@/app/settings/settingsStore';
import { initializeStore } from '@/app/store/initializeStore';
import { i18n } from '@/localisation/v1/i18n';
import { appVersion } from '@/platform/device/device';
import { type Usage, UsageSelectors } from './UsageSelectors';

/** Describes how the traveller uses the app, in the numbered dimensions that the analytics server knows. */
@Service(Injector)
export class MatomoDimensionsService {
  constructor(private readonly injector: Injector) {}

  getQueryParameters(): Record<`dimension${number}`, string> {
    const state = this.injector.resolve(initializeStore).getState();
    const settings = this.injector.resolve(settingsStore).selectors;
    const { selectors } = this.injector.resolve(UsageSelectors);
    const uses = (usage: Usage) => yesOrNo(selectors[usage](state));

    return {
      dimension1: uses('stopAccessibility'),
      dimension2: uses('routeWidget'),
      dimension3: i18n.getLanguage(),
      dimension4: uses('routeAlerts'),
      dimension5: uses('bankCards'),
      dimension6: uses('account'),
      dimension7: yesOrNo(settings.hasLocationPermission(state)),
      dimension8: uses('purchases'),
      dimension9: yesOrNo(settings.getOVChipcardNumber(state)),
      dimension10: appVersion(),
      dimension11: yesOrNo(settings.hasNotificationsPermission(state)),
    };
  }
}

function yesOrNo(value: unknown): 'Ja' | 'Nee' {
  return value ? 'Ja' : 'Nee';
}
