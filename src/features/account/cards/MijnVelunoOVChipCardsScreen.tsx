/*
 * Lists the linked cards with their balance and a way to remove them, followed by the button for
 * adding one. The hook supplies both the query that fills the list and the removal that changes
 * it. Closing the add modal loads the list again, whether or not a card was added.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { askToRemove } from '@/design-system/modals/askToRemove';
import { QueryView } from '@/design-system/query-view/QueryView';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { i18n } from '@/localisation/v1/i18n';
import type { MijnVelunoOVChipCard } from '../public/records/ovChipCard';
import { accountStyles } from '../views/accountStyles';
import { describeCard, formatEuros } from '../views/accountTexts';
import { Fact } from '../views/Fact';
import { TextAction } from '../views/TextAction';
import { AddOVChipCardComponent } from './AddOVChipCardComponent';
import { useLinkedCards } from './useLinkedCards';

export function MijnVelunoOVChipCardsScreen() {
  // Cards whose removal is under way are already missing from this data. With one card linked,
  // removing it gives a length of 0, so the notice about having no cards appears before the back
  // office has answered.
  const linked = useLinkedCards();

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.page} testID="MijnVelunoOVChipCards">
      <QueryView query={linked}>
        {(cards) => (
          <>
            {cards.map((card, position) => (
              <LinkedCard key={position} card={card} onRemove={() => linked.remove(card.engravedCardId)} />
            ))}
            <AddOVChipCardComponent hasNoOVChipCards={cards.length === 0} closeModal={linked.refetch} />
          </>
        )}
      </QueryView>
    </ScrollViewScreen>
  );
}

/**
 * A press on the remove action doesn't call onRemove directly but hands it to the question put to
 * the customer. The holder's name is added to the spoken label because the visible text is the
 * same for every card.
 */
function LinkedCard({ card, onRemove }: { card: MijnVelunoOVChipCard; onRemove: () => void }) {
  const { invoices, OV } = i18n.screens.mijnVeluno;

  return (
    <Card style={accountStyles.card}>
      <Fact label={invoices.OVChipCardNumber} value={describeCard(card.engravedCardId, card.cardHolder)} />
      <View style={[accountStyles.columns, flexStyles.alignEnd]}>
        <Fact label={OV.chipCards.balance} value={formatEuros(card.travelBudget)} />
        <TextAction
          text={OV.chipCards.removeCard}
          accessibilityLabel={`${OV.chipCards.removeCard} ${card.cardHolder}`}
          color={Colors.warningRed}
          onPress={() => askToRemove(OV.chipCards.removeOVChipCardText, onRemove)}
          testID={`${card.engravedCardId}-remove`}
        />
      </View>
    </Card>
  );
}
