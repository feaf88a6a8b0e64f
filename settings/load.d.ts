/** The settings of this build, checked; the first wrong one stops the build with a sentence that names it. */
declare function loadSettings(environment?: Record<string, string | undefined>): Record<string, string>
export = loadSettings
