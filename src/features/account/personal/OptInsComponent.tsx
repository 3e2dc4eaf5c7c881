import { useState } from 'react';
import { View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { SwitchRow } from '@/design-system/form/SwitchRow';
import { Markdown } from '@/design-system/markdown/Markdown';
import { flexStyles } from '@/design-system/style/flexStyles';
import { i18n } from '@/localisation/v1/i18n';
import { useAccountQuery } from '../loading/useAccountQuery';
import { MijnVelunoService } from '../public/MijnVelunoService';
import type { OptInDTO } from '../public/records/optIn';

const shownOptIns = ['OPTAAN', 'OPTVELUNO', 'OPTMAR'];

export function OptInsComponent() {
  const { data, error, reload } = useAccountQuery(['optIns'], (service) => service.getOptIns(shownOptIns), {
    leavesWhenRefused: false,
  });

  return (
    <View style={flexStyles.gap12} testID="MijnVelunoOptIn">
      <Markdown>{i18n.components.optins.privacytext}</Markdown>
      {data?.OptIns.map((optIn) => (
        <OptInRow key={optIn.OptInId} optIn={optIn} />
      ))}
      {error && <LoadFailure onRetry={reload} />}
    </View>
  );
}

function OptInRow({ optIn }: { optIn: OptInDTO }) {
  const service = useService(MijnVelunoService);
  const [isSelected, setIsSelected] = useState(Boolean(optIn.Selected));

  function choose(Selected: boolean) {
    setIsSelected(Selected);
    service.saveOptIn({ ...optIn, Selected }).catch(() => setIsSelected(!Selected));
  }

  return (
    <SwitchRow
      label={optIn.OptInDescription}
      value={isSelected}
      onValueChange={choose}
      testID={`OptIn${optIn.OptInId}Switch`}
    />
  );
}
