/** The tabs of the disruptions screen. */
export enum DisruptionsTabId {
  Now = 0,
  Future = 1,
}

/** The tabs of the modal in which a ferry is chosen. */
export enum FerryTabId {
  Stop = 0,
  Line = 1,
}
