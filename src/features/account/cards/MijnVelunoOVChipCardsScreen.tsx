import { View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { Colors } from '@/design-system/colors/Colors';
import { askToRemove } from '@/design-system/modals/askToRemove';
import { LoadingScreen } from '@/design-system/screens/LoadingScreen';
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
  const { cards, isLoading, reload, remove } = useLinkedCards();
  if (isLoading) return <LoadingScreen />;

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.page} testID="MijnVelunoOVChipCards">
      {cards?.map((card, position) => (
        <LinkedCard key={position} card={card} onRemove={() => remove(card.engravedCardId)} />
      ))}
      {cards ? (
        <AddOVChipCardComponent hasNoOVChipCards={cards.length === 0} closeModal={reload} />
      ) : (
        <LoadFailure onRetry={reload} />
      )}
    </ScrollViewScreen>
  );
}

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
