/** A new version number, address, command or tool of ours needs no new build to run newer scripts. */
module.exports = {
  sourceSkips: [
    "ExpoConfigVersions",
    "ExpoConfigExtraSection",
    "PackageJsonScriptsAll",
    "GitIgnore",
  ],
};
