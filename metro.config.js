const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Build settings are inlined into the transformed modules, so Metro's cache must be invalidated when they change.
const settings = ['.env', 'app.json'].map((name) => `${__dirname}/${name}`).filter((file) => existsSync(file));
config.cacheVersion = settings.reduce((hash, file) => hash.update(readFileSync(file)), createHash('md5')).digest('hex');

// Inline requires: a module is evaluated on first use rather than on import, which speeds up startup.
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: true,
    // "expo" installs the polyfills that Hermes needs, so it must run where index.ts imports it.
    nonInlinedRequires: ['expo', 'react', 'react/jsx-runtime', 'react/compiler-runtime', 'react-native'],
  },
});

// The widget gallery is a separate build with its own root component, so the app's bundles do not include it.
if (process.env.GALLERY) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === '@/app/App' ? `${__dirname}/gallery/App` : name, platform);
}

module.exports = config;
