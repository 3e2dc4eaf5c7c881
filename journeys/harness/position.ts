import { cityCentre } from '../../gateway/city/geography/plane';

/** For `test.use`: the browser tells this position without asking. */
export const inCityCentre = { geolocation: cityCentre, permissions: ['geolocation'] };
