import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Icons } from '../icons/Icons';
import { getPreRedesignButtonLook } from './getPreRedesignButtonLook';
import { IconButton } from './IconButton';
import { PreRedesignButton } from './PreRedesignButton';
import { PreRedesignToggleButton } from './PreRedesignToggleButton';
import { TextButton } from './TextButton';

const styleOf = (testID: string): ViewStyle => StyleSheet.flatten(screen.getByTestId(testID).props.style);

test.each([
  ['TextButton', 'button-content', (props: object) => <TextButton {...props} text="Plan" variant="primary" />],
  [
    'IconButton',
    'button-icon',
    (props: object) => <IconButton {...props} icon={Icons.map} accessibilityLabel="Plan" />,
  ],
  [
    'PreRedesignButton',
    undefined,
    ({ isLoading, ...rest }: { isLoading?: boolean; testID?: string; onPress?: () => void }) => (
      <PreRedesignButton {...rest} loading={isLoading} text="Plan" />
    ),
  ],
])('%s takes no presses while it loads, and keeps its size', (_, content, button) => {
  const onPress = jest.fn();
  const { rerender } = render(button({ testID: 'button', onPress, isLoading: true }));
  fireEvent.press(screen.getByTestId('button'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('button')).toBeDisabled();
  expect(styleOf('loading-indicator').position).toBe('absolute');
  if (content) expect(styleOf(content).opacity).toBe(0);

  rerender(button({ testID: 'button', onPress }));
  fireEvent.press(screen.getByTestId('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('loading-indicator')).toBeNull();
});

describe('an outline button of the older kind', () => {
  test("trades colours after the caller's text style", () => {
    const look = getPreRedesignButtonLook({ type: 'ink', outline: true, textStyle: { color: 'gold' } });
    expect(look.frame.backgroundColor).toBe('gold');
    expect(look.content.color).toBe('#172b4d');
  });

  test('keeps what its pressed style leaves open', () => {
    const look = getPreRedesignButtonLook({ type: 'white', outline: true });
    expect({ ...look.frame, ...look.pressedFrame }).toMatchObject({ backgroundColor: '#024b8c', elevation: 0 });
    expect({ ...look.content, ...look.pressedContent }.color).toBe('#ffffff');
  });
});

test('a switched-off toggle of the older kind is white with a grey border and switches on', () => {
  const onChange = jest.fn();
  render(<PreRedesignToggleButton testID="line" text="Lijn 4" value={false} onChange={onChange} />);
  expect(styleOf('line')).toMatchObject({ backgroundColor: '#ffffff', borderColor: '#b2b2b2' });
  expect(screen.getByText('Lijn 4')).toHaveStyle({ color: '#172b4d' });
  fireEvent.press(screen.getByTestId('line'));
  expect(onChange).toHaveBeenCalledWith(true);
});
