import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { i18n } from '@/localisation/v2/i18n';
import { useWaitWebviewToggleQuery } from './useWaitWebviewToggleQuery';
import { waitStore } from './waitStore';

export function useWaitCta() {
  const { actions, selectors } = useService(waitStore);
  const analytics = useService(AnalyticsService);
  const navigator = useAppNavigator();
  const dispatch = useAppDispatch();
  const isStillWanted = useAppSelector(selectors.showCta);
  const { data: flag } = useWaitWebviewToggleQuery();

  return {
    // The articles are in Dutch.
    showCta: isStillWanted && i18n.getLanguage() === 'nl' && flag?.active === true,
    handlePress() {
      dispatch(actions.clicked());
      navigator.menu.navigateToWaitWebview();
      analytics.report('Action/OpenWaitCta', { event: { category: 'Wait', action: 'OpenCta' } });
    },
    handleRemove() {
      dispatch(actions.clickedRemove());
      analytics.report('Action/CloseWaitCta', { event: { category: 'Wait', action: 'CloseCta' } });
    },
  };
}
