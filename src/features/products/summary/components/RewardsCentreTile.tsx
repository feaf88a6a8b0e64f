import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, Spacer, Text, Touchable } from '@/core/components'
import { GiftIcon } from '@/core/components/icons/drawings'
import { ProductType } from '@/core/components/products/productTypes'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import type { Translate } from '@/core/i18n/textKeys'
import { groundFor } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { ThemeSelector } from '@/themes/themeSelector'
import type { ProductDetails } from '../../shared/types'

/** The tile's texts. Only credit cards collect points. */
export function getRewardsInfo({ productType }: ProductDetails, t: Translate, colour: string) {
  if (productType !== ProductType.CreditCard) return undefined
  return {
    title: t('global.welcomeToRewardCenter'),
    details: t('products.cards.rewardCenterDetails'),
    icon: (
      <Icon colour={colour}>
        <GiftIcon />
      </Icon>
    ),
  }
}

type Props = { productDetails: ProductDetails; onPress?: () => void }

/** Links a credit card to the rewards for its points. */
export function RewardsCentreTile({ productDetails, onPress }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const info = getRewardsInfo(productDetails, t, '#ffffff')
  if (!info) return null
  const backgroundColor = groundFor('#ffffff', ThemeSelector.getPrimaryColor({ theme }))
  return (
    <>
      <Touchable onPress={onPress} style={[styles.tile, { backgroundColor }]}>
        {info.icon}
        <View style={styles.texts}>
          <Text variant="subtitle3" color="#ffffff">
            {info.title}
          </Text>
          <Text variant="caption1" color="#ffffff">
            {info.details}
          </Text>
        </View>
      </Touchable>
      <Spacer size="md" />
    </>
  )
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderRadius: radius.md,
  },
  texts: { flex: 1 },
})
