import { View, type ViewProps } from 'react-native';
import { spokenLanguage } from '../page-language/pageLanguage';

export interface SpokenViewProps extends ViewProps {
  /** What a screen reader says in place of the content. */
  text: string;
}

/** For what only the eye can read: pictures, colours, texts struck through. */
export function SpokenView({ text, ...view }: SpokenViewProps) {
  return <View {...spokenLanguage()} {...view} accessible accessibilityLabel={text} />;
}
