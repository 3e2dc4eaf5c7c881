module.exports = {
  fs: { dirs: { LegacyDownloadDir: '/storage/Download', DownloadDir: '/app/Download' }, cp: jest.fn(async () => true) },
  android: { addCompleteDownload: jest.fn(async () => {}) },
};
