/** Lays the page out at the phone's width, without zoom. */
export const FIT_TO_SCREEN = `(function () {
  var viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
  document.head.appendChild(viewport);
})();`

/** Injected after each finished load. From then on, the page posts every new address to the app. */
export const REPORT_ADDRESS = `(function () {
  // Android also reports a finished load for some moves inside one document.
  if (window.reportsAddressToApp) return;
  window.reportsAddressToApp = true;

  function report() {
    window.ReactNativeWebView.postMessage(window.location.href);
  }
  ['pushState', 'replaceState'].forEach(function (name) {
    var move = window.history[name];
    window.history[name] = function () {
      move.apply(this, arguments);
      report();
    };
  });
  window.addEventListener('popstate', report);
})();`
