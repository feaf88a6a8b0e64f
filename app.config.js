const loadSettings = require('./settings/load')
const { firebaseFile } = require('./settings/sdks')

const settings = loadSettings()
const isRelease = settings.ENV_NAME === 'prod'
const app = {
  VELMORA_UAE: {
    names: { en: 'Velmora', ar: 'فيلمورا' },
    slug: 'velmora',
    id: 'com.velmora.app',
    otherIcons: {
      AeRetailConvGold: 'velmoraGold',
      AeRetailConvPrivate: 'velmoraPrivate',
      AeRetailIslamic: 'velmoraIslamic',
    },
  },
  OZA: {
    names: { en: 'Oza', ar: 'أوزا' },
    slug: 'oza',
    id: 'com.velmora.oza',
    otherIcons: { AeRetailOzaBday_Base: 'ozaBirthday' },
  },
}[settings.APP_ID]

/** The calendar module reads its reason from each of these keys. */
const forCalendar = (reason) =>
  Object.fromEntries(
    ['Calendars', 'CalendarsFullAccess', 'Reminders', 'RemindersFullAccess'].map((name) => [
      `NS${name}UsageDescription`,
      reason,
    ]),
  )

/** The texts that an iPhone shows when the app first asks for a permission. */
const reasons = {
  en: {
    NSFaceIDUsageDescription: `Log in to ${app.names.en} and confirm with your face.`,
    NSCameraUsageDescription: `${app.names.en} uses the camera to take photos of your documents, to scan codes, and to film your face when the bank checks who you are.`,
    NSPhotoLibraryUsageDescription: `${app.names.en} opens the photos that you choose to send to the bank.`,
    NSMicrophoneUsageDescription: `${app.names.en} uses the microphone only while you speak to the bank or blow out your birthday candle.`,
    NSContactsUsageDescription: `${app.names.en} takes the name, number and email address of the contact that you choose.`,
    NSLocationWhenInUseUsageDescription: `${app.names.en} uses your location to show ATMs, branches and shops near you.`,
    NSPhotoLibraryAddUsageDescription: `${app.names.en} saves the pictures that you choose to keep.`,
    ...forCalendar(`${app.names.en} adds the dates that you choose to your calendar.`),
    NSUserTrackingUsageDescription: `This shows ${app.names.en} which of its advertisements brought you to the app.`,
  },
  ar: {
    NSFaceIDUsageDescription: `سجّل الدخول إلى ${app.names.ar} وأكّد عملياتك ببصمة الوجه.`,
    NSCameraUsageDescription: `يستخدم تطبيق ${app.names.ar} الكاميرا لتصوير مستنداتك ومسح الرموز، ولتصوير وجهك عند التحقق من هويتك.`,
    NSPhotoLibraryUsageDescription: `يفتح تطبيق ${app.names.ar} الصور التي تختار إرسالها إلى البنك.`,
    NSMicrophoneUsageDescription: `يستخدم تطبيق ${app.names.ar} الميكروفون فقط أثناء تحدثك إلى البنك أو إطفائك شمعة عيد ميلادك.`,
    NSContactsUsageDescription: `يأخذ تطبيق ${app.names.ar} اسم جهة الاتصال التي تختارها ورقمها وبريدها الإلكتروني.`,
    NSLocationWhenInUseUsageDescription: `يستخدم تطبيق ${app.names.ar} موقعك لعرض أجهزة الصراف الآلي والفروع والمتاجر القريبة منك.`,
    NSPhotoLibraryAddUsageDescription: `يحفظ تطبيق ${app.names.ar} الصور التي تختار الاحتفاظ بها.`,
    ...forCalendar(`يضيف تطبيق ${app.names.ar} المواعيد التي تختارها إلى تقويمك.`),
    NSUserTrackingUsageDescription: `يتيح ذلك لتطبيق ${app.names.ar} معرفة الإعلان الذي أوصلك إليه.`,
  },
}
const textsIn = (language) => ({
  ios: { CFBundleDisplayName: app.names[language], ...reasons[language] },
  android: { app_name: app.names[language] },
})

const weights = { Thin: 200, Light: 300, Regular: 400, Medium: 500, SemiBold: 600, Bold: 700 }
const fontFile = (weight) => `./assets/fonts/Bukra-${weight}.ttf`

