import { StyleSheet } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { useSelectedJourney } from '../selectedJourney';
import { isCoveredByVelunoTicket } from './isCoveredByVelunoTicket';

/** Leads to the shop, where its tickets hold for the whole of the selected journey. */
export function BuyTicketButton() {
  const navigator = useAppNavigator();
  const journey = useSelectedJourney();
  if (!journey || journey.isCancelledJourney || !isCoveredByVelunoTicket(journey.legs)) return null;
  return (
    <TextButton
      variant="primary"
      text={i18n.planner.journey.fares.buyTicketsButton.text}
      iconLeft={Icons.barcodeTicket}
      onPress={() => navigator.shop.navigateTo()}
      style={styles.button}
      testID="buy-ticket-button"
    />
  );
}

const styles = StyleSheet.create({
  button: { marginTop: styleConsts.spacing12 },
});
