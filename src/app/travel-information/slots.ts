/** Days for which route alerts can be chosen. */
export const dayslots = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;
export type Dayslot = (typeof dayslots)[number];

/** Parts of the day for which route alerts can be chosen, from the morning rush hour on; part of a push topic's name. */
export const timeslots = ['0700-0900', '0900-1200', '1200-1630', '1630-1830', '1830-2400', '0000-0700'];
