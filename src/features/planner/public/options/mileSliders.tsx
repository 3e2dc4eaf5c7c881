/*
 * Draws a slider per means of travel for one field, the maximum travel time or the speed, of a
 * collection keyed by means. The two exported components fix the field, unit and test id suffix,
 * and `MileSliders` does the rest from the `means` table. A completed slide sends a new collection
 * to `onChange` with one number replaced; nothing is kept here.
 */
import type { MaxTravelTimeAndSpeed, MaxTravelTimeAndSpeedCollection } from '@/app/settings/travelOptions';
import { i18n } from '@/localisation/v2/i18n';
import { JourneyOptionsSlider } from './JourneyOptionsSlider';

// How long and how fast the traveller goes on the first and last leg, by each of their own means.

export interface MileSlidersProps {
  collection: MaxTravelTimeAndSpeedCollection;
  onChange: (collection: MaxTravelTimeAndSpeedCollection) => void;
}

/**
 * `type` is the key in the collection, `text` the key of the header's translation and `id` the
 * start of the test id, which for the moped differs from `text`. The pairs are minimum and
 * maximum. `as const` keeps the keys literal, so that the lookups below type-check.
 */
const means = [
  { type: 'Walk', text: 'walking', id: 'walking', maxTravelTime: [10, 30], speed: [2, 5] },
  { type: 'PrivateBicycle', text: 'biking', id: 'biking', maxTravelTime: [15, 45], speed: [10, 22] },
  { type: 'PrivateElectricBicycle', text: 'ebiking', id: 'ebiking', maxTravelTime: [15, 45], speed: [10, 22] },
  { type: 'PrivateMoped', text: 'moped', id: 'scooter', maxTravelTime: [15, 45], speed: [10, 22] },
] as const;

export function JourneyOptionsMaxTravel(props: MileSlidersProps) {
  const unit = i18n.planner.options.unit.minutes;
  return <MileSliders {...props} field="maxTravelTime" unit={unit} idSuffix="max-travel-time-slider" />;
}

export function JourneyOptionsSpeed(props: MileSlidersProps) {
  return <MileSliders {...props} field="speed" unit={i18n.planner.options.unit.speed} idSuffix="speed-slider" />;
}

interface FieldProps extends MileSlidersProps {
  /**
   * Picks the range in `means`, the group of texts and the number in the collection alike, so all
   * three have to use this key.
   */
  field: keyof MaxTravelTimeAndSpeed;
  unit: string;
  idSuffix: string;
}

function MileSliders({ collection, onChange, field, unit, idSuffix }: FieldProps) {
  // With `speed` as the field, `Walk` runs from 2 to 5. Moving it from 4 to 5 copies the
  // collection and the `Walk` entry, so its travel time and the other means stay as they were.
  return means.map(({ type, text, id, ...ranges }) => (
    <JourneyOptionsSlider
      key={type}
      testID={`${id}-${idSuffix}`}
      sliderHeader={i18n.planner.options[field][text]}
      minimumValue={ranges[field][0]}
      maximumValue={ranges[field][1]}
      initialValue={collection[type][field]}
      valueUnit={unit}
      onSlidingComplete={(value) => onChange({ ...collection, [type]: { ...collection[type], [field]: value } })}
    />
  ));
}
