const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build's values are written into the translated modules, and Metro's cache would keep the old ones.
const settings = ['.env', 'app.json'].map((name) => `${__dirname}/${name}`).filter((file) => existsSync(file));
config.cacheVersion = settings.reduce((hash, file) => hash.update(readFileSync(file)), createHash('md5')).digest('hex');

// A module is evaluated when something of it is first used, not when it is imported: the start pays for less.
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: true,
    // "expo" installs what the phones' engine lacks, so it must run where index.ts imports it.
    nonInlinedRequires: ['expo', 'react', 'react/jsx-runtime', 'react/compiler-runtime', 'react-native'],
  },
});

// The gallery of widgets is a build of its own, with another root component; the app's bundles hold nothing of it.
if (process.env.GALLERY) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === '@/app/App' ? `${__dirname}/gallery/App` : name, platform);
}

module.exports = config;
