const isCatalogue = process.env.CATALOGUE === 'true';

module.exports = {
  dependencies: {
    // Only Android records sessions.
    '@microsoft/react-native-clarity': { platforms: { ios: null } },
    // Only the catalogue of components needs these. The app's own builds go without.
    ...(!isCatalogue && {
      '@react-native-community/datetimepicker': { platforms: { android: null, ios: null } },
      '@react-native-community/slider': { platforms: { android: null, ios: null } },
    }),
  },
};
