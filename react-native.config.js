const { firebaseFiles } = require('./plugins/firebaseFiles');

const unlinked = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies: {
    // The Markdown library's icon font, which nothing shows.
    '@react-native-vector-icons/material-design-icons': unlinked,
    // Firebase ends an app that lacks its files.
    ...(!firebaseFiles() && { '@react-native-firebase/app': unlinked, '@react-native-firebase/messaging': unlinked }),
  },
};
