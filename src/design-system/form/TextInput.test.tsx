import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from './TextInput';

function Form({ initial }: { initial: string }) {
  const [value, setValue] = useState(initial);
  return (
    <TextInput
      textInputProps={{ value, onChangeText: setValue, placeholder: 'Stop', onSubmitEditing: () => setValue('') }}
    />
  );
}

test('offers to empty the field from the first typed letter until it is emptied, whatever the caller sets', () => {
  render(<Form initial="" />);
  const input = screen.getByTestId('text-input');
  expect(input.props.placeholder).toBe('Stop');
  expect(screen.queryByTestId('text-input-clear')).toBeNull();

  fireEvent.changeText(input, 'Marktplein');
  expect(input.props.placeholder).toBeUndefined();
  fireEvent(input, 'submitEditing');
  expect(input.props.value).toBe('');
  expect(screen.getByTestId('text-input-clear')).toBeOnTheScreen();

  fireEvent.changeText(input, 'M');
  fireEvent.press(screen.getByTestId('text-input-clear'));
  expect(input.props.value).toBe('');
  fireEvent(input, 'blur');
  expect(screen.queryByTestId('text-input-clear')).toBeNull();
});

test('shows what it was given without a placeholder', () => {
  render(<Form initial="Marktplein" />);
  expect(screen.getByTestId('text-input').props.placeholder).toBeUndefined();
  expect(screen.getByTestId('text-input-clear')).toBeOnTheScreen();
});
