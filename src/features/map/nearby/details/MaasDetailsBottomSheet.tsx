import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import { useService } from '@/app/registry/useService';
import { Icons } from '@/design-system/icons/Icons';
import { getDirectionUrl } from '@/features/journey-details/public/getDirectionUrl';
import { MaasDetailsContent } from '@/features/shared-mobility/public/details/MaasDetailsContent';
import { MaasDetailsFooter } from '@/features/shared-mobility/public/details/MaasDetailsFooter';
import { MaasHeader } from '@/features/shared-mobility/public/details/MaasHeader';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { useMapContext } from '../state/MapContext';
import { isMaasLocation } from '../state/MapItem';
import { reportMaasEvent } from '../state/reportMaasEvent';
import { DetailSheet } from './DetailSheet';

export function MaasDetailsBottomSheet() {
  const { selectedMaasLocation: location } = useMapContext();
  return (
    <DetailSheet
      isOfKind={isMaasLocation}
      header={location && <MaasHeader maasLocation={location} />}
      footerComponent={NavigateFooter}
      testID="maas-details-bottom-sheet"
    >
      {location && <MaasDetailsContent maasLocation={location} />}
    </DetailSheet>
  );
}

function NavigateFooter(footer: BottomSheetFooterProps) {
  const { selectedMaasLocation: location } = useMapContext();
  const { geoLocation } = useLocation();
  const analytics = useService(AnalyticsService);
  if (!location || !isAcquiredGeoLocation(geoLocation)) return null;

  const navigate = () => {
    reportMaasEvent(analytics, 'NavigateTo', location);
    void openAddress(getDirectionUrl(geoLocation, location.markerCoordinates, 'walking'));
  };

  return (
    <MaasDetailsFooter
      {...footer}
      buttonText={i18n.map.maasDetails.navigateButton}
      buttonIconRight={Icons.externalLink}
      onButtonPress={navigate}
    />
  );
}
