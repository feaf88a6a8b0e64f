import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CheckIcon } from '@/core/components/icons/drawings'
import { Text } from '@/core/components/typography/Text'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = { label?: string; id?: string | number }

/** The marker of a step: its number, or a tick when it is done. */
export function StepCircle({ label, id }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const done = label === 'done'
  const color = done ? '#0DA931' : theme.get('primary')
  return (
    <View
      {...(done && { role: 'img', 'aria-label': t('kit.done') })}
      style={{
        width: 40,
        height: 40,
        borderRadius: 20,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: color,
      }}
    >
      {done ? (
        <CheckIcon width={16} height={16} fill="#fff" strokeWidth={3} />
      ) : (
        <Text variant="heading5Bold" maxFontSizeMultiplier={1.3} color={readableOn(color, '#ffffff', 3)}>
          {id}
        </Text>
      )}
    </View>
  )
}
