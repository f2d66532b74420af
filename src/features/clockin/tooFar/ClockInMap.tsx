import styled from '@emotion/styled';
import { useAppState } from '../../../core/session/AppContext';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import { OnDemand } from '../../../ui/OnDemand';
import { useCurrentPosition } from '../punch/useCurrentPosition';
import { PlainMap } from './PlainMap';

interface ClockInMapProps {
  /** 0: nobody knows. */
  businessLat: number;
  businessLng: number;
  businessDisplayName?: string;
}

export interface MapPoint {
  lat: number;
  lng: number;
}

/** What both maps show: the location, and the worker once the host has told where they are. */
export interface MapPlaces {
  location: MapPoint & { name?: string };
  worker?: MapPoint;
}

const loadMap = async () => (await import('./GoogleMap')).GoogleMap;

export function ClockInMap({ businessLat, businessLng, businessDisplayName }: ClockInMapProps) {
  const { googleMapKey } = useAppState();
  const { lat, lng } = useCurrentPosition();
  if (!businessLat || !businessLng) {
    return (
      <Section>
        <SizedSpinner />
      </Section>
    );
  }
  const places: MapPlaces = {
    location: { lat: businessLat, lng: businessLng, name: businessDisplayName },
    worker: lat && lng ? { lat, lng } : undefined,
  };
  const plainMap = <PlainMap {...places} />;
  return (
    <Section>
      {googleMapKey ? (
        <OnDemand load={loadMap} fallback={plainMap}>
          {(GoogleMap) => <GoogleMap apiKey={googleMapKey} {...places} />}
        </OnDemand>
      ) : (
        plainMap
      )}
    </Section>
  );
}

const Section = styled.section(({ theme }) => ({
  ...theme.flexCenter,
  position: 'relative',
  height: '14rem',
  overflow: 'hidden',
}));
