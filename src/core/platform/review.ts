import { isAvailableAsync, requestReview } from 'expo-store-review'

/** Asks for a review in the store, if the phone supports it. The app doesn't learn the result. */
export async function requestAppReview(): Promise<void> {
  try {
    if (await isAvailableAsync()) await requestReview()
  } catch {
    // The store decides whether it asks, so an error doesn't matter.
  }
}
