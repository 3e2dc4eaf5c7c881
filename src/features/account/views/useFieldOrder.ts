/*
 * Links a form's text fields in the order of the given names: each field registers itself through
 * its ref, and submitting one focuses the next.
 */
import { useState } from 'react';
import type { TextInputProps } from 'react-native';

interface Focusable {
  focus(): void;
}

export interface FieldInOrder {
  ref(field: Focusable | null): void;
  keys: Pick<TextInputProps, 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'>;
}

/** Gives each field what makes the keyboard's next key lead to the one after it. */
export function useFieldOrder<Name>(names: readonly Name[]): (name: Name) => FieldInOrder {
  // One map for the life of the component. Filling it causes no new render, and a field is looked
  // up only on submit, so a later one may mount after an earlier one.
  const [fields] = useState(() => new Map<Name, Focusable | null>());

  return (name) => {
    // With ['a', 'b'], 'a' leads to 'b'; for 'b' index 2 gives undefined, so its key becomes
    // "done".
    const next = names[names.indexOf(name) + 1];
    return {
      ref: (field) => void fields.set(name, field),
      keys: next
        ? { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => fields.get(next)?.focus() }
        : { returnKeyType: 'done' },
    };
  };
}
