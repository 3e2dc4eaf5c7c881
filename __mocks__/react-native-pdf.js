// A test finds the native view "Pdf" and reads its `source`.
module.exports = { __esModule: true, default: 'Pdf' };
