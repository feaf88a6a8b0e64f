import { CameraIcon, DownloadIcon, LocationIcon, UsersIcon } from '@/core/components/icons/drawings'
import { Sheet } from '@/core/components/sheets/Sheet'
import { prompt } from '@/core/components/sheets/Prompts'
import type { TextKey } from '@/core/i18n/textKeys'
import { translate } from '@/core/i18n/texts'
import { type Access, askDevice, openSettings } from './askDevice'
import './texts'

const icons = { camera: CameraIcon, contacts: UsersIcon, location: LocationIcon, storage: DownloadIcon }

/** The keys of a journey's own texts for a refusal. */
export type RefusalWords = Record<'title' | 'text' | 'retry' | 'leave', TextKey>

/** Explains what the permission is for and how to allow it. Resolves to true if the customer wants to allow it now. */
function explain(access: Access, isBlocked: boolean, words?: RefusalWords) {
  const Icon = icons[access]
  const where = openSettings ? 'permissions.inSettings' : 'permissions.inBrowser'
  const texts: (TextKey | false)[] = [
    words?.text ?? `permissions.${access}.why`,
    isBlocked && where,
    !words && `permissions.${access}.otherwise`,
  ]
  return prompt<true>(({ visible, answer }) => (
    <Sheet
      visible={visible}
      onDismiss={() => answer()}
      icon={<Icon />}
      title={translate(words?.title ?? `permissions.${access}.title`)}
      text={texts.flatMap((key) => (key ? translate(key) : [])).join(' ')}
      secondary={{ label: translate(words?.leave ?? 'common.notNow'), onPress: () => answer() }}
      action={{
        label: translate(isBlocked && openSettings ? 'forms.openSettings' : (words?.retry ?? 'common.tryAgain')),
        onPress: () => answer(true),
      }}
    />
  ))
}

type Options = {
  /** Doesn't explain a refusal. For requests that don't follow a press. */
  quietly?: boolean
  words?: RefusalWords
}

/** Requests a permission, and resolves to whether it is granted. After a refusal it explains how to allow it. */
export async function askPermission(access: Access, { quietly, words }: Options = {}): Promise<boolean> {
  const answer = await askDevice[access]()
  if (answer === 'granted') return true
  if (quietly || !(await explain(access, answer === 'blocked', words))) return false
  if (answer === 'refused' || !openSettings) return askPermission(access, { words })
  openSettings()
  return false
}
