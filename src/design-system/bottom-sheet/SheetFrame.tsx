import PlatformSheet, { type BottomSheetProps as PlatformSheetProps } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { closedSheet } from './closedSheet';
import { DefaultBottomSheetHeight } from './DefaultBottomSheetHeight';
import { SheetBackground } from './SheetBackground';
import { SheetGrip } from './SheetGrip';
import { SheetMover } from './SheetMover';
import { SheetStepContext } from './SheetStepContext';
import { sheetStyles } from './sheetStyles';

export interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  testID?: string;
  /** The snap point to open at; -1 opens closed. */
  index?: number;
  /** Heights, the lowest first: layout units, or a part of the area that the sheet lies in, such as "80%". */
  snapPoints?: (number | string)[];
  /** Whether the sheet closes when it is dragged below its lowest snap point. */
  enablePanDownToClose?: boolean;
  /** Drawn above the content, and doesn't scroll with it. */
  renderHeader?(): ReactNode;
  handleColor?: ColorValue;
  footerComponent?: PlatformSheetProps['footerComponent'];
  hideHandle?: boolean;
  /** Told once each time that an open sheet has closed. */
  onClose?(): void;
  zIndex?: number;
  style?: StyleProp<ViewStyle>;
  $enableOverDrag?: boolean;
  children?: ReactNode;
}

export interface BottomSheetHandle {
  snapTo(index: number): void;
  close(): void;
  isClosed(): boolean;
}

/** The sheet component slides in at the start even when it is told not to. */
const openingMillis = 500;
const atOnce = { duration: 0 };

const defaultSnapPoints = ['12%', DefaultBottomSheetHeight, '100%'];

/** A sheet that slides up over what lies beneath, whatever it holds. */
export function SheetFrame({
  ref,
  testID,
  index = 1,
  snapPoints = defaultSnapPoints,
  enablePanDownToClose = false,
  renderHeader,
  handleColor,
  footerComponent,
  hideHandle = false,
  onClose,
  zIndex,
  style,
  $enableOverDrag = true,
  children,
}: BottomSheetProps) {
  const sheet = useRef<PlatformSheet>(null);
  const [mover] = useState(() => new SheetMover(sheet, index));
  const [isOpening, setIsOpening] = useState(true);
  const [isOutOfSight, setIsOutOfSight] = useState(index === -1);

  useEffect(() => {
    const timer = setTimeout(() => setIsOpening(false), openingMillis);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => () => mover.cancel(), [mover]);

  useImperativeHandle(ref, () => ({
    snapTo: (newIndex) => mover.moveTo(newIndex),
    close: () => mover.moveTo(-1),
    isClosed: () => mover.restsAt === -1,
  }));

  const onChange = (newIndex: number) => {
    const wasClosed = mover.restsAt === -1;
    mover.onRest(newIndex);
    setIsOutOfSight(newIndex === -1);
    if (newIndex === -1 && !wasClosed) onClose?.();
  };

  const onAnimate = (_: number, toIndex: number) => {
    mover.onAnimate(toIndex);
    setIsOutOfSight(false);
  };

  const step = (steps: number) => {
    const next = Math.max(-1, Math.min(mover.headsFor + steps, snapPoints.length - 1));
    if (next >= 0 || enablePanDownToClose) mover.moveTo(next);
  };
  const canMove = snapPoints.length > 1 || enablePanDownToClose || $enableOverDrag;
  const isHighest = () => mover.restsAt === snapPoints.length - 1;
  const toggle = () => step(isHighest() ? -1 : 1);

  return (
    <View
      style={[StyleSheet.absoluteFill, { zIndex }, isOutOfSight && closedSheet]}
      pointerEvents="box-none"
      aria-hidden={isOutOfSight}
      testID={testID}
    >
      <SheetStepContext value={{ step, toggle, isHighest }}>
        <PlatformSheet
          ref={sheet}
          index={index}
          snapPoints={snapPoints}
          enableDynamicSizing={false}
          enablePanDownToClose={enablePanDownToClose}
          enableOverDrag={$enableOverDrag}
          // A sheet that can't move would still take the drag from a scroll view in it.
          enableContentPanningGesture={canMove}
          animateOnMount={false}
          animationConfigs={isOpening ? atOnce : undefined}
          footerComponent={footerComponent}
          onAnimate={onAnimate}
          onChange={onChange}
          // A sheet that turns back before it is open has not changed its snap point.
          onClose={() => onChange(-1)}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          backgroundComponent={SheetBackground}
          backgroundStyle={[sheetStyles.background, style]}
          handleComponent={hideHandle ? null : SheetGrip}
          handleStyle={[
            renderHeader && styles.aboveHeader,
            handleColor !== undefined && [sheetStyles.background, { backgroundColor: handleColor }],
          ]}
        >
          {children}
        </PlatformSheet>
      </SheetStepContext>
    </View>
  );
}

const styles = StyleSheet.create({
  aboveHeader: { paddingBottom: 10 },
});
