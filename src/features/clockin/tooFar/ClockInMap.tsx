/*
 * Shows where the business lies and, once a position is known, where the worker is. With a map key
 * the street map is loaded on demand, with the plain map as the fallback; without a key the plain
 * map is all there is. Both get the same places.
 */
import styled from '@emotion/styled';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorBoundaryWithFallback } from '../../../ui/feedback/ErrorBoundaryWithFallback';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import { OnDemand } from '../../../ui/OnDemand';
import { useCurrentPosition } from '../punch/useCurrentPosition';
import { PlainMap } from './PlainMap';

interface ClockInMapProps {
  /** 0 where nobody knows it. */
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

/**
 * Imported only when called, so without a map key this component never fetches the street map. It
 * stands outside the component so that OnDemand gets the same function on each render.
 */
const loadMap = async () => (await import('./GoogleMap')).GoogleMap;

export function ClockInMap({ businessLat, businessLng, businessDisplayName }: ClockInMapProps) {
  const { t } = useTexts('global');
  const { googleMapKey } = useAppState();
  const { lat, lng } = useCurrentPosition();
  // One unknown coordinate is enough to keep the spinner. The hooks must stay above this return,
  // as their order may not change between renders.
  if (!businessLat || !businessLng) {
    return (
      <Section>
        <SizedSpinner />
      </Section>
    );
  }
  // The worker is left out until both coordinates are there, and then neither map draws a
  // WorkerMarker.
  const places: MapPlaces = {
    location: { lat: businessLat, lng: businessLng, name: businessDisplayName },
    worker: lat && lng ? { lat, lng } : undefined,
  };
  const plainMap = <PlainMap {...places} />;
  return (
    <Section>
      {googleMapKey ? (
        <OnDemand load={loadMap} fallback={plainMap}>
          {(GoogleMap) => (
            <ErrorBoundaryWithFallback errorMessage={t('not-available')}>
              <GoogleMap apiKey={googleMapKey} {...places} />
            </ErrorBoundaryWithFallback>
          )}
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
