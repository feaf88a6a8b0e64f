import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ContactUs, ContactUsTypes, Icon, InfoMessageRow, Text, Touchable } from '@/core/components'
import { CopyIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { tintOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { useCopy } from '@/core/utils/useCopy'

/** A code that is copied when pressed. `shown` is the same code in groups, for a long one. */
export function CouponCode({ code, shown }: { code?: string; shown?: string }) {
  const { t } = useTranslation()
  const copy = useCopy()
  const accent = useTheme().get('accent')
  if (!code)
    return (
      <View>
        <InfoMessageRow infoMessage={t('campaigns.noCode')} />
        <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
      </View>
    )
  return (
    <Touchable
      aria-label={t('campaigns.copyCode', { code })}
      onPress={() => copy(code)}
      style={[styles.ticket, { borderColor: accent, backgroundColor: tintOf(accent) }]}
    >
      <Text wrap align="center" variant={shown ? 'subtitle3' : 'heading5'}>
        {shown ?? code}
      </Text>
      <Icon size={24} themeVariant="text">
        <CopyIcon />
      </Icon>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    padding: spacing.md,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: radius.md,
  },
})
