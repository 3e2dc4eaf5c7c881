import { Colors } from './Colors';

const poiColors = new Map<string, string>([
  ['vendingMachineFull', Colors.dolphinGrey],
  ['vendingMachineLight', Colors.pacificBlue],
  ['servicePoint', Colors.heavenBlue],
  ['serviceAndTickets', Colors.deepOcean],
  ['AVM', Colors.alertYellow],
]);

export function getPoiColor(type: string): string {
  return poiColors.get(type) ?? Colors.deepOcean;
}
