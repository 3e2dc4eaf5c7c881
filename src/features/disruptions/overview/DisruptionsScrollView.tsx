import type { UseQueryResult } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { RefreshControl } from '@/platform/refresh/RefreshControl';
import { hideKeyboardOnDrag } from '@/platform/scroll/hideKeyboardOnDrag';

/** Shows its indicator until the queries have their first answer, and asks them again when it is pulled down. */
export function DisruptionsScrollView({ queries, children }: PropsWithChildren<{ queries: UseQueryResult[] }>) {
  const [isPulled, setIsPulled] = useState(false);

  async function refresh() {
    setIsPulled(true);
    await Promise.all(queries.map((query) => query.refetch()));
    setIsPulled(false);
  }

  return (
    <ScrollView
      {...hideKeyboardOnDrag}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={flexStyles.grow1}
      refreshControl={
        <RefreshControl
          refreshing={isPulled || queries.some((query) => query.isPending)}
          onRefresh={refresh}
          colors={[Colors.brandBlue]}
          tintColor={Colors.brandBlue}
          testID="refresh-control"
        />
      }
      testID="Disruptions"
    >
      {children}
    </ScrollView>
  );
}
