/**
 * The records of features that routes carry. A feature declares its own where it defines them, so that this file
 * needs to know none of them:
 *
 *     declare module '@/app/navigation/RouteRecords' {
 *       interface RouteRecords {
 *         MaasLocation: MaasLocation;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteRecords {}

export type RouteRecord<Name extends keyof RouteRecords> = RouteRecords[Name];
