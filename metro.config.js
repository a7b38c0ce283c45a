const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build's values are written into the translated modules, and Metro's cache would keep the old ones.
const settings = ['.env', 'app.json'].map((name) => `${__dirname}/${name}`).filter((file) => existsSync(file));
config.cacheVersion = settings.reduce((hash, file) => hash.update(readFileSync(file)), createHash('md5')).digest('hex');

// The gallery of widgets is a build of its own, with another root component; the app's bundles hold nothing of it.
if (process.env.GALLERY) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === '@/app/App' ? `${__dirname}/gallery/App` : name, platform);
}

module.exports = config;
