import { accountOffice } from './account/accountOffice';
import { customerPages } from './account/site/customerPages';
import { loginPages } from './account/site/loginPages';
import { analyticsOffice } from './analytics/analyticsOffice';
import { bankCardOffice } from './bank-cards/bankCardOffice';
import { cmsOffice } from './cms/cmsOffice';
import { cmsPictures } from './cms/cmsPictures';
import { featureFlagOffice } from './feature-flags/featureFlagOffice';
import { floorPlanFiles } from './floor-plans/floorPlanFiles';
import { logOffice } from './log/logOffice';
import { mapGroundOffice } from './map-ground/mapGroundOffice';
import { newsOffice } from './news/newsOffice';
import type { Office } from './office';
import { orderOffice } from './orders/orderOffice';
import { paymentSite } from './orders/paymentSite';
import { pushSite } from './push/pushSite';
import { sendMessagePage } from './push/sendMessagePage';
import { topicsOffice } from './push/topicsOffice';
import { attractionSites } from './reseller/attractionSites';
import { resellerOffice } from './reseller/resellerOffice';
import { nearbyFacilitiesOffice } from './shared-mobility/nearbyFacilitiesOffice';
import { stopwiseOffice } from './stopwise/stopwiseOffice';
import { webShops } from './subscriptions/webShops';
import { amyyonOffice } from './tickets/amyyonOffice';
import { timetableOffice } from './timetable/timetableOffice';
import { translinkOffice } from './translink/translinkOffice';
import { travelInformationOffice } from './travel-information/travelInformationOffice';
import { trevvoDashboard } from './trevvo/trevvoDashboard';
import { waitingSite } from './waiting/waitingSite';
import { standInPages } from './web/standInPages';

/** Everything that answers below "/api". */
export const offices: Record<string, Office> = {
  logOffice,
  accountOffice,
  analyticsOffice,
  bankCardOffice,
  cmsOffice,
  featureFlagOffice,
  amyyonOffice,
  orderOffice,
  resellerOffice,
  mapGroundOffice,
  nearbyFacilitiesOffice,
  newsOffice,
  timetableOffice,
  topicsOffice,
  translinkOffice,
  travelInformationOffice,
  stopwiseOffice,
};

/** Everything below "/web": pages and pictures, which browsers fetch without the app's token. */
export const sites: Record<string, Office> = {
  cmsPictures,
  floorPlanFiles,
  customerPages,
  loginPages,
  standInPages,
  trevvoDashboard,
  waitingSite,
  paymentSite,
  attractionSites,
  webShops,
  pushSite,
  sendMessagePage,
};
