export const Fonts = {
  default: 'ProximaSoft-Regular',
  bold: 'ProximaSoft-Bold',
  semiBold: 'ProximaSoft-Semibold',
} as const;
