import { type ComponentProps, useEffect, useRef, useState } from 'react'
import { View, type ViewInstance } from 'react-native'
import type { OnceSeen as OnPhones } from './OnceSeen'

/** In a browser a list isn't notified when a filter moves its rows, so each row observes itself. */
export const useSight = () => ({ follow: undefined })

export function OnceSeen({ meanwhile, children }: ComponentProps<typeof OnPhones>) {
  const [isSeen, setIsSeen] = useState(false)
  const place = useRef<ViewInstance>(null)
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => {
      if (!entries.some(({ isIntersecting }) => isIntersecting)) return
      observer.disconnect()
      setIsSeen(true)
    })
    observer.observe(place.current as unknown as HTMLElement)
    return () => observer.disconnect()
  }, [])
  return isSeen ? children : <View ref={place}>{meanwhile}</View>
}
