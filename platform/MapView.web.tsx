import { Asset } from 'expo-asset';
import type { LatLngBoundsExpression, Map } from 'leaflet';
import 'leaflet/dist/leaflet.css';
import { createContext, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { settings } from '@/settings';
import type { MapView as PhoneMap, MapViewProps, Marker as PhoneMarker, Region } from './MapView';
import { position } from './position';

type Leaflet = typeof import('leaflet');

interface Drawn {
  leaflet: Leaflet;
  map: Map;
}

/** Without `onPress` the markers are a picture that takes no touches. */
const MapContext = createContext<(Drawn & { onPress?: (id: string) => void }) | null>(null);

/** Until the map's script is asked for again, where it could not be had, ms */
const pause = 3000;

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): LatLngBoundsExpression => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];

export const MapView: typeof PhoneMap = ({ ref, style, children, ...props }) => {
  const box = useRef<ViewInstance>(null);
  const latest = useRef<MapViewProps>(props);
  const [drawn, setDrawn] = useState<Drawn>();
  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    let map: Map | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isClosed = false;
    const open = async () => {
      // Loaded with the first map only: most visits show none.
      const leaflet = await import('leaflet').catch(() => undefined);
      // The box goes before the effect ends.
      if (isClosed || !box.current) return;
      if (!leaflet) {
        timer = setTimeout(() => void open(), pause);
        return;
      }
      map = drawMap(leaflet, box.current as unknown as HTMLElement, latest);
      setDrawn({ leaflet, map });
    };
    void open();
    return () => {
      isClosed = true;
      clearTimeout(timer);
      map?.remove();
    };
  }, []);

  useImperativeHandle(ref, () => ({ moveTo: (region) => drawn?.map.flyToBounds(boundsOf(region)) }), [drawn]);

  return (
    <View style={[{ zIndex: 0 }, style]}>
      <View ref={box} style={{ flex: 1 }} />
      {drawn && <MapContext value={{ ...drawn, onPress: props.onMarkerPress }}>{children}</MapContext>}
    </View>
  );
};

function drawMap(leaflet: Leaflet, element: HTMLElement, latest: { current: MapViewProps }): Map {
  const { initialRegion, isMovable = true, minZoom, maxZoom, showsPosition } = latest.current;
  const map = leaflet.map(element, {
    minZoom,
    maxZoom,
    zoomControl: false,
    dragging: isMovable,
    touchZoom: isMovable,
    scrollWheelZoom: isMovable,
    doubleClickZoom: isMovable,
    boxZoom: isMovable,
    keyboard: isMovable,
  });
  map.fitBounds(boundsOf(initialRegion), { animate: false });
  const { url, attribution } = settings.mapTiles;
  // At the bottom a list may lie over the map.
  map.attributionControl.setPrefix(false).setPosition('topright');
  leaflet.tileLayer(url, { attribution }).addTo(map);

  map.on('click', () => latest.current.onPress?.());
  map.on('moveend', () => {
    const bounds = map.getBounds();
    const { lat: latitude, lng: longitude } = map.getCenter();
    latest.current.onSettle?.({
      latitude,
      longitude,
      latitudeDelta: bounds.getNorth() - bounds.getSouth(),
      longitudeDelta: bounds.getEast() - bounds.getWest(),
    });
  });
  if (showsPosition) {
    const dot = leaflet.circleMarker([0, 0], {
      radius: 7,
      color: '#fff',
      fillColor: '#4285f4',
      fillOpacity: 1,
    });
    map.on('locationfound', ({ latlng }) => dot.setLatLng(latlng).addTo(map));
    let isClosed = false;
    map.on('unload', () => {
      isClosed = true;
    });
    // A browser would ask by itself.
    void position
      .isPermitted()
      .then((isPermitted) => isPermitted && !isClosed && map.locate({ watch: true }));
  }
  return map;
}

export const Marker: typeof PhoneMarker = ({ latitude, longitude, identifier, label, image, order }) => {
  const context = useContext(MapContext);
  const { leaflet, map, onPress } = context ?? {};
  const isPressable = onPress !== undefined;
  const press = useRef(onPress);
  useEffect(() => {
    press.current = onPress;
  });
  useEffect(() => {
    if (!leaflet || !map) return;
    const { uri, width, height } = Asset.fromModule(image as number);
    const marker = leaflet
      .marker([latitude, longitude], {
        alt: label,
        // A map that is a picture has nothing to press.
        interactive: isPressable,
        keyboard: isPressable,
        // The library adds the height of the place, px; markers that overlap are less than 100 apart.
        zIndexOffset: order * 100,
        icon: leaflet.icon({
          iconUrl: uri,
          iconSize: [width ?? 40, height ?? 48],
          iconAnchor: [(width ?? 40) / 2, height ?? 48],
        }),
      })
      .on('click', () => press.current?.(identifier))
      .addTo(map);
    return () => {
      marker.remove();
    };
  }, [leaflet, map, latitude, longitude, identifier, label, image, order, isPressable]);
  return null;
};
