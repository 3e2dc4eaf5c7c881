/** Layout sizes of the older components. */
export const Sizes = {
  tabBar: 60,
  containerPadding: { paddingHorizontal: 12, paddingVertical: 12 },
} as const;
