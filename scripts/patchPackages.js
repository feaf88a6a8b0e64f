/**
 * Changes the native side of packages where the app can't work around it; `npm ci` runs this. An update of such a package
 * fails here until somebody has looked whether the change is still needed.
 */
const { readFileSync, rmSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')

const patches = [
  {
    // A page that keeps nothing clears the cookies of the last one on Android, but not what that one has stored.
    package: 'react-native-webview',
    version: '13.16.1',
    file: 'android/src/main/java/com/reactnativecommunity/webview/RNCWebViewManagerImpl.kt',
    after: '        CookieManager.getInstance().removeAllCookies(null);\n',
    add: '        android.webkit.WebStorage.getInstance().deleteAllData();\n',
  },
]

for (const { package: name, version, file, after, add } of patches) {
  const folder = join(__dirname, '..', 'node_modules', name)
  const installed = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')).version
  if (installed !== version)
    throw new Error(
      `${name} ${installed} is installed; scripts/patchPackages.js changes ${version}. See what it is for.`,
    )
  const path = join(folder, file)
  const text = readFileSync(path, 'utf8')
  if (text.includes(add)) continue
  if (!text.includes(after)) throw new Error(`${name} has no "${after.trim()}" in ${file}.`)
  // The file may be shared with another folder, or with npm's cache.
  rmSync(path)
  writeFileSync(path, text.replace(after, after + add))
}
