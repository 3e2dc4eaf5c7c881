import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Colors } from '@/design-system/colors/Colors';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { Icons } from '@/design-system/icons/Icons';
import { Markdown } from '@/design-system/markdown/Markdown';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { textVariantStyles } from '@/design-system/typography/textVariantStyles';
import type { Bearer } from '@/features/bank-card/public/bearers/Bearer';
import { emvStore } from '@/features/bank-card/public/bearers/emvStore';
import { useEmvDebtQuery, useEmvMissedCkiCkoQuery } from '@/features/bank-card/public/trips/emvQueries';
import { i18n } from '@/localisation/v2/i18n';
import { BlockArrival } from '../public/BlockArrival';

/** The home screen watches only the card that was linked first. */
function useFirstBearer(): Bearer | undefined {
  return useAppSelector(useService(emvStore).selectors.getAllBearers)[0];
}

export function DashboardEmvDebt() {
  const bearer = useFirstBearer();
  return bearer ? <DebtWarning bearer={bearer} /> : null;
}

function DebtWarning({ bearer: { xBot, name } }: { bearer: Bearer }) {
  const navigator = useAppNavigator();
  const { data: debt } = useEmvDebtQuery(xBot, useIsScreenInFront());
  if (!debt || debt.debtInCents <= 0) return null;

  const { title, description } = i18n.emv.debt.dashboard;
  return (
    <Warning title={title} onPress={() => navigator.showEmvDebtTripsModal(xBot, name)} testID="emv-debt">
      <Markdown markdownStyle={{ body: textVariantStyles.label, paragraph: { marginVertical: 0 } }}>
        {description}
      </Markdown>
    </Warning>
  );
}

export function DashboardMissedCkiCko() {
  const bearer = useFirstBearer();
  return bearer ? <MissedCkiCkoWarning bearer={bearer} /> : null;
}

function MissedCkiCkoWarning({ bearer: { xBot } }: { bearer: Bearer }) {
  const navigator = useAppNavigator();
  const { data: missed } = useEmvMissedCkiCkoQuery(xBot, useIsScreenInFront());
  if (!missed?.trips.length) return null;

  const { title, description } = i18n.emv.missedCkiCko.dashboard;
  return (
    <Warning title={title} onPress={() => navigator.showEmvMissedCkiCkoTripsModal(xBot)} testID="missed-cki-cko">
      <Text variant="label">{description}</Text>
    </Warning>
  );
}

function Warning({
  title,
  onPress,
  testID,
  children,
}: PropsWithChildren<{ title: string; onPress: () => void; testID: string }>) {
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.heavenBlue}
      style={styles.card}
      testID={testID}
    >
      <BlockArrival />
      <Icons.warningTriangle fill={Colors.warningRed} style={iconSizeStyles.extraLarge} />
      <View style={flexStyles.flex1}>
        <Text variant="paragraphBold" color={Colors.warningRed}>
          {title}
        </Text>
        {children}
      </View>
      <Icons.chevronRight fill={Colors.squidInk} style={iconSizeStyles.small} />
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
});
