/** True on the web site's server only. The app, its browser build and its tests are none. */
export const isServer = false;
