const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withInfoPlist,
  withMainApplication,
  withPlugins,
} = require('expo/config-plugins')
const { addAfter, withAndroidLibrary } = require('./androidProject')

const androidSettings = ({ MOENGAGE_API_ID, MOENGAGE_DATA_CENTER }) => `<?xml version="1.0" encoding="utf-8"?>
<resources>
  <bool name="com_moengage_core_file_based_initialisation_enabled">true</bool>
  <string name="com_moengage_core_workspace_id">${MOENGAGE_API_ID}</string>
  <integer name="com_moengage_core_data_center">${MOENGAGE_DATA_CENTER}</integer>
  <bool name="com_moengage_fcm_registration_enabled">false</bool>
  <drawable name="com_moengage_push_notification_small_icon">@drawable/notification_icon</drawable>
  <color name="com_moengage_push_notification_color">@color/notification_icon_color</color>
</resources>
`

/** Android delivers all messages to a single service. */
const messageService = (appId) => `package ${appId}

import com.google.firebase.messaging.RemoteMessage
import com.moengage.firebase.MoEFireBaseHelper
import com.moengage.pushbase.MoEPushHelper
import expo.modules.notifications.service.ExpoFirebaseMessagingService

/** Gives MoEngage its own messages, and the app all others. */
class MessageService : ExpoFirebaseMessagingService() {
  override fun onMessageReceived(remoteMessage: RemoteMessage) {
    if (MoEPushHelper.getInstance().isFromMoEngagePlatform(remoteMessage.data)) {
      MoEFireBaseHelper.getInstance().passPushPayload(applicationContext, remoteMessage.data)
    } else {
      super.onMessageReceived(remoteMessage)
    }
  }
}
`

const withAndroidFiles = (config, settings) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const write = (folder, name, text) => {
        const path = join(mod.modRequest.platformProjectRoot, 'app/src/main', folder)
        mkdirSync(path, { recursive: true })
        writeFileSync(join(path, name), text)
      }
      const appId = mod.android.package
      write('res/values', 'moengage.xml', androidSettings(settings))
      write(join('java', ...appId.split('.')), 'MessageService.kt', messageService(appId))
      return mod
    },
  ])

const withMessageService = (config) =>
  withAndroidManifest(config, (mod) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    const services = [
      { $: { 'android:name': 'com.moengage.firebase.MoEFireBaseMessagingService', 'tools:node': 'remove' } },
      {
        $: { 'android:name': '.MessageService', 'android:exported': 'false' },
        'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
      },
    ]
    const names = services.map(({ $ }) => $['android:name'])
    const others = (app.service ?? []).filter(({ $ }) => !names.includes($['android:name']))
    app.service = [...others, ...services]
    return mod
  })

const withAndroidStart = (config) =>
  withMainApplication(config, (mod) => {
    const start = '    com.moengage.react.MoEInitializer.initializeDefaultInstance(this)'
    mod.modResults.contents = addAfter(mod.modResults.contents, 'super.onCreate()', start)
    return mod
  })

const withIphoneSettings = (config, settings) =>
  withInfoPlist(config, (mod) => {
    mod.modResults.MoEngage = {
      WorkspaceId: settings.MOENGAGE_API_ID,
      DataCenter: Number(settings.MOENGAGE_DATA_CENTER),
      IsSdkAutoInitialisationEnabled: true,
      // As on Android, development builds report to the test environment.
      IsTestEnvironment: '$(SWIFT_ACTIVE_COMPILATION_CONDITIONS)',
      // The app opens the links of campaigns itself.
      InAppShouldProvideDeeplinkCallback: true,
    }
    return mod
  })

/** The SDK starts before any script runs, so its settings are in the native projects. */
module.exports = (config, settings) =>
  withPlugins(config, [
    [withAndroidFiles, settings],
    withMessageService,
    withAndroidStart,
    [withAndroidLibrary, 'com.google.firebase:firebase-messaging:25.0.1'],
    [withIphoneSettings, settings],
  ])
