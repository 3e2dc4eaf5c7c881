import { StyleSheet } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';

const { spacing12, spacing16, screenBottomPadding } = styleConsts;

export const accountStyles = StyleSheet.create({
  page: { gap: spacing16, padding: spacing16, paddingBottom: screenBottomPadding },
  /** For pages whose headings bring their own margins. */
  headedPage: { paddingTop: spacing12, paddingBottom: screenBottomPadding },
  cards: { gap: spacing16, paddingHorizontal: spacing16, paddingBottom: spacing12 },
  card: { gap: spacing12, padding: spacing16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing12 },
  /** Side by side, and below each other where large text needs that. */
  columns: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing12 },
});
