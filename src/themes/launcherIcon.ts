import { recordFailure } from '@/core/analytics/providers/firebase'
import { Platform } from 'react-native'
import { getDeviceInfo } from '@/core/device/deviceInfo'
import { onNextBackground } from '@/core/navigation/onNextBackground'
import { changeIcon } from '@/core/platform/launcherIcon'
import { isOzaApp } from '@/core/utils/segments'
import { AE_RETAIL_OZA_BDAY } from './appIcons'
import { type SegmentChoice, selectThemeForSegment } from './selectTheme'

/** On iOS the icon names of the bank's app have a version, so that a new drawing replaces an old one. */
const ICON_VERSION = 'IconIosVer1'

/** Changes the launcher icon. An error is reported, but not shown to the customer. */
export async function setLauncherIcon(name: string): Promise<void> {
  const report = (error: unknown) => void recordFailure(error, `Launcher icon ${name}`).catch(() => undefined)
  const suffix = name && Platform.OS === 'ios' && !isOzaApp() ? ICON_VERSION : ''
  try {
    const { manufacturer } = await getDeviceInfo()
    // These phones lose the app's shortcut when its icon changes.
    if (manufacturer?.toUpperCase() === 'HUAWEI') return
    // Android closes the app when its icon changes.
    if (Platform.OS === 'android') onNextBackground(() => changeIcon(name).catch(report))
    else await changeIcon(name + suffix)
  } catch (error) {
    report(error)
  }
}

export const updateAppIcon = (choice: SegmentChoice) => setLauncherIcon(selectThemeForSegment(choice).appIcon)
export const updateBirthdayAppIcon = () => setLauncherIcon(AE_RETAIL_OZA_BDAY)
