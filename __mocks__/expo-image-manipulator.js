// Hands every picture back as it came.
function manipulate(uri) {
  const size = { width: 400, height: 300 };
  const picture = { ...size, saveAsync: async () => ({ uri, ...size }), release() {} };
  const context = { resize: () => context, crop: () => context, renderAsync: async () => picture, release() {} };
  return context;
}

module.exports = {
  ...jest.requireActual('expo-image-manipulator/src/ImageManipulator.types'),
  ImageManipulator: { manipulate: jest.fn(manipulate) },
};
