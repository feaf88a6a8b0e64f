/*
 * Lays out loading indicators in one column, with the inline ones drawn from the start and three
 * others only on demand. A press stores the button's name in the one piece of state, and the
 * conditions at the end of the column compare against it, so at most one of the three is up at a
 * time.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { say } from '@/core/app/dev/Group'
import { Button } from '@/core/components/buttons/Button'
import { DynamicLoader } from '@/core/components/loaders/DynamicLoader'
import { ListLoaderGeneric } from '@/core/components/loaders/ListLoaderGeneric'
import { Loader } from '@/core/components/loaders/Loader'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import { SkeletonList } from '@/core/components/loaders/SkeletonList'
import { SkeletonRows } from '@/core/components/loaders/SkeletonRows'
import { TextLoader } from '@/core/components/older'
import { ProgressBar } from '@/core/components/progress/ProgressBar'

export default function LoadersSection() {
  // Empty means that none is up. The button names are matched literally below, so a name changed
  // in just one place would leave its button without effect.
  const [shown, setShown] = useState('')
  const show = (name: string) => {
    setShown(name)
    // No close callback is passed to the three loaders, so this timer empties the state 7 seconds
    // after the press.
    setTimeout(() => setShown(''), 7000)
  }
  return (
    <View style={{ gap: 24 }}>
      {['Cover', 'Sign-in', 'Explained'].map((name) => (
        <Button key={name} transparent onPress={() => show(name)}>
          {name}
        </Button>
      ))}
      <Loader
        caption={say('Just a moment', 'لحظة من فضلك')}
        text={say('We are fetching your cards.', 'نحضر بطاقاتك.')}
      />
      <ProgressBar progress={0.6} height={8} />
      <SkeletonRows count={2} />
      <ListLoaderGeneric />
      <SkeletonList count={2} padded={false} />
      {shown === 'Cover' && <LogoLoader />}
      {shown === 'Sign-in' && (
        <DynamicLoader loadingText={say('This takes a little longer than usual', 'يستغرق هذا وقتاً أطول من المعتاد')} />
      )}
      {shown === 'Explained' && (
        <TextLoader
          title={say('Checking your identity', 'نتحقق من هويتك')}
          subtitle={say('Please keep the app open', 'يُرجى إبقاء التطبيق مفتوحاً')}
          bottomMessage={say('Up to a minute', 'حتى دقيقة واحدة')}
        />
      )}
    </View>
  )
}
