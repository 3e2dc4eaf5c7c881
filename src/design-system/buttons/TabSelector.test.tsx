import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TabSelector } from './TabSelector';

const layout = (width: number) => ({ nativeEvent: { layout: { width, height: 24, x: 0, y: 0 } } });
const tabs = (...labels: string[]) => labels.map((label, index) => ({ id: `${index}`, label }));

function isStacked() {
  return StyleSheet.flatten(screen.getByTestId('selector').props.style).flexDirection === 'column';
}

test('tabs stand side by side as long as their labels fit', () => {
  const onTabPress = jest.fn();
  const selector = (...labels: string[]) => (
    <TabSelector testID="selector" tabs={[null, ...tabs(...labels)]} selected="0" onTabPress={onTabPress} />
  );
  const { rerender } = render(selector('Nu', 'Straks'));
  fireEvent(screen.getByTestId('selector'), 'layout', layout(228));

  // 220 remain for the tabs; each takes 8 besides its label, and 4 lie between them.
  fireEvent(screen.getByText('Nu'), 'layout', layout(100));
  fireEvent(screen.getByText('Straks'), 'layout', layout(100));
  expect(isStacked()).toBe(false);

  fireEvent(screen.getByText('Straks'), 'layout', layout(101));
  expect(isStacked()).toBe(true);

  // A tab that goes away no longer counts, though its width is remembered.
  rerender(selector('Nu'));
  expect(isStacked()).toBe(false);
  rerender(selector('Nu', 'Later'));
  fireEvent(screen.getByText('Later'), 'layout', layout(40));
  expect(isStacked()).toBe(false);

  fireEvent.press(screen.getByTestId('tab-button-1'));
  expect(onTabPress).toHaveBeenCalledWith('1');
});
