import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LoadFailure } from '../cards/LoadFailure';
import { LumoraCard } from '../cards/LumoraCard';
import type { LumoraMessageProps } from '../cards/LumoraMessage';
import { Spinner } from '../spinner/Spinner';

type Words = Pick<LumoraMessageProps, 'message' | 'secondaryMessage' | 'testID'>;

/** The part of a query's result that its view needs. */
export interface ViewedQuery<Data> {
  data: Data | undefined;
  isError: boolean;
  /** The data is the answer to a former question, until there is one to this. */
  isPlaceholderData?: boolean;
  refetch: () => unknown;
}

interface Props<Data> {
  query: ViewedQuery<Data>;
  /** In place of a spinner; null where something else shows already that the page is loading. */
  waiting?: ReactElement | null;
  /** What couldn't be loaded, above "Try again". */
  failure?: Words;
  /** Said of an empty answer, and of nothing else. */
  nothing?: Words | ReactElement;
  children: (data: NonNullable<Data>) => ReactNode;
  /** Old content would mislead, as departure times do: a later failure takes its place. */
  mustBeFresh?: boolean;
  /** The failure takes one line. */
  isSmall?: boolean;
  /** Of whatever stands in the content's place. */
  style?: StyleProp<ViewStyle>;
}

/** What was asked for, with its four faces: waiting, failed, truly nothing, and the content. */
export function QueryView<Data>({
  query: { data, isError, isPlaceholderData, refetch },
  style,
  waiting = <Spinner style={style} />,
  failure,
  nothing,
  children,
  mustBeFresh,
  isSmall,
}: Props<Data>): ReactNode {
  if (isError && (data === undefined || mustBeFresh)) {
    return <LoadFailure {...failure} onRetry={refetch} isSmall={isSmall} style={style} />;
  }
  if (data === undefined) return waiting;
  if (data !== null && !(nothing && Array.isArray(data) && data.length === 0)) return children(data);
  if (nothing && isPlaceholderData) return waiting;
  return nothing && 'message' in nothing ? <LumoraCard type="oeps" {...nothing} style={style} /> : nothing;
}
