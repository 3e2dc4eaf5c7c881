import { StyleSheet } from 'react-native';
import { Colors } from '../colors/Colors';
import { styleConsts } from '../style/styleConsts';

export const menuStyles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexGrow: 0,
    minHeight: 48,
    padding: styleConsts.spacing8,
    paddingLeft: styleConsts.spacing16,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.clearBlue,
  },
  contentContainer: {
    flexDirection: 'column',
    gap: styleConsts.spacing24,
    paddingTop: styleConsts.spacing24,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  heading: { paddingLeft: styleConsts.spacing16 },
  pageHeadingWithDescription: { paddingBottom: 0 },
  description: { paddingHorizontal: styleConsts.heading3Spacing, paddingBottom: styleConsts.spacing16 },
  iconAndTextContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing16,
    flexGrow: 0,
    flexShrink: 1,
  },
  menuGroup: { flexDirection: 'column', gap: styleConsts.spacing8, flexGrow: 0 },
  personalHeader: { flexDirection: 'column' },
  shrinkIfNeeded: { flexGrow: 0, flexShrink: 1 },
  pageBottomButton: {
    paddingHorizontal: styleConsts.spacing16,
    paddingTop: styleConsts.spacing16,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  customerSupportSpinner: { paddingVertical: styleConsts.spacing12 },
});