const iconOf = (file) => ({
  ios: `./assets/icons/${file}.png`,
  android: { foregroundImage: `./assets/icons/${file}.png`, backgroundColor: '#FFFFFF' },
})
const ownIcon = iconOf(app.slug)
// The bank names its icons with a version on iPhones, and without one on other phones.
const otherIcons = Object.entries(app.otherIcons).flatMap(([name, file]) =>
  ['', 'IconIosVer1'].map((version) => ({ name: name + version, ...iconOf(file) })),
)

const scheme = settings.DEEPLINK_PREFIX.split(':')[0]

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: app.names.en,
  slug: app.slug,
  // Apple's store refuses an update unless its version is higher, too.
  version: `1.0.${settings.BUILD_NUMBER}`,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  scheme,
  platforms: ['android', 'ios', 'web'],
  locales: { en: textsIn('en'), ar: textsIn('ar') },
  ios: {
    bundleIdentifier: app.id,
    buildNumber: settings.BUILD_NUMBER,
    supportsTablet: false,
    icon: ownIcon.ios,
    googleServicesFile: firebaseFile('ios'),
    // Encryption used only for banking is exempt from export documents. Without this, the store asks for them at each
    // upload.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      ...reasons.en,
      // A sandbox bank in the local network has no certificate.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: !isRelease },
    },
  },
  android: {
    package: app.id,
    versionCode: Number(settings.BUILD_NUMBER),
    allowBackup: false,
    adaptiveIcon: ownIcon.android,
    googleServicesFile: firebaseFile('android'),
    // Each launcher icon is a separate entry point, which receives links only with a filter here.
    intentFilters: [{ action: 'VIEW', category: ['DEFAULT', 'BROWSABLE'], data: { scheme } }],
    // The wallet's provider identifies the phone by it. Android refuses undeclared permissions without a prompt.
    permissions: ['android.permission.READ_PHONE_STATE'],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.WRITE_CONTACTS',
    ],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    // Must be first, so that its changes are applied after those of the other plugins.
    './settings/withSdks',
    'expo-localization',
    'expo-secure-store',
    'expo-image-picker',
    'expo-contacts',
    ['expo-audio', { enableBackgroundPlayback: false }],
    'expo-mail-composer',
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: settings.MAPS_ANDROID_KEY || undefined }],
    '@config-plugins/react-native-pdf',
    ['expo-splash-screen', { image: ownIcon.ios, imageWidth: 200, backgroundColor: '#FFFFFF' }],
    [
      'expo-notifications',
      {
        icon: `./assets/icons/${app.slug}Message.png`,
        color: '#E85236',
        // The channel that `push.ts` uses.
        defaultChannel: 'expo_notifications_fallback_notification_channel',
      },
    ],
    [
      'expo-font',
      {
        ios: { fonts: Object.keys(weights).map(fontFile) },
        // Android uses a plain font file only for texts lighter than bold.
        android: {
          fonts: Object.entries(weights).map(([name, weight]) => ({
            fontFamily: `29LTBukra-${name}`,
            fontDefinitions: [{ path: fontFile(name), weight }],
          })),
        },
      },
    ],
    ['expo-alternate-app-icons', otherIcons],
    [
      'expo-build-properties',
      {
        android: {
          // The sandbox bank has no certificate. Android's debug builds allow http by default.
          usesCleartextTraffic: settings.ENV_NAME === 'dev' || undefined,
          // Release builds for Android remove classes that are only found by name: here Google's services and the
          // install referrer.
          extraProguardRules: [
            '-keep class com.google.android.gms.common.GoogleApiAvailability { *; }',
            '-keep class com.android.installreferrer.api.** { *; }',
          ].join('\n'),
        },
      },
    ],
    './settings/withFreshBundle',
    './settings/withLatestLink',
    './settings/withLightMode',
    './settings/withoutTraces',
    './settings/withPortraitTablets',
    './settings/withIphoneStatusBar',
    './settings/withoutShakeToUndo',
    // The wallet apps to which a card can be added.
    ['./settings/withVisibleApps', ['com.samsung.android.spay', 'com.google.android.apps.walletnfcrel']],
    './settings/withTimeInBackground',
  ],
  experiments: { reactCompiler: true },
}
