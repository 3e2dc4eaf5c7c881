import type { RouteRecord } from '../RouteRecords';
import { PickerAppNavigator } from './PickerAppNavigator';
import type { LocationPickerOptions, TravelLocationPickerOptions } from './pickerOptions';

type PickedLocation = RouteRecord<'PlanJourneyLocation'>;

export class LocationPickerAppNavigator extends PickerAppNavigator<PickedLocation> {
  pickLocation(options: LocationPickerOptions): Promise<PickedLocation> {
    return this.pick('locationPickerModal', options);
  }

  pickTravelLocation(options: TravelLocationPickerOptions): Promise<PickedLocation> {
    return this.pick('travelLocationPickerModal', options);
  }

  resolvePickLocation(location: PickedLocation): void {
    this.resolvePick(location);
  }

  rejectPickLocation(error?: unknown): void {
    this.rejectPick(error);
  }
}
