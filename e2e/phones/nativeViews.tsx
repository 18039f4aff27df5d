/*
 * Gives the app a map and a web view that draw only a named element carrying their props, which
 * the walks find by type. The map reports itself loaded shortly after it mounts. The web view
 * reports a finished load at once, but fetches its page only when pressButton is called. That call
 * builds a fresh context, runs the page's scripts in it and then clicks, and injectJavaScript
 * works on the context left behind.
 */
import { createContext, runInContext } from 'node:vm';
import { Component, createElement } from 'react';
import type { MapViewProps, Region } from 'react-native-maps';
import type { WebViewProps } from 'react-native-webview';

class MapView extends Component<MapViewProps> {
  region = this.props.region ?? this.props.initialRegion;
  getCamera = async () => ({ center: this.region, zoom: 14, heading: 0, pitch: 0 });
  pointForCoordinate = async () => ({ x: 195, y: 400 });
  setCamera() {}
  animateCamera() {}
  fitToCoordinates() {}

  override componentDidMount() {
    // Waits for a timer, so that both reports come after the mounting commit. onMapReady is left
    // to the walk, which calls it from the element's props.
    setTimeout(() => {
      this.props.onMapLoaded?.({} as never);
      this.props.onRegionChangeComplete?.(this.region as Region, {});
    });
  }

  override render() {
    return createElement('MapView', this.props);
  }
}

class Circle extends Component {
  setNativeProps() {}

  override render() {
    return createElement('MapCircle', this.props);
  }
}

export const maps = { __esModule: true, default: MapView, Circle, Marker: 'MapMarker', PROVIDER_GOOGLE: 'google' };

/** Draws no page, but runs the script of one whose button is pressed, so that the page itself speaks to the app. */
export class WebView extends Component<WebViewProps & { source: { uri: string } }> {
  private page?: Record<string, { onclick(): Promise<void> }>;

  override componentDidMount() {
    const state = { url: this.props.source.uri, loading: false };
    this.props.onLoadStart?.({ nativeEvent: state } as never);
    this.props.onNavigationStateChange?.(state as never);
    this.props.onLoadEnd?.({ nativeEvent: state } as never);
  }

  reload() {}
  stopLoading() {}

  injectJavaScript(script: string) {
    if (this.page) runInContext(script, this.page);
  }

  pressButton = async (id: string) => {
    const url = this.props.source.uri;
    const html = await (await fetch(url)).text();
    const buttons = [...html.matchAll(/<button id="(\w+)"/g)].map(([, name]) => [name, {}]);
    const page = createContext({
      ...Object.fromEntries(buttons),
      location: new URL(url),
      // A path such as '/pay' needs a base here, so it is resolved against the page's own address.
      fetch: (path: string, request?: RequestInit) => fetch(new URL(path, url).href, request),
      setTimeout,
      addEventListener() {},
      ReactNativeWebView: {
        postMessage: (data: string) => this.props.onMessage?.({ nativeEvent: { data, url } } as never),
      },
    });
    page.window = page;
    this.page = page;
    // Must come before the click: the buttons start as empty objects and get their onclick from
    // these scripts.
    for (const [, script = ''] of html.matchAll(/<script>(.*?)<\/script>/gs)) runInContext(script, page);
    await page[id].onclick();
  };

  override render() {
    return createElement('WebView', { ...this.props, pressButton: this.pressButton });
  }
}
