/*
 * Lets the traveller type a place, shows the matches below the field and reports the chosen one.
 * The text, the focus and whether a place was chosen decide together if the search is open, and
 * useLocationSearch turns that into results. A choice comes from a pressed row or from submitting
 * the text, which takes the first match.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { SearchBar } from '@/design-system/form/SearchBar';
import type { TextInputHandle } from '@/design-system/form/TextInput';
import { useDebounced } from '@/design-system/hooks/useDebounced';
import { boxShadow } from '@/design-system/style/boxShadow';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { mapBottomSheetZIndex } from '../mapSheets';
import { SearchResults } from './SearchResults';
import { useLocationSearch } from './useLocationSearch';

interface Props {
  onResult(location: JourneyAdviceLocation): void;
  /** The text no longer names the chosen place. */
  onClearResult?(): void;
}

/** The search box over a map. Where it draws nothing, touches reach the map. */
export function SearchView({ onResult, onClearResult }: Props) {
  const input = useRef<TextInputHandle>(null);
  const [text, setText] = useState('');
  const [isChosen, setIsChosen] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  // In a browser the focus leaves the field a moment before it reaches a result.
  const hadFocus = useDebounced(hasFocus, 100);
  // The late value keeps the panel up long enough for a press on a result to land. After a choice
  // it no longer counts, so the panel closes at once.
  const isOpen = hasFocus || (hadFocus && !isChosen);
  const search = useLocationSearch(text, isOpen);
  // A ref and not state, so that a submit that is still waiting sees the present value and not
  // that of its own draw.
  const submittedText = useRef<string>(undefined);

  function changeText(newText: string) {
    // Only the first edit after a choice is reported, as the next line takes the choice back.
    if (isChosen) onClearResult?.();
    setIsChosen(false);
    setText(newText);
    submittedText.current = undefined;
  }

  // The field keeps its focus on submit, since a blur would run leave() and the answer would be
  // dropped. If "Utr" is submitted and the text becomes "Utre", the ref is cleared and the answer
  // for "Utr" is ignored.
  async function submit() {
    submittedText.current = text;
    const first = await search.findFirstResult();
    // By then the traveller may have typed on, or left.
    if (first && input.current && submittedText.current === text) choose(first);
  }

  // Sets the text directly, because changeText would mark the place as not chosen. The focus is
  // also cleared by hand, for when it lies on the panel and the field has none to lose.
  function choose(location: JourneyAdviceLocation) {
    input.current?.blur();
    setHasFocus(false);
    setText(location.displayName);
    setIsChosen(true);
    onResult(location);
  }

  function leave() {
    setHasFocus(false);
    submittedText.current = undefined;
  }

  // The field and the panel share these handlers, so focus that moves from one to the other is
  // switched off and on again within the delay.
  const focusEvents = { onFocus: () => setHasFocus(true), onBlur: leave };
  return (
    <AboveKeyboard style={styles.layer} pointerEvents="box-none">
      <SearchBar
        ref={input}
        type="address"
        textInputProps={{
          ...focusEvents,
          value: text,
          onChangeText: changeText,
          onSubmitEditing: submit,
          blurOnSubmit: false,
          autoComplete: 'off',
          placeholder: i18n.map.search.placeholder,
        }}
      />
      {search.isActive && (
        <View {...focusEvents} tabIndex={-1} style={styles.panel}>
          <SearchResults results={search.results} onChoose={choose} />
        </View>
      )}
    </AboveKeyboard>
  );
}

/**
 * The panel may shrink, so a long list scrolls within the room that the layer has.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: styleConsts.spacing12, zIndex: mapBottomSheetZIndex + 1 },
  panel: {
    flexShrink: 1,
    marginTop: styleConsts.spacing16,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
    ...boxShadow(5),
  },
});
