import type { GlobalResellerVenue } from './globalResellerVenue';

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    MultiTicketingProduct: MultiTicketingProduct;
  }
}

/** The reseller calls a venue a user. */
export interface ResellerUserDto {
  userId: string;
  userName: string;
  userAddress: { houseNumber: string; streetName: string; postalCode: string; cityName: string; country: string };
  userWebsite: string;
  userImages: { logo: string };
  userCoordinates: { latitude: string; longitude: string };
  userPhoneNumber: string;
  userTerms?: string;
}

/** A venue that sells its tickets through the reseller. */
export interface MultiTicketingProduct {
  id: number;
  name: string;
  address: { streetNumber: string; streetName: string; postalCode: string; city: string; country: string };
  website: string;
  logo: string;
  coordinates: { latitude: number; longitude: number };
  phoneNumber: string;
  termsAndConditionsUrl?: string;
  /** It asks for the visitor's name and e-mail address. This and the statement come from the CMS. */
  hasExtraFields: boolean;
  privacyStatement?: string;
}

export function mapUserToProduct(user: ResellerUserDto): MultiTicketingProduct {
  const { houseNumber, streetName, postalCode, cityName, country } = user.userAddress;
  const { latitude, longitude } = user.userCoordinates;
  return {
    id: Number.parseInt(user.userId, 10),
    name: user.userName,
    address: { streetNumber: houseNumber, streetName, postalCode, city: cityName, country },
    website: user.userWebsite,
    logo: user.userImages.logo,
    coordinates: { latitude: Number.parseFloat(latitude), longitude: Number.parseFloat(longitude) },
    phoneNumber: user.userPhoneNumber,
    termsAndConditionsUrl: user.userTerms,
    hasExtraFields: false,
  };
}

/** The product with what the CMS says of its venue. */
export function withVenue(product: MultiTicketingProduct, venues: GlobalResellerVenue[]): MultiTicketingProduct {
  const venue = venues.find(({ globalResellerVenueId }) => globalResellerVenueId === product.id);
  return { ...product, hasExtraFields: venue?.hasExtraFields ?? false, privacyStatement: venue?.privacyStatement };
}
