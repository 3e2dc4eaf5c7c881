/*
 * Wraps a list in a scroll view whose refresh indicator follows the given queries.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { brandRefreshControl } from '@/design-system/scroll/brandRefreshControl';
import { flexStyles } from '@/design-system/style/flexStyles';
import { hideKeyboardOnDrag } from '@/platform/scroll/hideKeyboardOnDrag';

/** Shows its indicator until the queries have their first answer, and asks them again when it is pulled down. */
export function DisruptionsScrollView({ queries, children }: PropsWithChildren<{ queries: UseQueryResult[] }>) {
  // isPending is true just until a query has its first data, so a later refresh would go unseen
  // without this flag.
  const [isPulled, setIsPulled] = useState(false);

  async function refresh() {
    setIsPulled(true);
    // refetch() resolves even when the request fails, unless it is asked to throw, so one failed
    // query doesn't leave the indicator turning. It goes away once the slowest query has answered.
    await Promise.all(queries.map((query) => query.refetch()));
    setIsPulled(false);
  }

  return (
    <ScrollView
      {...hideKeyboardOnDrag}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={flexStyles.grow1}
      refreshControl={brandRefreshControl(isPulled || queries.some((query) => query.isPending), refresh)}
      testID="Disruptions"
    >
      {children}
    </ScrollView>
  );
}
