/*
 * Draws the ferry offer as it stands before and after the widget is added, both on the same
 * banner. Before, a press goes to the caller, which does the adding and tells of its progress
 * through loading; after, it leads to the dashboard.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { Spinner } from '@/design-system/spinner/Spinner';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { i18n } from '@/localisation/v2/i18n';
import { OfferBanner } from './OfferBanner';

/**
 * The banner is disabled while loading, so a second press can't start the adding again.
 */
export function HasNotAddedFerryWidgetView({ onPress, loading }: { onPress(): void; loading: boolean }) {
  const { title, description } = i18n.planner.journey.ferryCta.before;
  return (
    <OfferBanner
      icon={TransportTypeIcons.Ferry}
      title={title}
      description={description}
      onPress={onPress}
      disabled={loading}
      testID="ferry-widget-not-added-button"
    >
      {loading ? <Spinner color={Colors.white} /> : <Icons.plus fill={Colors.white} style={iconSizeStyles.normal} />}
    </OfferBanner>
  );
}

/**
 * Doesn't check that the widget is there: the caller decides when to draw it.
 */
export function HasAddedFerryWidgetView() {
  const navigator = useAppNavigator();
  return (
    <OfferBanner
      icon={TransportTypeIcons.Ferry}
      title={i18n.planner.journey.ferryCta.after.title}
      onPress={() => navigator.planner.navigateToDashboard()}
      testID="ferry-widget-added-button"
    >
      <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.small} />
    </OfferBanner>
  );
}
