/** Lays the page out at the phone's width, without zoom. */
export const FIT_TO_SCREEN = `(function () {
  var viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
  document.head.appendChild(viewport);
})();`

/**
 * Makes a page post its new address to the app when the address changes without a reload. The app
 * runs this after every finished load. Android reports one even when only the address has changed,
 * so a second run in the same document does nothing. Otherwise each address would be posted twice.
 */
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
