/** Marks a path within the app's documents directory, which itself moves when iOS updates the app. */
export const fileUrlPrefix = 'file:';
