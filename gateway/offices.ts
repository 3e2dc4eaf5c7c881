import { analyticsOffice } from './analytics/analyticsOffice';
import { bankCardOffice } from './bank-cards/bankCardOffice';
import { cmsOffice } from './cms/cmsOffice';
import { cmsPictures } from './cms/cmsPictures';
import { logOffice } from './log/logOffice';
import { mapGroundOffice } from './map-ground/mapGroundOffice';
import type { Office } from './office';
import { pushSite } from './push/pushSite';
import { sendMessagePage } from './push/sendMessagePage';
import { topicsOffice } from './push/topicsOffice';
import { nearbyFacilitiesOffice } from './shared-mobility/nearbyFacilitiesOffice';
import { stopwiseOffice } from './stopwise/stopwiseOffice';
import { timetableOffice } from './timetable/timetableOffice';
import { travelInformationOffice } from './travel-information/travelInformationOffice';
import { standInPages } from './web/standInPages';

/** Everything that answers below "/api". */
export const offices: Record<string, Office> = {
  logOffice,
  analyticsOffice,
  bankCardOffice,
  cmsOffice,
  mapGroundOffice,
  nearbyFacilitiesOffice,
  timetableOffice,
  topicsOffice,
  travelInformationOffice,
  stopwiseOffice,
};

/** Everything below "/web": pages and pictures, which browsers fetch without the app's token. */
export const sites: Record<string, Office> = {
  cmsPictures,
  standInPages,
  pushSite,
  sendMessagePage,
};
