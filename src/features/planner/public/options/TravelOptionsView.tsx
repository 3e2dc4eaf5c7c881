/*
 * Builds the form for the journey options as a column of cards, each fed from the same `options`
 * and reporting through the same `onChange`. A card sends an object with just the option it
 * governs, so the host has to merge that change into its options and pass the result back. The
 * place to travel via goes its own way, through `via` and `setVia`, and isn't part of the options.
 */
import { StyleSheet, View } from 'react-native';
import type { TravelOptions } from '@/app/settings/travelOptions';
import { FormError } from '@/design-system/form/FormError';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { TransportTypeFilterCard } from '@/features/disruptions/public/TransportTypeFilterCard';
import { i18n } from '@/localisation/v2/i18n';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { lineTransportTypes } from '../transport/transportTypes';
import { JourneyOptionsSlider } from './JourneyOptionsSlider';
import { JourneyOptionsSwitch } from './JourneyOptionsSwitch';
import { JourneyOptionTogglePane } from './JourneyOptionTogglePane';
import { JourneyViaLocation } from './JourneyViaLocation';
import { JourneyOptionsMaxTravel, JourneyOptionsSpeed, type MileSlidersProps } from './mileSliders';
import { OptionsCard } from './OptionsCard';

/** The first and last mile are chosen elsewhere. */
export type FormOptions = Omit<TravelOptions, 'firstMile' | 'lastMile' | 'firstMileMaasLocationId'>;

interface FormProps {
  /**
   * The full set of current values; the cards read from it and don't write to it.
   */
  options: FormOptions;
  /** Gets the one option that has changed. */
  onChange: (change: Partial<FormOptions>) => void;
}

interface TravelOptionsViewProps extends FormProps {
  /**
   * Undefined while no place is chosen. It has no effect without `setVia`, which decides whether
   * the field shows.
   */
  via?: PlanJourneyLocation;
  /** Without it the form has no via. */
  setVia?: (via: PlanJourneyLocation | undefined) => void;
}

/** The form of the journey options. It shows what its host gives, and keeps nothing itself. */
export function TravelOptionsView({ via, setVia, ...form }: TravelOptionsViewProps) {
  // `form` is what remains after `via` and `setVia` are taken out, so each card gets the same
  // `options` and `onChange`.
  return (
    <View style={flexStyles.gap12}>
      {setVia && <JourneyViaLocation via={via} setVia={setVia} />}
      <Transports {...form} />
      <LessWalking {...form} />
      <ExtraTransferTime {...form} />
      <FirstAndLastLeg {...form} />
      <AccessibleJourney {...form} />
    </View>
  );
}

/**
 * What is stored are the excluded modes, not the chosen ones: with an empty
 * `excludedTransportTypes` no mode is ruled out.
 */
function Transports({ options, onChange }: FormProps) {
  const texts = i18n.planner.options;
  // Checks each line type by itself and doesn't compare lengths, so duplicates or other types in
  // the excluded list can't tip the result. The error only informs: the choice has already gone to
  // the host by then.
  const isAllExcluded = lineTransportTypes.every((type) => options.excludedTransportTypes.includes(type));
  return (
    <OptionsCard heading={texts.transportModes}>
      <JourneyOptionsSwitch
        testID="only-veluno-transport"
        title={texts.onlyVelunoTransport}
        value={options.onlyVelunoTransport}
        onValueChange={(onlyVelunoTransport) => onChange({ onlyVelunoTransport })}
      />
      <TransportTypeFilterCard
        transportTypes={lineTransportTypes}
        excludedTransportTypes={options.excludedTransportTypes}
        onUpdate={(excludedTransportTypes) => onChange({ excludedTransportTypes })}
        contentContainerStyle={styles.types}
      />
      {isAllExcluded && <FormError>{texts.noTransportModes}</FormError>}
    </OptionsCard>
  );
}

/**
 * This card carries the heading for the preferences; the cards for transfer time and accessibility
 * have none of their own.
 */
function LessWalking({ options, onChange }: FormProps) {
  const texts = i18n.planner.options;
  return (
    <OptionsCard heading={texts.preferences}>
      <JourneyOptionsSwitch
        testID="less-walking"
        title={texts.lessWalking}
        value={options.lessWalking}
        onValueChange={(lessWalking) => onChange({ lessWalking })}
      />
      <Text>{texts.lessWalkingInfo}</Text>
    </OptionsCard>
  );
}

/**
 * Takes 0 to 20 minutes. The current option is the slider's initial value, and the new one is
 * reported when a slide is complete, not at each step in between.
 */
function ExtraTransferTime({ options, onChange }: FormProps) {
  const texts = i18n.planner.options;
  return (
    <OptionsCard>
      <Text variant="paragraphBold">{texts.extraTransferTime}</Text>
      <JourneyOptionsSlider
        testID="extra-transfer-time-in-minutes"
        sliderHeader={texts.extraTransferTimeInfoV3}
        minimumValue={0}
        maximumValue={20}
        initialValue={options.extraTransferTimeInMinutes}
        valueUnit={texts.unit.minutes}
        onSlidingComplete={(extraTransferTimeInMinutes) => onChange({ extraTransferTimeInMinutes })}
      />
    </OptionsCard>
  );
}

/**
 * Both panes edit the same option, `maxTravelTimeAndSpeedCollection`: the first its times, the
 * second its speeds.
 */
function FirstAndLastLeg({ options, onChange }: FormProps) {
  const texts = i18n.planner.options;
  // One set of props serves both panes, because each change sends the whole collection. Both have
  // to start from the current one, or a change of speed would put back older travel times.
  const sliders: MileSlidersProps = {
    collection: options.maxTravelTimeAndSpeedCollection,
    onChange: (maxTravelTimeAndSpeedCollection) => onChange({ maxTravelTimeAndSpeedCollection }),
  };
  // A fragment and not a view, so that both panes are direct children of the form's column and are
  // spaced like the other cards.
  return (
    <>
      <JourneyOptionTogglePane
        testID="show-max-travel-time-settings"
        title={texts.maxTravelTimeHeader}
        info={texts.maxTravelTimeInfo}
      >
        <JourneyOptionsMaxTravel {...sliders} />
      </JourneyOptionTogglePane>
      <JourneyOptionTogglePane testID="show-speed-settings" title={texts.speedHeader} info={texts.speedInfo}>
        <JourneyOptionsSpeed {...sliders} />
      </JourneyOptionTogglePane>
    </>
  );
}

/**
 * A flag of its own, apart from `lessWalking`: switching one doesn't touch the other here.
 */
function AccessibleJourney({ options, onChange }: FormProps) {
  const texts = i18n.planner.options;
  return (
    <OptionsCard>
      <JourneyOptionsSwitch
        testID="accessible-journey"
        title={texts.accessibleJourney}
        value={options.accessibleJourney}
        onValueChange={(accessibleJourney) => onChange({ accessibleJourney })}
      />
      <Text>{texts.accessibleJourneyInfo}</Text>
    </OptionsCard>
  );
}

/**
 * The filter lies within a card here, so its own side and bottom padding are set to 0, and the
 * negative margin lets it reach `spacing8` further out on both sides.
 */
const styles = StyleSheet.create({
  types: { paddingHorizontal: 0, paddingBottom: 0, marginHorizontal: -styleConsts.spacing8 },
});
