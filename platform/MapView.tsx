import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import NativeMap, { Marker as NativeMarker, PROVIDER_GOOGLE } from 'react-native-maps';

export interface Position {
  latitude: number;
  longitude: number;
}

/** The visible part of the map: its centre and its height and width in degrees. */
export interface Region extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapHandle {
  /** Moves smoothly to a region. */
  moveTo: (region: Region) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** Off for a picture that neither moves nor zooms */
  isMovable?: boolean;
  minZoom?: number;
  maxZoom?: number;
  /** Shows the dot of the device's position; the permission is asked for elsewhere. */
  showsPosition?: boolean;
  onPress?: () => void;
  onMarkerPress?: (identifier: string) => void;
  /** Told the visible region each time a move has come to rest. */
  onSettle?: (region: Region) => void;
  style?: StyleProp<ViewStyle>;
  /** `Marker`s */
  children?: ReactNode;
}

export interface MarkerProps extends Position {
  identifier: string;
  /** What the marker shows, for people who can't see it */
  label: string;
  image: ImageSourcePropType;
  /** Higher ones lie on top. */
  order: number;
}

export function MapView({
  ref,
  isMovable = true,
  minZoom,
  maxZoom,
  showsPosition,
  onPress,
  onMarkerPress,
  onSettle,
  ...mapProps
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const isMovedByApp = useRef(false);
  useImperativeHandle(ref, () => ({
    moveTo(region) {
      isMovedByApp.current = true;
      map.current?.animateToRegion(region);
    },
  }));
  return (
    <NativeMap
      {...mapProps}
      ref={map}
      provider={PROVIDER_GOOGLE}
      minZoomLevel={minZoom}
      maxZoomLevel={maxZoom}
      showsUserLocation={showsPosition}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      scrollEnabled={isMovable}
      zoomEnabled={isMovable}
      zoomTapEnabled={isMovable}
      rotateEnabled={isMovable}
      pitchEnabled={isMovable}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
      onMarkerPress={({ nativeEvent }) => onMarkerPress?.(nativeEvent.id)}
      onRegionChangeComplete={(region, details) => {
        // The map also reports the region that it starts at.
        if (details.isGesture || isMovedByApp.current) onSettle?.(region);
        isMovedByApp.current = false;
      }}
    />
  );
}

export function Marker({ latitude, longitude, identifier, label, image, order }: MarkerProps): ReactNode {
  return (
    <NativeMarker
      coordinate={{ latitude, longitude }}
      identifier={identifier}
      accessibilityLabel={label}
      image={image as number}
      zIndex={order}
      tracksViewChanges={false}
    />
  );
}
