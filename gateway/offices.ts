import { analyticsOffice } from './analytics/analyticsOffice';
import { cmsOffice } from './cms/cmsOffice';
import { logOffice } from './log/logOffice';
import { mapGroundOffice } from './map-ground/mapGroundOffice';
import type { Office } from './office';

/** Everything that answers below "/api". */
export const offices: Office[] = [logOffice, analyticsOffice, cmsOffice, mapGroundOffice];
