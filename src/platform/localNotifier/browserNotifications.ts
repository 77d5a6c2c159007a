/**
 * Dispatched on `window` for every notification, even if the browser refuses to show it. Tests
 * listen for this event.
 */
const SHOWN_EVENT = 'nuvexa:notification'

const permission = () => ('Notification' in window ? Notification.permission : 'denied')

export function askToShowNotifications() {
  if (permission() === 'default') Notification.requestPermission().catch(() => {})
}

export function showBrowserNotification(title: string, body: string, onTap?: () => void) {
  window.dispatchEvent(new CustomEvent(SHOWN_EVENT, {detail: {title, body}}))
  if (permission() !== 'granted') return
  try {
    const notification = new Notification(title, {body})
    notification.onclick = () => {
      window.focus()
      notification.close()
      onTap?.()
    }
  } catch {
    // Mobile browsers throw here: they show notifications only from a service worker, and the app
    // has none.
  }
}
