/*
 * Shows the balance of the saved card, or the reason why there is none. The card number comes from
 * the settings store and goes to the balance query, whose outcome `QueryView` turns into a
 * spinner, an error text, a message or the `BalanceCard`. Without a saved number the query stays
 * disabled and the traveller gets a tip instead. Both messages share one button, which leads to
 * the settings where the number is entered.
 */
import { StyleSheet, View } from 'react-native';
import { toHumanDateTimeFormat } from '@/app/formatting/dateTexts';
import { toEuro } from '@/app/formatting/money';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { settingsStore } from '@/app/settings/settingsStore';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { QueryView } from '@/design-system/query-view/QueryView';
import { Spinner } from '@/design-system/spinner/Spinner';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { formatCardNumber } from '@/features/account/public/chip-card/cardNumber';
import { i18n } from '@/localisation/v2/i18n';
import { WidgetMessage } from '../WidgetMessage';
import type { CardBalance } from './TranslinkService';
import { useTranslinkBalanceQuery } from './useTranslinkBalanceQuery';

/** The balance of the saved OV-chipkaart. `onGoToSettings` runs before the settings open. */
export function OVBalanceCheckerWidgetView({ onGoToSettings }: { onGoToSettings?: () => void }) {
  const navigator = useAppNavigator();
  const cardNumber = useAppSelector(useService(settingsStore).selectors.getOVChipcardNumber);
  // Stands above the early return below, since hooks must run in the same order at every render.
  // Without a number the query is called all the same, but fetches nothing.
  const balance = useTranslinkBalanceQuery(cardNumber);
  const { buttonText, noCardLinkedError, badCardError, networkError } = i18n.planner.widgets.saldochecker;

  // The order in `onPress` matters: a modal around this view gets the chance to close before the
  // navigator opens the settings.
  const button = {
    text: buttonText,
    onPress() {
      onGoToSettings?.();
      navigator.navigateToOVChipCardSettings();
    },
  };

  // Catches an empty string as well as a missing number, the same two cases in which the query is
  // disabled. Without this the view would have a query that never starts.
  if (!cardNumber) {
    return (
      <WidgetMessage type="tip" message={noCardLinkedError.message} button={button} testID="no-card-linked-message" />
    );
  }
  return (
    <QueryView
      query={balance}
      waiting={<Spinner style={styles.spinner} />}
      failure={networkError}
      nothing={<WidgetMessage type="oeps" {...badCardError} button={button} />}
      isSmall
    >
      {(known) => <BalanceCard cardNumber={cardNumber} balance={known} />}
    </QueryView>
  );
}

/**
 * Gets a balance that is a real number: the query has turned NaN into null before, so `toEuro`
 * isn't given NaN here.
 */
function BalanceCard({ cardNumber, balance }: { cardNumber: string; balance: CardBalance }) {
  const texts = i18n.planner.widgets.saldochecker;
  return (
    <View style={styles.card} testID="ov-chip-balance">
      <View style={styles.head}>
        <Icons.ovChipSymbol fill={Colors.ovChipPink} style={iconSizeStyles.large} />
        <Text variant="paragraphBold">{texts.ovChipkaart}</Text>
        <Text variant="label">{formatCardNumber(cardNumber)}</Text>
      </View>
      <View style={styles.body}>
        <Text variant="labelBold">{texts.balance}</Text>
        <Text variant="heading3">{toEuro(balance.cardBalanceCents, true)}</Text>
        <Text variant="label">{texts.lastUpdated + toHumanDateTimeFormat(balance.lastActivityTime)}</Text>
      </View>
    </View>
  );
}

/**
 * Shared by the spinner and the card, so that the widget keeps its height when the balance comes
 * in, as long as the content fits.
 */
const minHeight = 160;

const styles = StyleSheet.create({
  spinner: { minHeight, justifyContent: 'center' },
  card: { minHeight, overflow: 'hidden', borderRadius: styleConsts.borderRadius8 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: styleConsts.spacing8,
    padding: styleConsts.spacing12,
    backgroundColor: Colors.white,
  },
  body: { flexGrow: 1, justifyContent: 'center', padding: styleConsts.spacing12, backgroundColor: Colors.heavenBlue },
});
