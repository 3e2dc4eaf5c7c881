/*
 * Shows a slider with its header and its value in text. During a gesture the value is held here;
 * the parent hears of it only when the sliding ends.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { Slider } from '@/platform/slider/Slider';

interface JourneyOptionsSliderProps {
  testID: string;
  sliderHeader: string;
  minimumValue: number;
  maximumValue: number;
  initialValue: number;
  valueUnit: string;
  onSlidingComplete: (value: number) => void;
}

export function JourneyOptionsSlider(props: JourneyOptionsSliderProps) {
  const { sliderHeader, initialValue, valueUnit, onSlidingComplete, ...slider } = props;
  const [valueInGesture, setValueInGesture] = useState<number>();
  // `??` and not `||`, because 0 may be a value of the gesture too.
  const value = valueInGesture ?? initialValue;
  const valueText = `${value} ${valueUnit}`;

  return (
    <View>
      <Text aria-hidden>{sliderHeader}</Text>
      <View style={[flexStyles.row, flexStyles.alignCenter]}>
        <View style={flexStyles.flex1}>
          <Slider
            {...slider}
            value={value}
            valueText={valueText}
            accessibilityLabel={sliderHeader}
            color={Colors.squidInk}
            onValueChange={setValueInGesture}
            onSlidingComplete={(chosen) => {
              onSlidingComplete(chosen);
              // From here the parent's `initialValue` counts again. With 5 given and 8 chosen, the
              // text shows 8 while sliding, and stays at 8 only if the parent took it over in
              // `onSlidingComplete`.
              setValueInGesture(undefined);
            }}
          />
        </View>
        <Text variant="labelBold" align="right" aria-hidden style={styles.value}>
          {valueText}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  value: { minWidth: '20%', paddingLeft: 4 },
});
