import { type ColorValue, StyleSheet } from 'react-native';
import { Colors } from '../colors/Colors';
import { styleConsts } from '../style/styleConsts';
import { Fonts } from './Fonts';

export type TextVariant =
  | 'heading1'
  | 'heading2'
  | 'heading3'
  | 'heading4'
  | 'heading5'
  | 'paragraph'
  | 'paragraphBold'
  | 'label'
  | 'labelBold'
  | 'caption'
  | 'captionBold'
  | 'callToAction'
  | 'callToActionSmall'
  | 'link'
  | 'breadcrumb'
  | 'navbar';

interface TextVariantStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  color: ColorValue;
  textDecorationLine?: 'underline';
}

const regular = { fontFamily: Fonts.default, color: Colors.squidInk };
const bold = { fontFamily: Fonts.bold, color: Colors.squidInk };

export const textVariantStyles = StyleSheet.create<Record<TextVariant, TextVariantStyle>>({
  heading1: { ...bold, fontSize: 40, lineHeight: styleConsts.lineHeight48 },
  heading2: { ...bold, fontSize: 30, lineHeight: styleConsts.lineHeight38 },
  heading3: { ...bold, fontSize: 24, lineHeight: styleConsts.lineHeight32 },
  heading4: { ...bold, fontSize: 20, lineHeight: styleConsts.lineHeight28 },
  heading5: { ...bold, fontSize: 18, lineHeight: styleConsts.lineHeight24 },
  paragraph: { ...regular, fontSize: 16, lineHeight: styleConsts.lineHeight24 },
  paragraphBold: { ...bold, fontSize: 16, lineHeight: styleConsts.lineHeight24 },
  label: { ...regular, fontSize: 14, lineHeight: styleConsts.lineHeight20 },
  labelBold: { ...bold, fontSize: 14, lineHeight: styleConsts.lineHeight20 },
  caption: { ...regular, fontSize: 12, lineHeight: styleConsts.lineHeight18 },
  captionBold: { ...bold, fontSize: 12, lineHeight: styleConsts.lineHeight18 },
  callToAction: { ...bold, fontSize: 16, lineHeight: styleConsts.lineHeight20 },
  callToActionSmall: { ...bold, fontSize: 14, lineHeight: styleConsts.lineHeight20 },
  link: {
    ...bold,
    fontSize: 14,
    lineHeight: styleConsts.lineHeight24,
    color: Colors.royalBlue,
    textDecorationLine: 'underline',
  },
  breadcrumb: { ...bold, fontSize: 14, lineHeight: styleConsts.lineHeight24 },
  navbar: { ...bold, fontSize: 10, lineHeight: styleConsts.lineHeight16, color: Colors.black },
});
