import { requireNativeModule } from 'expo';
import { operatingSystem } from '../operating-system/operatingSystem';

interface PassKitSuppression {
  requestPassKitSuppression(): Promise<unknown>;
  endPassKitSuppression(): Promise<unknown>;
}

/** Only an iPhone brings up its wallet near a card reader, over the barcode that the reader should see. */
function passKit(): PassKitSuppression | undefined {
  return operatingSystem() === 'ios' ? requireNativeModule('PassKitSuppression') : undefined;
}

/** Resolves with the system's answer, which is only of use in a log. */
export async function activateNFCSuppression(): Promise<unknown> {
  return passKit()?.requestPassKitSuppression() ?? 'not needed';
}

export async function deactivateNFCSuppression(): Promise<unknown> {
  return passKit()?.endPassKitSuppression() ?? 'not needed';
}
