import { readDecimal } from './wireValues';

export interface OVChipCardDTO {
  CardHolder: string;
  EngravedCardId: string;
  TravelBudget?: string;
}

export interface MijnVelunoOVChipCard {
  /** The name that the customer gave the card. */
  cardHolder: string;
  engravedCardId: string;
  /** The balance in euros. */
  travelBudget?: number;
}

export function mapOVChipCardDTOtoDomain(card: OVChipCardDTO): MijnVelunoOVChipCard {
  const budget = card.TravelBudget ?? '';
  return {
    cardHolder: card.CardHolder,
    engravedCardId: card.EngravedCardId,
    travelBudget: budget === '' ? undefined : readDecimal(budget),
  };
}
