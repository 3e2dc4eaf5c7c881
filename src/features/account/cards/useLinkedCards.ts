/*
 * Loads the linked cards and hides those being removed. The hiding is a filter over the loaded
 * data, which itself changes after confirmation.
 */
import { useState } from 'react';
import { useService } from '@/app/registry/useService';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { useAccountQuery } from '../loading/useAccountQuery';
import { MijnVelunoService } from '../public/MijnVelunoService';

export function useLinkedCards() {
  const service = useService(MijnVelunoService);
  const query = useAccountQuery(['cards'], () => service.getOVChipCards());
  const [leaving, setLeaving] = useState<string[]>([]);

  /** The card leaves the list at once, and comes back if the back office doesn't agree. */
  async function remove(number: string) {
    setLeaving((numbers) => [...numbers, number]);
    try {
      await service.unlinkOVChipCard(number);
      // Has to come before the number is taken out of leaving, or the removed card would show
      // again for a moment.
      query.update((cards) => cards.filter(({ engravedCardId }) => engravedCardId !== number));
    } catch {
      showAlert(i18n.screens.mijnVeluno.OV.chipCards.error.unknown, undefined, [{ text: i18n.generic.okBtn }]);
      query.refetch();
    }
    // Runs after success and failure alike; after a failure this is what brings the card back.
    setLeaving((numbers) => numbers.filter((other) => other !== number));
  }

  return { ...query, data: query.data?.filter(({ engravedCardId }) => !leaving.includes(engravedCardId)), remove };
}
