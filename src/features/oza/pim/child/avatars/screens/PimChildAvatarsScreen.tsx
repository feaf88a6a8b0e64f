import { StyleSheet, View } from 'react-native'
import { AvatarImage, Loaded, Page, Section, Text, Touchable } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { Drawing } from '@/features/campaigns/shared/pictures'
import { onShare } from '@/features/oza/pim/child/onShare'
import { avatarsList } from '../state'
import { inTurns, useAvatarChange, useGreeting } from '../useAvatarChange'

export default function PimChildAvatarsScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.child.avatars')
  const accent = useTheme().get('accent')
  const list = useRead(avatarsList)
  const { saved, avatar, onSelectAvatar, onRemove, onILoveIt, isSaveAvatarloading } = useAvatarChange()
  const share = (link: string) => onShare({ url: link.replace('.svg', '.jpg'), message: text('shareMessage') })

  return (
    <Page
      title={text('title')}
      picture={<AvatarImage url={avatar} isClose={!!avatar} onRemove={onRemove} />}
      action={{
        label: text('bottomCta'),
        onPress: onILoveIt ?? (() => navigation.goBack()),
        loading: isSaveAvatarloading,
      }}
      secondary={saved ? { label: text('bottomShareCta'), onPress: () => share(saved) } : undefined}
    >
      <Text variant="heading5Bold" align="center">
        {useGreeting()}
      </Text>
      <Section title={text('subHeading')}>
        <Loaded state={list} isEmpty={(avatars) => !inTurns(avatars).length}>
          {(avatars) => (
            <View role="radiogroup" aria-label={text('subHeading')} style={styles.grid}>
              {inTurns(avatars)
                .map(pictureUrl)
                .map((url, at) => (
                  <Touchable
                    key={url}
                    role="radio"
                    aria-label={text('one', { number: at + 1 })}
                    aria-checked={url === avatar}
                    onPress={() => onSelectAvatar(url)}
                    style={[styles.ring, url === avatar && { borderColor: accent }]}
                  >
                    <Drawing uri={url} width={64} height={64} />
                  </Touchable>
                ))}
            </View>
          )}
        </Loaded>
      </Section>
    </Page>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.sm },
  ring: { padding: spacing.xxs, borderWidth: 3, borderColor: 'transparent', borderRadius: radius.round },
})
