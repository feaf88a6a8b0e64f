type Environment = Record<string, string | undefined>

/** Returns the checked settings of this build. The first invalid one stops the build with an error that names it. */
declare function loadSettings(environment?: Environment, command?: string[]): Record<string, string>
export = loadSettings
