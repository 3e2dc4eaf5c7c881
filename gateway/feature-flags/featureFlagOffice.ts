import type { Office } from '../office';

/** Each flag exists for every variant of the build: its name, "-" and that variant. */
const flags = { 'wait-webview': true };

export const featureFlagOffice: Office = (routes) => {
  for (const [name, active] of Object.entries(flags)) {
    routes.get<{ Params: { variant: string } }>(`/gitlab-api-app/feature_flags/${name}-:variant`, ({ params }) => ({
      name: `${name}-${params.variant}`,
      active,
    }));
  }
};
