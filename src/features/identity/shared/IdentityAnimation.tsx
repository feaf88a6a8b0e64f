import type { ReactNode } from 'react'
import { View } from 'react-native'
import { LottieUrlView } from '@/core/components'
import { useShortScreen } from '@/core/components/layouts/useShortScreen'
import { FaceIllustration } from '@/core/components/messages/illustrations'
import { useAppSelector } from '@/core/state/useAppSelector'
import { pictureUrl } from '@/core/utils/pictureUrl'

type Props = { name: string; loop?: boolean; fallback?: ReactNode }

/** The segment's animation from the content system, with a picture as fallback. */
export function IdentityAnimation({ name, loop = false, fallback }: Props) {
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  const side = useShortScreen() ? 110 : 200
  return (
    <View aria-hidden style={{ minHeight: side, justifyContent: 'center' }}>
      <LottieUrlView
        url={pictureUrl(`kyc/lottie/${segment}/${name}.json`)}
        loader={fallback ?? <FaceIllustration width={side} />}
        loop={loop}
        style={{ width: side, height: side }}
      />
    </View>
  )
}
