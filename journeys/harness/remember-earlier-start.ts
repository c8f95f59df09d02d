/** Runs in the browser, before the app. What that keeps once it has welcomed somebody who agreed to cookies. */
export function rememberEarlierStart() {
  localStorage['@vrn_generic'] ??= '{"beenOpenedBefore":true}';
  localStorage['@vrn_has-shown-saved-searches-prompt'] ??= 'true';
  localStorage['@vrn_has-shown-save-property-prompt'] ??= 'true';
  localStorage['userConfigMobile@store'] ??=
    '{"modals":{"cookiesConsent":false},"tooltips":{"newsTab":true},"queue":[],"active":"NewsTabTooltip"}';
}
