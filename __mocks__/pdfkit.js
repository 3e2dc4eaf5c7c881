// The real library, loaded by Node itself: Jest would pick its form for browsers, and read it anew for every test file.
const Module = require('node:module');

module.exports = Module._load('pdfkit', { filename: __filename, paths: Module._nodeModulePaths(__dirname) });
