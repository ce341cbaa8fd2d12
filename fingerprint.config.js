/** A new version number or address needs no new build to run newer scripts. */
module.exports = {
  sourceSkips: [
    "ExpoConfigVersions",
    "ExpoConfigExtraSection",
    "PackageJsonAndroidAndIosScriptsIfNotContainRun",
  ],
};
