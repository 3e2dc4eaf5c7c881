import { useState } from 'react';
import { View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { toPlainError } from '@/app/store/toPlainError';
import { TextInput } from '@/design-system/form/TextInput';
import { flexStyles } from '@/design-system/style/flexStyles';
import { describeError } from '@/features/shop/public/ticketing/describeError';
import { AmyyonApiError } from '@/features/tickets/public/amyyon/AmyyonApiError';
import { AmyyonService } from '@/features/tickets/public/amyyon/AmyyonService';
import { showAlert } from '@/platform/alert/showAlert';
import { TestButton, TestSection } from './TestSection';

export function ActionCodeView() {
  const amyyon = useService(AmyyonService);
  const [code, setCode] = useState('');

  return (
    <TestSection heading="Actiecodes">
      <TextInput
        textInputProps={{
          value: code,
          onChangeText: setCode,
          placeholder: 'action code',
          accessibilityLabel: 'action code',
          autoCapitalize: 'none',
          autoCorrect: false,
        }}
      />
      <View style={[flexStyles.row, flexStyles.gap8]}>
        <TestButton text="valideer" onPress={() => showAnswer('Valideer', amyyon.validateActionCode(code))} />
        <TestButton text="reserveer" onPress={() => showAnswer('Reserveer', amyyon.reserveActionCode(code))} />
      </View>
    </TestSection>
  );
}

async function showAnswer(title: string, request: Promise<unknown>): Promise<void> {
  try {
    showAlert(title, JSON.stringify(await request, null, 2));
  } catch (error) {
    const text = error instanceof AmyyonApiError ? describeError(error) : JSON.stringify(toPlainError(error), null, 2);
    showAlert(`${title} fout`, text);
  }
}
