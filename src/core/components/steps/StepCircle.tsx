import { useTranslation } from 'react-i18next'
import { CheckIcon } from '@/core/components/icons/drawings'
import { IconChip } from '@/core/components/icons/IconChip'
import { CHIP_SIZE } from '@/core/components/icons/sizes'
import { Text } from '@/core/components/typography/Text'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = { label?: string; id?: string | number }

/** The marker of a step: its number, or a tick when it is done. */
export function StepCircle({ label, id }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const done = label === 'done'
  const color = done ? '#0DA931' : theme.get('accent')
  return (
    <IconChip size={CHIP_SIZE.S} color={color} {...(done && { role: 'img', 'aria-label': t('common.done') })}>
      {done ? (
        <CheckIcon width={16} height={16} fill="#fff" strokeWidth={3} />
      ) : (
        <Text variant="heading5Bold" maxFontSizeMultiplier={1.3} color={readableOn(color, '#ffffff', 3)}>
          {id}
        </Text>
      )}
    </IconChip>
  )
}
