/*
 * Shows a tip card that says there are no tickets, with a button that leads to the shop.
 */
import { StyleSheet } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';

/**
 * Takes no props: the parent decides when there is nothing to show, and must first know that the
 * saved tickets have been loaded.
 */
export function NoTickets() {
  const navigator = useAppNavigator();
  const { noTickets, buyTicket } = i18n.shop.myTickets;
  return (
    <LumoraCard type="tip" message={noTickets} style={styles.card} testID="no-tickets">
      <TextButton
        variant="primary"
        text={buyTicket}
        onPress={() => navigator.shop.navigateTo()}
        style={styles.button}
      />
    </LumoraCard>
  );
}

/**
 * The card keeps its own distance from the screen's edges, as it stands outside any section.
 */
const styles = StyleSheet.create({
  card: { marginTop: styleConsts.spacing24, marginHorizontal: styleConsts.spacing16 },
  button: { marginTop: styleConsts.spacing16 },
});
