/*
 * Lays out one question of a form: a title, an explanation if there is one, and the answer as
 * children. Choices offers such an answer as a row of toggle buttons, while the caller holds what
 * is chosen.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import { PreRedesignToggleButton } from '@/design-system/buttons/PreRedesignToggleButton';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';

export function Question({ title, explanation, children }: PropsWithChildren<{ title: string; explanation?: string }>) {
  return (
    <View style={flexStyles.gap8}>
      <Text variant="paragraphBold" accessibilityRole="header">
        {title}
      </Text>
      {explanation ? <Text>{explanation}</Text> : null}
      {children}
    </View>
  );
}

interface ChoicesProps<Value> {
  /**
   * The name is the React key, so it must be unique in the list; 'cm5' also gives the test ID
   * 'cm5-button'.
   */
  choices: { name: string; text: string; value: Value }[];
  /**
   * Compared by ===; if no choice has this value, all buttons are off.
   */
  chosen: Value;
  /** Also told of a press on what is chosen already. */
  onChoose(value: Value): void;
}

export function Choices<Value>({ choices, chosen, onChoose }: ChoicesProps<Value>) {
  return choices.map(({ name, text, value }) => (
    <PreRedesignToggleButton
      key={name}
      text={capitalizeFirstLetter(text)}
      a11yLabel={text}
      value={value === chosen}
      onChange={() => onChoose(value)}
      testID={`${name}-button`}
    />
  ));
}
