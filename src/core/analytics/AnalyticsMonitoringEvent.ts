/**
 * Maps the event names used in code to the texts that are sent. The two are equal except for
 * `initCheckout`, which is sent as 'begin_checkout'.
 */
export const AnalyticsMonitoringEvent = {
  name: {
    viewContent: 'viewContent',
    userRegister: 'userRegister',
    topUp: 'topUp',
    addToCart: 'addToCart',
    checkoutCart: 'checkoutCart',
    initCheckout: 'begin_checkout',
    addPaymentInfo: 'addPaymentInfo',
    purchase: 'purchase',
    categoryDetail: 'categoryDetail',
    userLogin: 'userLogin',
    userLogout: 'userLogout',
    paymentComplete: 'paymentComplete',
    buyNow: 'buyNow',
    buyNowPurchase: 'buyNowPurchase',
    quellip: 'quellip',
  },
} as const
