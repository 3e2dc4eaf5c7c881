import type { DateTime } from 'luxon';
import { useState } from 'react';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { Card } from '@/design-system/cards/Card';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { journeyFailureText } from '../journeyFailureText';
import { OopsModal } from '../OopsModal';
import type { TravelAdvice } from '../public/advices/TravelAdvice';
import { travelAdvicesStore } from '../public/advices/travelAdvicesStore';
import { DeletionMenu } from './DeletionMenu';
import { TravelAdviceBlock } from './TravelAdviceBlock';
import { useOpenAdvice } from './useOpenAdvice';

interface Props {
  travelAdvices: TravelAdvice[];
  now: DateTime;
  showDeletionMenu: boolean;
  setShowDeletionMenu(isShown: boolean): void;
}

export function TravelAdvicesView({ travelAdvices, now, showDeletionMenu, setShowDeletionMenu }: Props) {
  const { actions } = useService(travelAdvicesStore);
  const dispatch = useAppDispatch();
  const { openAdvice, loadingId, failure, forgetFailure } = useOpenAdvice();
  const [selectedAdvices, setSelectedAdvices] = useState<string[]>([]);
  if (travelAdvices.length === 0) return <NoItemsView />;

  function toggle({ journeyId }: TravelAdvice) {
    setSelectedAdvices((ids) => (ids.includes(journeyId) ? ids.filter((id) => id !== journeyId) : [...ids, journeyId]));
  }

  function closeMenu() {
    setSelectedAdvices([]);
    setShowDeletionMenu(false);
  }

  function deleteAllSelected() {
    dispatch(actions.removeTravelAdvices(selectedAdvices));
    closeMenu();
  }

  const shownIds = travelAdvices.map(({ journeyId }) => journeyId);
  return (
    <>
      {showDeletionMenu && (
        <DeletionMenu
          anySelected={selectedAdvices.length > 0}
          allSelected={shownIds.every((id) => selectedAdvices.includes(id))}
          onSelectAll={(isTicked) => setSelectedAdvices(isTicked ? shownIds : [])}
          onDelete={deleteAllSelected}
          onCancel={closeMenu}
        />
      )}
      {travelAdvices.map((advice) => (
        <TravelAdviceBlock
          key={advice.journeyId}
          travelAdvice={advice}
          now={now}
          isSelected={selectedAdvices.includes(advice.journeyId)}
          isLoading={advice.journeyId === loadingId}
          onPress={showDeletionMenu ? toggle : openAdvice}
        />
      ))}
      {failure !== undefined && (
        <OopsModal
          message={journeyFailureText(failure)}
          onClose={forgetFailure}
          testID="advice-failure"
          closeTestID="close-advice-failure"
        />
      )}
    </>
  );
}

function NoItemsView() {
  return (
    <Card padding={styleConsts.spacing16}>
      <Text variant="paragraphBold">{i18n.menu.travelAdvices.noAdvices}</Text>
      <Text variant="label">{i18n.menu.travelAdvices.guide}</Text>
    </Card>
  );
}
