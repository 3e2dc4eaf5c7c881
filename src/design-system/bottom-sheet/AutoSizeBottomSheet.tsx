import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, View } from 'react-native';
import { DefaultBottomSheetHeight } from './DefaultBottomSheetHeight';
import { type BottomSheetProps, SheetFrame } from './SheetFrame';

interface AutoSizeBottomSheetProps extends BottomSheetProps {
  /** The content's height as far as it is known before its first layout. */
  contentHeight?: number;
}

const roomBelowContent = 20;
const largestPartOfWindow = 0.78;

/** A sheet as high as its short content. */
export function AutoSizeBottomSheet({ contentHeight, renderHeader, children, ...rest }: AutoSizeBottomSheetProps) {
  const { height: windowHeight } = useWindowDimensions();
  const [measuredHeight, setMeasuredHeight] = useState(contentHeight ?? DefaultBottomSheetHeight);
  const snapPoint = Math.min(measuredHeight + roomBelowContent, largestPartOfWindow * windowHeight);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) setMeasuredHeight(layout.height);
  };

  return (
    <SheetFrame
      index={0}
      snapPoints={[snapPoint]}
      hideHandle
      $enableOverDrag={false}
      renderHeader={renderHeader}
      {...rest}
    >
      <BottomSheetView>
        <View onLayout={onLayout}>
          {renderHeader?.()}
          {children}
        </View>
      </BottomSheetView>
    </SheetFrame>
  );
}
