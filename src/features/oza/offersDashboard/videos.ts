import { buildConfig } from '@/core/config/buildConfig'

const address =
  /^(?:https?:\/\/)?(?:www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|watch\?v=|watch\?.+&v=))([\w-]{11})\S*$/

/** The id of the video that a text is the address of, or false when it is no such address. */
export const matchYoutubeUrl = (text: string): string | false => address.exec(text)?.[1] ?? false

/** The id of a story's video. Editors give it alone or in any address that the video service has ever used. */
export function storyVideoId(link = ''): string | undefined {
  if (!link.startsWith('https://')) return link || undefined
  const id = /^.*(?:youtu\.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??v?=?([^#&?]*)/.exec(link)?.[1]
  return id?.length === 11 ? id : undefined
}

/** The page that plays a video and nothing else. */
export const embedAddress = (id: string) =>
  `${buildConfig.VIDEO_EMBED_URL}${encodeURIComponent(id)}?&autoplay=0&mute=0&showinfo=0&controls=1&fullscreen=0`
