import type { RouteRecord } from '../RouteRecords';
import { PickerAppNavigator } from './PickerAppNavigator';

type FirstLastMilePick = RouteRecord<'FirstLastMilePick'>;

export class FirstLastMileAppNavigator extends PickerAppNavigator<FirstLastMilePick> {
  pickFirstLastMiles(options: RouteRecord<'FirstLastMilePickerOptions'>): Promise<FirstLastMilePick> {
    return this.pick('firstLastMilePickerModal', options);
  }

  resolvePickFirstLastMiles(pick: FirstLastMilePick): void {
    this.resolvePick(pick);
  }

  rejectPickFirstLastMiles(error?: unknown): void {
    this.rejectPick(error);
  }
}
