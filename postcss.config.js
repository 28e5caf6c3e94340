// The map's style sheet names pictures for controls that the app's maps don't have. The bundler can't load them, and
// would warn of each.
const withoutPictures = {
  postcssPlugin: 'without-pictures',
  Declaration(declaration) {
    if (declaration.value.startsWith('url(images/')) declaration.remove();
  },
};

module.exports = { plugins: [withoutPictures] };
