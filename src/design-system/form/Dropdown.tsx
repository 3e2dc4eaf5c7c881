import { useRef, useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/localisation/v2/i18n';
import { type Box, measureInWindow } from '@/platform/app-window/measureInWindow';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { useBackCloses } from '@/platform/modal-screen/useBackCloses';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import { useCloseWhenLeft } from '../modals/useCloseWhenLeft';
import { Pressable } from '../pressable/Pressable';
import { useSystemBars } from '../screens/useSystemBars';
import { boxShadow } from '../style/boxShadow';
import { DropdownField } from './DropdownField';
import { type DropdownItem, DropdownRow } from './DropdownRow';
import { placePopup } from './placePopup';

export interface DropdownProps {
  items: DropdownItem[];
  selectedValue?: string;
  onChange: (item: DropdownItem) => void;
  maxItemsHeight?: number;
  placeholder?: string;
  numberOfLines?: number;
  /** What is chosen here, for a screen reader. */
  label?: string;
}

/** A select field whose list opens against it, upward where there is no room below. */
export function Dropdown({
  items,
  selectedValue,
  onChange,
  maxItemsHeight = 300,
  placeholder = '',
  numberOfLines,
  label,
}: DropdownProps) {
  const field = useRef<View>(null);
  const [openField, setOpenField] = useState<Box>();
  // Known once the list is drawn.
  const [rowsHeight, setRowsHeight] = useState<number>();
  const { statusBar, buttonBar } = useSystemBars();

  const open = () => measureInWindow(field.current!, setOpenField);
  const close = () => setOpenField(undefined);
  useCloseWhenLeft(openField !== undefined, close);
  useBackCloses(openField !== undefined, close);
  const popup =
    openField &&
    placePopup(openField, Math.min(rowsHeight ?? maxItemsHeight, maxItemsHeight), {
      top: statusBar,
      bottom: deviceDimensions().windowHeight - buttonBar,
    });

  const selected = selectedValue ? items.find(({ value }) => value === selectedValue) : undefined;
  const text = selected?.label || placeholder;
  const look = { text, numberOfLines, accessibilityLabel: label && `${label} ${text}` };

  return (
    <>
      <DropdownField
        {...look}
        ref={field}
        isOpen={popup !== undefined}
        onPress={popup ? close : open}
        style={({ pressed }) => [styles.field, pressed && styles.fieldPressed]}
        testID="Dropdown"
      />
      {popup && (
        <Modal transparent hardwareAccelerated statusBarTranslucent onRequestClose={close} aria-label={label ?? text}>
          <View
            style={[
              styles.popup,
              { top: popup.top, left: popup.left, width: popup.width },
              rowsHeight === undefined && styles.unplaced,
            ]}
          >
            <View style={styles.clipped}>
              {!popup.isUpward && (
                <DropdownField
                  {...look}
                  isOpen
                  onPress={close}
                  style={styles.copyAbove}
                  testID="DropDownFieldNotSelected"
                />
              )}
              <ScrollView
                keyboardShouldPersistTaps="handled"
                onContentSizeChange={(_, height) => setRowsHeight(height)}
                style={{ maxHeight: popup.listHeight }}
              >
                {items.map((item) => (
                  <DropdownRow
                    key={item.key}
                    item={item}
                    isSelected={item.value === selectedValue}
                    numberOfLines={numberOfLines}
                    onPress={() => {
                      onChange(item);
                      close();
                    }}
                    style={popup.isUpward ? styles.rowUpward : styles.rowDownward}
                  />
                ))}
              </ScrollView>
              {popup.isUpward && <DropdownField {...look} isOpen onPress={close} style={styles.copyBelow} />}
            </View>
          </View>
          <Pressable
            onPress={close}
            accessibilityLabel={i18n.components.dropdown.backdrop.accessibilityLabel}
            style={styles.backdrop}
          />
        </Modal>
      )}
    </>
  );
}

const { white, dolphinGrey, pressedItemGrey, brandBlue } = PreRedesignColors;

const styles = StyleSheet.create({
  field: { backgroundColor: white, borderWidth: 1, borderColor: dolphinGrey, borderRadius: 6 },
  fieldPressed: { backgroundColor: pressedItemGrey },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: brandBlue, opacity: 0.4 },
  // Over the backdrop, which comes after it so that keys and screen readers meet the list first.
  popup: { position: 'absolute', zIndex: 1, borderRadius: 6, backgroundColor: white, ...boxShadow(20) },
  unplaced: { opacity: 0 },
  // Apart from the popup, since clipping would cut off its shadow.
  clipped: { borderWidth: 1, borderColor: dolphinGrey, borderRadius: 6, overflow: 'hidden' },
  copyAbove: {
    backgroundColor: pressedItemGrey,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    borderBottomWidth: 1,
    borderBottomColor: dolphinGrey,
    ...boxShadow(5),
  },
  copyBelow: {
    backgroundColor: pressedItemGrey,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    borderTopWidth: 1,
    borderTopColor: dolphinGrey,
  },
  rowDownward: { borderTopWidth: 1, borderTopColor: dolphinGrey },
  rowUpward: { borderBottomWidth: 1, borderBottomColor: dolphinGrey },
});
