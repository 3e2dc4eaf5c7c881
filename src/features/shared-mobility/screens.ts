import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { MaasFaresModal } from './fares/MaasFaresModal';

export const sharedMobilityModals = {
  maasFaresModal: { screen: () => MaasFaresModal },
} satisfies ScreenTable;
