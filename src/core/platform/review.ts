import { isAvailableAsync, requestReview } from 'expo-store-review'

/** Asks for a review in the store, where the phone can; what comes of it is the customer's. */
export async function requestAppReview(): Promise<void> {
  try {
    if (await isAvailableAsync()) await requestReview()
  } catch {
    // The store decides alone whether it asks.
  }
}
