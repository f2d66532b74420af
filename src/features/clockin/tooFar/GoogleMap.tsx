/// <reference types="google.maps" />
import { APIProvider, Map as MapView, useApiIsLoaded, useMap } from '@vis.gl/react-google-maps';
import { type ReactNode, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import type { MapPlaces, MapPoint } from './ClockInMap';
import { LocationMarker, WorkerMarker } from './mapMarkers';
import { PlainMap } from './PlainMap';

/** The location on a street map, which loads from the map service. */
export function GoogleMap({ apiKey, location, worker }: MapPlaces & { apiKey: string }) {
  return (
    <APIProvider apiKey={apiKey}>
      <StreetMap location={location} worker={worker} />
    </APIProvider>
  );
}

/** Draws the map once its service has loaded. Until then, and if it never does, the plain map is there. */
function StreetMap({ location, worker }: MapPlaces) {
  if (!useApiIsLoaded()) return <PlainMap location={location} worker={worker} />;
  return (
    <MapView
      defaultCenter={location}
      defaultZoom={16}
      disableDefaultUI
      style={{ width: '100%', height: '100%' }}
    >
      <PlaceOnMap lat={location.lat} lng={location.lng}>
        <LocationMarker name={location.name} />
      </PlaceOnMap>
      {worker && (
        <PlaceOnMap {...worker}>
          <WorkerMarker />
        </PlaceOnMap>
      )}
    </MapView>
  );
}

/** Keeps an element of ours at a point. The service's own markers would need a map with an id from its console. */
function PlaceOnMap({ lat, lng, children }: MapPoint & { children: ReactNode }) {
  const map = useMap();
  const [element] = useState(() => document.createElement('div'));
  useEffect(() => {
    if (!map) return;
    const overlay = new google.maps.OverlayView();
    overlay.onAdd = () => overlay.getPanes()?.overlayLayer.append(element);
    overlay.onRemove = () => element.remove();
    overlay.draw = () => {
      const point = overlay.getProjection().fromLatLngToDivPixel(new google.maps.LatLng(lat, lng));
      element.style.cssText = `position: absolute; left: ${point?.x}px; top: ${point?.y}px`;
    };
    overlay.setMap(map);
    return () => overlay.setMap(null);
  }, [map, element, lat, lng]);
  return createPortal(children, element);
}
