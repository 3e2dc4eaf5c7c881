import { analyticsOffice } from './analytics/analyticsOffice';
import { cmsOffice } from './cms/cmsOffice';
import { logOffice } from './log/logOffice';
import { mapGroundOffice } from './map-ground/mapGroundOffice';
import type { Office } from './office';
import { travelInformationOffice } from './travel-information/travelInformationOffice';

/** Everything that answers below "/api". */
export const offices: Office[] = [logOffice, analyticsOffice, cmsOffice, mapGroundOffice, travelInformationOffice];
