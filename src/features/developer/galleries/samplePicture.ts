import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';

/** Shows that buttons take any drawing, not only those of `Icons`. */
export const samplePicture = TransportTypeIcons.Tram;
