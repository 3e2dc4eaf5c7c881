import { useState } from 'react';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { Icons } from '@/design-system/icons/Icons';
import { useBrightnessBoost } from '@/features/tickets/public/useBrightnessBoost';
import { showAlert } from '@/platform/alert/showAlert';
import { activateNFCSuppression, deactivateNFCSuppression } from '@/platform/nfc/nfcSuppression';
import { DeveloperPage } from '../DeveloperPage';
import { ActionRow } from './ActionRow';

export function DeveloperMenuOtherScreen() {
  const [isFullBrightness, setIsFullBrightness] = useState(false);
  useBrightnessBoost(useIsScreenInFront() && isFullBrightness);

  return (
    <DeveloperPage heading="Other test features">
      <ActionRow label="Activate NFC suppression" iconLeft={Icons.qrCode} onPress={activate} />
      <ActionRow label="Deactivate NFC suppression" iconLeft={Icons.qrCode} onPress={deactivate} />
      <ActionRow
        label="Toggle full brightness"
        iconLeft={Icons.eyeWithCheckmark}
        onPress={() => setIsFullBrightness(!isFullBrightness)}
      />
    </DeveloperPage>
  );
}

function activate(): void {
  activateNFCSuppression().then(
    (answer) => showAlert(`NFC suppression activated: ${answer}`),
    () => showAlert('NFC suppression failed'),
  );
}

function deactivate(): void {
  deactivateNFCSuppression().then(
    (answer) => showAlert(`NFC suppression deactivated: ${answer}`),
    () => showAlert('NFC suppression deactivation failed'),
  );
}
