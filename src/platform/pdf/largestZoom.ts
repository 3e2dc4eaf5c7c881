/** How many times a document may be enlarged. */
export const largestZoom = 25;
