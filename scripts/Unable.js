/** An end that the person at the keyboard can do something about: one line and no stack. */
class Unable extends Error {}

module.exports = { Unable };
