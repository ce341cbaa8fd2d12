/** A new version number, address, command or tool of ours needs no new build to run newer scripts. */
module.exports = {
  // Gradle writes there while it builds, and works out meanwhile which scripts fit the app.
  ignorePaths: ["**/.kotlin/**"],
  sourceSkips: [
    "ExpoConfigVersions",
    "ExpoConfigExtraSection",
    "PackageJsonScriptsAll",
    "GitIgnore",
  ],
};
