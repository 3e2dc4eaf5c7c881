import { useQuery } from '@tanstack/react-query';
import { useLayoutEffect } from 'react';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { useService } from '@/app/registry/useService';
import type { Ground as GroundDto } from '../ground';
import { useLeafletSurface } from '../surface/LeafletContext.web';
import { GroundLayer } from './GroundLayer.web';
import { GroundPlane } from './GroundPlane.web';

/** Phones bring a map of the world; a browser draws the city's ground by itself. */
export function Ground() {
  const { map } = useLeafletSurface();
  const gateway = useService(ApiGateway);
  const { data: plane } = useQuery({
    queryKey: ['mapGround'],
    queryFn: async () => new GroundPlane(await gateway.getPublicJson<GroundDto>('/map/ground')),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    structuralSharing: false,
  });

  useLayoutEffect(() => {
    if (!plane) return;
    const layer = new GroundLayer(plane).addTo(map);
    return () => void layer.remove();
  }, [map, plane]);

  return null;
}
