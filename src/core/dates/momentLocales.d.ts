/**
 * Lets the library's locale files be imported; what they export is untyped.
 */
declare module 'moment/dist/locale/*';
