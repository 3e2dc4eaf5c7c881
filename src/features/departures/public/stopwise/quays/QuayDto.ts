/** A quay as the server knows it. Lengths are metres. */
export interface QuayDto {
  id: string;
  name: string;
  type?: string | null;
  stopPlaceId: string;
  transportMode: string;
  latitude: number;
  longitude: number;
  town?: string | null;
  street?: string | null;
  location?: string | null;
  stopSideCode?: string | null;
  /** Degrees clockwise from north; 0 where it wasn't measured. */
  bearing?: number | null;
  hasLift?: boolean | null;
  hasStopPlaceAccessRoute?: boolean | null;
  hasRamp?: boolean | null;
  kerbHeight?: number | null;
  heightWithEnvironment?: number | null;
  narrowestPassageWidth?: number | null;
  boardingPositionWidth?: number | null;
  alightingPositionWidth?: number | null;
}
