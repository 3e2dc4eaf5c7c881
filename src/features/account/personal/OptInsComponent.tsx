/*
 * Shows the customer's opt-ins as switches, each of which is saved as soon as it is flipped. A row
 * shows the new choice at once and sends it. Success writes the saved record into the query's
 * data, while failure shows an alert and loads the list again. The loaded list thus decides what a
 * switch shows, except while a choice of its own is being saved.
 */
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { SwitchRow } from '@/design-system/form/SwitchRow';
import { Markdown } from '@/design-system/markdown/Markdown';
import { QueryView } from '@/design-system/query-view/QueryView';
import { flexStyles } from '@/design-system/style/flexStyles';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { useAccountQuery } from '../loading/useAccountQuery';
import { MijnVelunoService } from '../public/MijnVelunoService';
import type { OptInDTO } from '../public/records/optIn';

/**
 * Decides which opt-ins are asked for, not their order on the screen, which is that of the answer.
 */
const shownOptIns = ['OPTAAN', 'OPTVELUNO', 'OPTMAR'];

export function OptInsComponent() {
  const query = useAccountQuery(['optIns'], (service) => service.getOptIns(shownOptIns), {
    leavesWhenRefused: false,
  });

  // Replaces the record with the same id and keeps its position; an unknown id changes nothing.
  function takeIn(saved: OptInDTO) {
    query.update(({ OptIns, ...rest }) => ({
      ...rest,
      OptIns: OptIns.map((known) => (known.OptInId === saved.OptInId ? saved : known)),
    }));
  }

  function handleFailure() {
    showAlert(i18n.screens.mijnVeluno.personal.information.error.unknown);
    // Perhaps only the answer was lost.
    query.refetch();
  }

  return (
    <View style={flexStyles.gap12} testID="MijnVelunoOptIn">
      <Markdown>{i18n.components.optins.privacytext}</Markdown>
      <QueryView query={query}>
        {({ OptIns }) =>
          OptIns.map((optIn) => (
            <OptInRow key={optIn.OptInId} optIn={optIn} onSaved={takeIn} onFailed={handleFailure} />
          ))
        }
      </QueryView>
    </View>
  );
}

interface OptInRowProps {
  optIn: OptInDTO;
  onSaved(optIn: OptInDTO): void;
  onFailed(): void;
}

function OptInRow({ optIn, onSaved, onFailed }: OptInRowProps) {
  const service = useService(MijnVelunoService);
  // Undefined means that no choice is being saved. False is a real choice, which is why the switch
  // falls back with ?? and not with ||.
  const [chosen, setChosen] = useState<boolean>();
  const { mutate } = useMutation({
    mutationFn: (saved: OptInDTO) => service.saveOptIn(saved),
    // One save at a time, so that the last choice is the last to arrive.
    scope: { id: `optIn ${optIn.OptInId}` },
    // Given to useMutation and not to mutate, so it also runs for a save that a later choice has
    // overtaken.
    onSuccess: (_, saved) => onSaved(saved),
    onError: onFailed,
  });

  // Flipped on and quickly off again, the switch keeps showing off while the first save writes on
  // into the list; the second save then writes off.
  function choose(Selected: boolean) {
    setChosen(Selected);
    // Runs for the last choice only.
    mutate({ ...optIn, Selected }, { onSettled: () => setChosen(undefined) });
  }

  return (
    <SwitchRow
      label={optIn.OptInDescription}
      value={chosen ?? Boolean(optIn.Selected)}
      onValueChange={choose}
      testID={`OptIn${optIn.OptInId}Switch`}
    />
  );
}
