import { onlineManager } from '@tanstack/react-query';
import { createQueryClient } from '@/app/queries/createQueryClient';
import { watchConnection } from '@/platform/connection/watchConnection';

// The query library's own listener knows only browsers.
onlineManager.setEventListener(watchConnection);

export const queryClient = createQueryClient();
