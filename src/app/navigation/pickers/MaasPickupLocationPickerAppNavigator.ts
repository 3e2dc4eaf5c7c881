import { PickerAppNavigator } from './PickerAppNavigator';
import type { MaasPickupLocationPickerOptions } from './pickerOptions';

interface MaasPickupLocationPick {
  maasLocationId: string;
}

export class MaasPickupLocationPickerAppNavigator extends PickerAppNavigator<MaasPickupLocationPick> {
  pickPickupLocation(options: MaasPickupLocationPickerOptions): Promise<MaasPickupLocationPick> {
    return this.pick('maasPickupLocationPickerModal', options);
  }

  resolvePickMaaPickupLocation(pick: MaasPickupLocationPick): void {
    this.resolvePick(pick);
  }

  rejectPickFMaasPickupLocation(error?: unknown): void {
    this.rejectPick(error);
  }
}
