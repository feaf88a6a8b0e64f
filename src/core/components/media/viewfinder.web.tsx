import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { CloseIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { GUTTER, radius } from '@/core/components/scales'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { prompt } from '@/core/components/sheets/Prompts'
import { Text } from '@/core/components/typography/Text'
import { keepFile } from '@/core/files/files'
import { translate } from '@/core/i18n/texts'
import { CameraType, type PickedFile } from './pickerActions'

type Props = { stream: MediaStream; mirrored: boolean; onDone: (photo?: string) => void }

function Viewfinder({ stream, mirrored, onDone }: Props) {
  const { t } = useTranslation()
  const video = useRef<HTMLVideoElement>(null)
  const [isLive, setLive] = useState(false)
  useEffect(() => {
    if (video.current) video.current.srcObject = stream
  }, [stream])

  const shoot = () => {
    const { videoWidth: width, videoHeight: height } = video.current!
    const canvas = Object.assign(document.createElement('canvas'), { width, height })
    canvas.getContext('2d')!.drawImage(video.current!, 0, 0)
    onDone(canvas.toDataURL('image/jpeg', 0.95))
  }

  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <Icon touchable aria-label={t('common.close')} colour="#fff" onPress={() => onDone()}>
          <CloseIcon />
        </Icon>
      </View>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        onPlaying={() => setLive(true)}
        style={{ flex: 1, minHeight: 0, width: '100%', transform: mirrored ? 'scaleX(-1)' : undefined }}
      />
      <Text color="#fff" align="center" style={styles.hint}>
        {t(mirrored ? 'media.faceHint' : 'media.documentHint')}
      </Text>
      <Touchable
        role="button"
        aria-label={t('media.shutter')}
        disabled={!isLive}
        onPress={shoot}
        style={styles.shutter}
      />
    </View>
  )
}

/** Shows the computer's camera over the whole page. */
export async function openViewfinder(facing: CameraType): Promise<PickedFile | undefined | 'noCamera'> {
  const mirrored = facing === CameraType.FRONT
  const stream = await navigator.mediaDevices
    ?.getUserMedia({ video: { facingMode: mirrored ? 'user' : 'environment', width: 1920 } })
    .catch(() => undefined)
  if (!stream) return 'noCamera'
  const data = await prompt<string>(({ visible, answer }) => (
    <FullScreen aria-label={translate('media.camera')} visible={visible} onDismiss={() => answer()}>
      <Viewfinder stream={stream} mirrored={mirrored} onDone={answer} />
    </FullScreen>
  ))
  for (const track of stream.getTracks()) track.stop()
  return data ? keepFile({ data, name: 'photo', fileType: 'jpg' }) : undefined
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  top: { alignItems: 'flex-end', padding: GUTTER },
  hint: { marginTop: GUTTER, marginHorizontal: GUTTER },
  shutter: {
    alignSelf: 'center',
    width: 72,
    height: 72,
    margin: GUTTER,
    borderWidth: 6,
    borderColor: '#888',
    borderRadius: radius.round,
    backgroundColor: '#fff',
  },
})
