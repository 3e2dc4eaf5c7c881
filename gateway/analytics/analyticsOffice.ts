import type { Office } from '../office';

export const analyticsOffice: Office = (routes, { say }) => {
  routes.get('/analytics', async (request) => {
    const report = Object.entries(request.query as Record<string, string>);
    say(`analytics  ${report.map(([name, value]) => `${name}=${value}`).join(' ')}`);
    return {};
  });
};
