type Environment = Record<string, string | undefined>

/** The settings of this build, checked; the first wrong one stops the build with a sentence that names it. */
declare function loadSettings(environment?: Environment, command?: string[]): Record<string, string>
export = loadSettings
