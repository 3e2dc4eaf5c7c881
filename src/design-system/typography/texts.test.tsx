import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { PreRedesignText } from './PreRedesignText';
import { getStyle } from './preRedesignTextStyles';
import { Text } from './Text';

const shown = () => screen.getByTestId('text');

test('a text breaks after its hyphens, but only when it is one string', () => {
  const { rerender } = render(<Text testID="text">Duinrade-Noord-West</Text>);
  expect(shown()).toHaveTextContent('Duinrade-\u200BNoord-\u200BWest');

  rerender(
    <Text testID="text">
      <Text>a-b</Text> {3}-4
    </Text>,
  );
  expect(shown()).toHaveTextContent('a-\u200Bb 3-4');
});

test.each([
  ['heading1', undefined, 1],
  ['heading3', undefined, 1.667],
  ['paragraph', undefined, 2.5],
  ['navbar', undefined, 4],
  ['paragraph', 0, 0],
  ['paragraph', 1.2, 1.2],
] as const)('%s with a limit of %s grows at most %s times', (variant, maxFontSizeMultiplier, expected) => {
  render(
    <Text testID="text" variant={variant} maxFontSizeMultiplier={maxFontSizeMultiplier} style={{ fontSize: 10 }} />,
  );
  expect(shown().props.maxFontSizeMultiplier).toBe(expected);
});

test("an older text's line height follows its final font size and spacing alone", () => {
  expect(getStyle({ size: 'headline1' }).lineHeight).toBe(42);

  const { rerender } = render(<PreRedesignText testID="text" size="headline1" />);
  expect(StyleSheet.flatten(shown().props.style).lineHeight).toBe(35);

  rerender(<PreRedesignText testID="text" spacing="normal" style={{ fontSize: 20, lineHeight: 99 }} />);
  expect(StyleSheet.flatten(shown().props.style).lineHeight).toBe(24);
});
