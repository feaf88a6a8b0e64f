/**
 * Patches packages where the app can't work around a fault in a native build; `npm ci` runs this. When such a package
 * is updated, this fails until somebody checks whether the patch is still needed.
 */
const { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } = require('node:fs')
const { dirname, join } = require('node:path')

/** A patch without `before` adds a file to the package. */
const patches = [
  {
    // On Android, a page with `incognito` clears the cookies of the previous page, but not its web storage.
    package: 'react-native-webview',
    version: '14.0.1',
    file: 'android/src/main/java/com/reactnativecommunity/webview/RNCWebViewManagerImpl.kt',
    before: `
        CookieManager.getInstance().removeAllCookies(null);`,
    after: `
        CookieManager.getInstance().removeAllCookies(null);
        android.webkit.WebStorage.getInstance().deleteAllData();`,
  },
  {
    // If a certificate is refused before the page has an address, as in a hotel's network, the app crashes on Android.
    package: 'react-native-webview',
    version: '14.0.1',
    file: 'android/src/main/java/com/reactnativecommunity/webview/RNCWebViewClient.java',
    before: 'if (!topWindowUrl.equalsIgnoreCase(failingUrl))',
    after: 'if (topWindowUrl != null && !topWindowUrl.equalsIgnoreCase(failingUrl))',
  },
  ...[
    // Android grants every page the app's own permissions. With the patch, only a page with `allowsProtectedMedia` may
    // use them.
    ['onPermissionRequest(final PermissionRequest request)', 'request.deny()'],
    [
      'onGeolocationPermissionsShowPrompt(String origin, GeolocationPermissions.Callback callback)',
      'callback.invoke(origin, false, false)',
    ],
  ].map(([method, refusal]) => ({
    package: 'react-native-webview',
    version: '14.0.1',
    file: 'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    before: `    public void ${method} {
`,
    after: `    public void ${method} {
        if (!mAllowsProtectedMedia) {
            ${refusal};
            return;
        }
`,
  })),
  {
    // An iPhone that is set up from another's backup gets that phone's id, because the package also stores it in the
    // user defaults. The bank would take both phones for one, and show one customer's quick balance to the other. The
    // copy in the keychain stays on its phone.
    package: 'react-native-device-info',
    version: '15.0.2',
    file: 'ios/RNDeviceInfo/DeviceUID.m',
    before: `service:UIDKey];
    if (!_uid) _uid = [[self class] valueForUserDefaultsKey:UIDKey];
    if (!_uid) _uid = [[self class] appleIFV];`,
    after: `service:UIDKey];
    if (!_uid) _uid = [[self class] appleIFV];`,
  },
  ...[
    // Google's map may report that it is ready before it has a size. Moving it then crashes the app on Android, unless
    // the size is given.
    ['map.moveCamera(CameraUpdateFactory.newLatLngBounds(bounds', ', 0));\n            boundsToMove = null;'],
    ['map.animateCamera(CameraUpdateFactory.newLatLngBounds(bounds', ', 0), duration, null);'],
  ].map(([start, end]) => ({
    package: 'react-native-maps',
    version: '1.29.11',
    file: 'android/src/main/java/com/rnmaps/maps/MapView.java',
    before: start + end,
    after: `${start}, getWidth(), getHeight()${end}`,
  })),
  {
    // On Android a sheet has its own window, and React Native reports only the keyboard of the page's window. With
    // the patch, the insets of a sheet's window include its keyboard.
    package: 'react-native-safe-area-context',
    version: '5.11.1',
    file: 'android/src/main/java/com/th3rdwave/safeareacontext/SafeAreaProvider.kt',
    before: `
    val edgeInsets = getSafeAreaInsets(this, getDispatchedWindowInsets()) ?: return`,
    after: `
    val windowType = (rootView.layoutParams as? android.view.WindowManager.LayoutParams)?.type
    val isSheet = windowType == android.view.WindowManager.LayoutParams.TYPE_APPLICATION
    val keyboard =
        if (isSheet && android.os.Build.VERSION.SDK_INT >= 30)
            rootView.rootWindowInsets?.getInsets(android.view.WindowInsets.Type.ime())?.bottom ?: 0
        else 0
    val edges = getSafeAreaInsets(this, getDispatchedWindowInsets()) ?: return
    val edgeInsets = edges.copy(bottom = maxOf(edges.bottom, keyboard.toFloat()))`,
  },
  {
    // An error without a message, such as an out-of-memory error, would crash the app on Android.
    package: 'react-native-pdf',
    version: '7.0.5',
    file: 'android/src/main/java/org/wonday/pdf/PdfView.java',
    before: 'if (t.getMessage().contains(',
    after: 'if (String.valueOf(t.getMessage()).contains(',
  },
  {
    // When a PDF is left, it is closed. Android crashes if a page is still being rendered, so this waits for it.
    package: 'react-native-pdf',
    version: '7.0.5',
    file: 'android/src/main/java/org/wonday/pdf/PdfView.java',
    before: `
    private int getPdfPageCount(`,
    after: `
    @Override
    public void recycle() {
        com.github.barteksc.pdfviewer.Drawing.finish(this);
        super.recycle();
    }

    private int getPdfPageCount(`,
  },
  {
    // The rendering thread is accessible only from this Java package.
    package: 'react-native-pdf',
    version: '7.0.5',
    file: 'android/src/main/java/com/github/barteksc/pdfviewer/Drawing.java',
    after: `package com.github.barteksc.pdfviewer;

import android.os.ConditionVariable;

public final class Drawing {
    /** Drops what waits to be drawn, and returns when nothing is being drawn any more. */
    public static void finish(PDFView view) {
        RenderingHandler handler = view.renderingHandler;
        if (handler == null) return;
        handler.stop();
        handler.removeMessages(RenderingHandler.MSG_RENDER_TASK);
        ConditionVariable finished = new ConditionVariable();
        if (handler.post(finished::open)) finished.block();
    }
}
`,
  },
  {
    // An iPhone that is set to another calendar would show its years and months: 1405 or 2569 instead of 2026.
    package: '@react-native-community/datetimepicker',
    version: '9.2.1',
    file: 'ios/fabric/RNDateTimePickerComponentView.mm',
    before: `
        picker.locale = locale;`,
    after: `
        picker.calendar = [NSCalendar calendarWithIdentifier:NSCalendarIdentifierGregorian];
        picker.locale = locale;`,
  },
  {
    // Since version 9, Android's Gradle plugin refuses the old name of its rules.
    package: 'react-native-adjust-oaid',
    version: '4.38.1',
    file: 'android/build.gradle',
    before: "getDefaultProguardFile('proguard-android.txt')",
    after: "getDefaultProguardFile('proguard-android-optimize.txt')",
  },
  {
    // Android's Gradle plugin generates the class `BuildConfig` only for libraries that ask for it.
    package: 'react-native-appsflyer',
    version: '6.18.0',
    file: 'android/build.gradle',
    before: `
    namespace "com.appsflyer.reactnative"`,
    after: `
    namespace "com.appsflyer.reactnative"
    buildFeatures { buildConfig = true }`,
  },
  {
    // The package saves an iPhone's other icons with an alpha channel. Apple's store refuses the app then.
    package: 'expo-alternate-app-icons',
    version: '8.0.0',
    file: 'plugin/build/ios/generateUniversalIcon.js',
    before: 'await (0, promises_1.writeFile)(appIconPath, source);',
    after: 'await (0, promises_1.copyFile)(iconPath, appIconPath);',
  },
]

for (const { package: name, version, file, before, after } of patches) {
  const folder = join(__dirname, '..', 'node_modules', name)
  const installed = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')).version
  if (installed !== version)
    throw new Error(
      `${name} ${installed} is installed; scripts/patchPackages.js changes ${version}. See what it is for.`,
    )
  const path = join(folder, file)
  const text = existsSync(path) ? readFileSync(path, 'utf8') : ''
  if (text.includes(after)) continue
  if (before && !text.includes(before)) throw new Error(`${name} has no "${before.trim()}" in ${file}.`)
  // The file may be hard-linked to another folder or to npm's cache.
  rmSync(path, { force: true })
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(path, before ? text.replace(before, after) : after)
}
