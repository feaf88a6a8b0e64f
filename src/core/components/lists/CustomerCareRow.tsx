import { useTranslation } from 'react-i18next'
import { HeadsetIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { useTheme } from '@/core/theme/theme'
import { InfoRow, type InfoRowProps } from './InfoRow'

const headset = (
  <Icon chip themeVariant="accent">
    <HeadsetIcon />
  </Icon>
)

/** Tells where help is. */
export function CustomerCareRow(props: Omit<InfoRowProps, 'middleVariant' | 'middleColor' | 'descVariant'>) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <InfoRow
      left={headset}
      middleText={t('customerCare.heading')}
      middleVariant="paragraph5"
      middleColor={theme.get('neutral.800')}
      descText={t('customerCare.subHeading')}
      descVariant="subtitle3"
      backgroundColor={theme.get('neutral.50')}
      {...props}
    />
  )
}
