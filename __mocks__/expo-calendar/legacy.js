const permitted = { granted: true, status: 'granted', canAskAgain: true };

module.exports = {
  CalendarDialogResultActions: { done: 'done', canceled: 'canceled', deleted: 'deleted', saved: 'saved' },
  getCalendarPermissionsAsync: jest.fn(async () => permitted),
  requestCalendarPermissionsAsync: jest.fn(async () => permitted),
  createEventInCalendarAsync: jest.fn(async () => ({ action: 'saved', id: 'event' })),
};
