import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Text, Touchable } from '@/core/components'
import { fitLine } from '@/core/components/cards/fitLine'
import { IconChip } from '@/core/components/icons/IconChip'
import { CHIP_SIZE } from '@/core/components/icons/sizes'
import { spacing } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useResumeCount } from '@/core/session/useResumeCount'
import { getInitials } from '@/core/utils/texts'

function partOfDay(): KeyIn<'codes.oza.dashboard.greeting'> {
  const hour = new Date().getHours()
  return hour < 12 ? 'morning' : hour < 18 ? 'afternoon' : 'evening'
}

type Props = { fullName: string; openProfile: () => void }

/** Greets the customer by first name. The initials open the profile. */
export function Greeting({ fullName, openProfile }: Props) {
  const { t } = useTranslation()
  const [part, setPart] = useState(partOfDay)
  useOnFocus(() => setPart(partOfDay()), useResumeCount())
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text variant="body4" color="#ffffff">
          {t(`codes.oza.dashboard.greeting.${part}`)}
        </Text>
        <Heading {...fitLine} variant="heading3" color="#ffffff">
          {fullName.trim().split(/\s+/)[0]}
        </Heading>
      </View>
      <Touchable aria-label={t('kit.profile')} onPress={openProfile}>
        <IconChip size={CHIP_SIZE.M} color="#ffffff">
          <Text variant="subtitle2" maxFontSizeMultiplier={1.3} color="#1b1818">
            {getInitials(fullName)}
          </Text>
        </IconChip>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
})
