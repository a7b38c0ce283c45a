const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build's values are written into the translated modules, and Metro's cache would keep the old ones.
const settings = ['.env', 'app.json'].map((name) => `${__dirname}/${name}`).filter((file) => existsSync(file));
config.cacheVersion = settings.reduce((hash, file) => hash.update(readFileSync(file)), createHash('md5')).digest('hex');

module.exports = config;
