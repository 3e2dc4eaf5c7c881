import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { RouteIllustrationHorizontal } from '@/features/planner/public/summary/RouteIllustrationHorizontal';
import { routeNamesLayout } from '@/features/planner/public/summary/routeNamesLayout';
import { i18n } from '@/localisation/v2/i18n';
import { isExpiredAdvice, type TravelAdvice } from '../public/advices/TravelAdvice';
import { formatDateTime } from './formatDateTime';

interface Props {
  travelAdvice: TravelAdvice;
  now: DateTime;
  isSelected: boolean;
  isLoading: boolean;
  onPress(advice: TravelAdvice): void;
}

export function TravelAdviceBlock({ travelAdvice, now, isSelected, isLoading, onPress }: Props) {
  const { journeyId, departureDateTime, departureName, arrivalName } = travelAdvice;
  const isExpired = isExpiredAdvice(travelAdvice, now);
  const { expired, planAgain, openAdvice } = i18n.menu.travelAdvices;
  const layout = routeNamesLayout();
  return (
    <PressableWithOnPressedStyle
      onPress={() => onPress(travelAdvice)}
      onPressedColor={Colors.heavenBlue}
      accessibilityState={{ selected: isSelected, busy: isLoading }}
      style={[styles.card, isSelected && styles.selected]}
      testID={journeyId}
    >
      <View style={styles.moment}>
        <Icons.calendar style={iconSizeStyles.small} />
        <Text variant="paragraphBold">{formatDateTime(DateTime.fromISO(departureDateTime), now)}</Text>
        {isExpired && <Text variant="label" color={Colors.black}>{`(${expired})`}</Text>}
      </View>
      <View style={layout.route}>
        <Text variant="labelBold" numberOfLines={3} style={layout.departure}>
          {departureName}
        </Text>
        <RouteIllustrationHorizontal />
        <Text variant="labelBold" numberOfLines={3} style={layout.arrival}>
          {arrivalName}
        </Text>
      </View>
      <View style={styles.action}>
        {isLoading ? (
          <Spinner />
        ) : (
          <>
            <Text variant="label" style={flexStyles.shrink1}>
              {isExpired ? planAgain : openAdvice}
            </Text>
            <Icons.chevronRight style={iconSizeStyles.small} />
          </>
        )}
      </View>
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing12,
    borderWidth: 2,
    borderColor: Colors.transparent,
    borderRadius: styleConsts.borderRadius12,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.squidInk },
  moment: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: styleConsts.spacing8 },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: styleConsts.spacing4,
    minHeight: 24,
  },
});
