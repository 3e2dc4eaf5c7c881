import type { BottomSheetProps as PlatformSheetProps } from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, Text } from 'react-native';
import { AutoSizeBottomSheet } from './AutoSizeBottomSheet';
import { BottomSheet } from './BottomSheet';
import { DefaultBottomSheetHeight } from './DefaultBottomSheetHeight';
import type { BottomSheetHandle } from './SheetFrame';

let sheet: PlatformSheetProps;
const mockMoves = { snapToIndex: jest.fn(), close: jest.fn() };

jest.mock('@gorhom/bottom-sheet', () => {
  const { View } = jest.requireActual('react-native');
  const MockSheet = (props: PlatformSheetProps & { ref: { current: unknown } }) => {
    'use no memo';
    sheet = props;
    props.ref.current = mockMoves;
    return props.children;
  };
  return { __esModule: true, default: MockSheet, BottomSheetScrollView: View, BottomSheetView: View };
});

test('a sheet tells each of its closings once, and none that it begins with', () => {
  const onClose = jest.fn();
  const ref = createRef<BottomSheetHandle>();
  render(<BottomSheet ref={ref} index={-1} onClose={onClose} />);
  const change = (index: number) => act(() => sheet.onChange!(index, 0, 0));

  expect(ref.current!.isClosed()).toBe(true);
  change(-1);
  expect(onClose).not.toHaveBeenCalled();
  change(1);
  expect(ref.current!.isClosed()).toBe(false);
  change(-1);
  change(-1);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a sheet that is opened before its first layout opens, and is out of reach again when it turns back', async () => {
  const ref = createRef<BottomSheetHandle>();
  render(<BottomSheet ref={ref} index={-1} testID="sheet" />);
  const nextFrame = () => act(() => new Promise(requestAnimationFrame));

  ref.current!.snapTo(1);
  mockMoves.snapToIndex.mockClear();
  await nextFrame();
  expect(mockMoves.snapToIndex).toHaveBeenCalledWith(1);

  act(() => sheet.onAnimate!(-1, 1, 0, 0));
  mockMoves.snapToIndex.mockClear();
  await nextFrame();
  expect(mockMoves.snapToIndex).not.toHaveBeenCalled();
  expect(screen.queryByTestId('sheet')).not.toBeNull();

  act(() => sheet.onClose!());
  expect(screen.queryByTestId('sheet')).toBeNull();
});

test('a short sheet is as high as its content with some room, up to most of the window', () => {
  const { height } = Dimensions.get('window');
  render(
    <AutoSizeBottomSheet>
      <Text>Content</Text>
    </AutoSizeBottomSheet>,
  );
  const layOut = (contentHeight: number) =>
    fireEvent(screen.getByText('Content'), 'layout', { nativeEvent: { layout: { height: contentHeight } } });

  expect(sheet.snapPoints).toEqual([DefaultBottomSheetHeight + 20]);
  layOut(300);
  expect(sheet.snapPoints).toEqual([320]);
  layOut(0);
  expect(sheet.snapPoints).toEqual([320]);
  layOut(height);
  expect(sheet.snapPoints).toEqual([0.78 * height]);
});
