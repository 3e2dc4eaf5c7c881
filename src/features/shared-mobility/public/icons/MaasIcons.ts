/*
 * Gathers the icons of shared mobility and picks one by modality or by brand. A modality always
 * yields an icon, whereas a brand yields a logo just when it is one of the known brands.
 */
import { __iconData as gauge } from 'lucide-react-native/icons/gauge';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { lineIcon } from '@/design-system/icons/lineIcon';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import type { MaasTransport } from '@/features/planner/public/transport/modes';
import { isMaasBrand } from '../providers/brands';
import { colorLogos, plainLogos } from './brandLogos';

export const MaasIcons = {
  deelfiets: TransportTypeIcons.PublicBicycle,
  elektrischeDeelfiets: TransportTypeIcons.PublicElectricBicycle,
  elektrischeDeelscooter: TransportTypeIcons.PublicMoped,
  speed: lineIcon(() => gauge),
  logo: plainLogos,
  logoColor: colorLogos,
};

/**
 * The keys must be spelled as in `brands`, the values as the keys of the logo sets. A new brand
 * needs an entry here and in both sets.
 */
const logoNames = { 'Donkey Republic': 'donkey', Check: 'check', 'OV-Fiets': 'ovFiets' } as const;

/**
 * Falls back to the bicycle, also when there is no modality.
 */
export function getMaasModalityIcon(modality?: MaasTransport): IconComponent {
  if (modality === 'publicMoped') return MaasIcons.elektrischeDeelscooter;
  return modality === 'publicElectricBicycle' ? MaasIcons.elektrischeDeelfiets : MaasIcons.deelfiets;
}

/**
 * Compares the exact spelling, so pass a brand that has been through mapToBrand.
 */
export function getMaasLogoIcon(brand: string): IconComponent | undefined {
  return isMaasBrand(brand) ? MaasIcons.logo[logoNames[brand]] : undefined;
}

export function getMaasLogoColorIcon(brand: string): IconComponent | undefined {
  return isMaasBrand(brand) ? MaasIcons.logoColor[logoNames[brand]] : undefined;
}
