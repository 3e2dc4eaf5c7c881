/*
 * Draws the event page from the query as one pressable row: a logo, texts and a call to action.
 * Pressing it opens the event screen through the planner's navigation and reports that to
 * analytics. Flags on the page decide whether its texts are drawn and whether the banner is kept
 * for developer mode.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useIsDeveloperMode } from '@/app/settings/developerMode';
import { Colors } from '@/design-system/colors/Colors';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { BlockArrival } from '@/features/dashboard/public/BlockArrival';
import { EventPicture } from './EventPicture';
import { useEventLocationPageQuery } from './eventQueries';

/** Shows only while the CMS has an event. */
export function DashboardEventBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { data: page, isError } = useEventLocationPageQuery();
  const isDeveloperMode = useIsDeveloperMode();
  const navigator = useAppNavigator();
  const analytics = useService(AnalyticsService);
  // The hooks must stay above this return, as React needs them to run in the same order on each
  // render. The page is undefined while loading and null when there is no event; an error hides
  // the banner even if older data is still cached.
  if (!page || isError || (page.developerModeOnly && !isDeveloperMode)) return null;

  const open = () => {
    navigator.planner.navigateToLocationEventScreen(page.backgroundColor);
    analytics.report('Action/OpenLocationsEventPage', {
      event: { category: 'LocationsEventPage', action: 'Open', name: page.title },
    });
  };
  // Despite the field's name this colours the whole banner; the call to action itself stays white.
  const backgroundColor = page.callToActionBackgroundColor ?? Colors.deepOcean;
  // The label is set just when the title isn't drawn, as the texts inside name the banner
  // otherwise. With a drawn title and large text the logo gives way to the words.
  return (
    <Pressable
      onPress={open}
      accessibilityLabel={page.titleOnBanner ? undefined : page.title}
      style={({ pressed }) => [styles.banner, { backgroundColor }, pressed && styles.pressed, style]}
      testID="event-banner"
    >
      <BlockArrival />
      {page.logo && !(page.titleOnBanner && hasLargeText()) && <EventLocationLogo address={page.logo} />}
      <View style={styles.texts}>
        {page.titleOnBanner && (
          <>
            <Text variant="paragraphBold" color={Colors.white} numberOfLines={2}>
              {page.title}
            </Text>
            <Text variant="caption" color={Colors.white} numberOfLines={4}>
              {page.description}
            </Text>
          </>
        )}
      </View>
      <View style={styles.callToAction}>
        <Text variant="labelBold" align="center" maxFontSizeMultiplier={1.2}>
          {page.callToActionTitle}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Passes no bitmapWidth, so EventPicture adds no width to the address and the style alone sets the
 * size.
 */
function EventLocationLogo({ address }: { address: string }) {
  return <EventPicture address={address} style={styles.logo} />;
}

const { spacing8, spacing12, borderRadius8 } = styleConsts;

/**
 * A minimum height lets the banner grow with enlarged text. The texts take the room that is left
 * over, and the limit of 35% keeps a long call to action from squeezing them out.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing12,
    minHeight: 80,
    padding: spacing12,
    borderRadius: borderRadius8,
  },
  pressed: { opacity: 0.85 },
  logo: { width: 56, height: 56, borderRadius: borderRadius8 },
  texts: { flex: 1 },
  callToAction: {
    maxWidth: '35%',
    paddingHorizontal: spacing12,
    paddingVertical: spacing8,
    borderRadius: borderRadius8,
    backgroundColor: Colors.white,
  },
});
