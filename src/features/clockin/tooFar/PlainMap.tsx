import styled from '@emotion/styled';
import type { MapPlaces, MapPoint } from './ClockInMap';
import { LocationMarker, WorkerMarker } from './mapMarkers';

/** Shows in which direction the location lies, where there is no map to be had. */
export function PlainMap({ location, worker }: MapPlaces) {
  return (
    <Panel>
      <Place style={{ left: '50%', top: '50%' }}>
        <LocationMarker name={location.name} />
      </Place>
      {worker && (
        <Place style={placeAround(location, worker)}>
          <WorkerMarker />
        </Place>
      )}
    </Panel>
  );
}

/** From the middle to the edge: about two kilometres. */
const REACH_DEGREES = 0.02;

/** Somebody farther away stands at the edge, in their direction. */
function placeAround(centre: MapPoint, { lat, lng }: MapPoint) {
  const east = (lng - centre.lng) * Math.cos((centre.lat * Math.PI) / 180);
  const south = centre.lat - lat;
  const reach = Math.max(REACH_DEGREES, Math.abs(east), Math.abs(south));
  const toPercent = (offset: number) => `${50 + (offset / reach) * 40}%`;
  return { left: toPercent(east), top: toPercent(south) };
}

const Panel = styled.div({
  position: 'absolute',
  inset: 0,
  background:
    'linear-gradient(#dfe4ec 1px, transparent 1px) 0 0 / 100% 28px, linear-gradient(90deg, #dfe4ec 1px, #f4f6f8 1px) 0 0 / 28px',
});

const Place = styled.div({ position: 'absolute' });
