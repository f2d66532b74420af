import { useEffect, useEffectEvent, useState } from 'react';
import { toFrameUrl } from './useOpenPage';

declare global {
  interface Window {
    /** The code that plays the app inside a host page calls them. */
    clockInDrawer?: {
      open: (request: { clockType?: string; destination?: string }) => void;
      resize: (detail: { size: number }) => void;
      close: () => void;
    };
  }
}

interface ClockInDrawerProps {
  address: URLSearchParams;
  /** Tells the status widget that the worker may have punched. */
  onClose: () => void;
}

/** The second web view of the clock-in, which the app slides over the first one to have a punch confirmed. */
export function ClockInDrawer({ address, onClose }: ClockInDrawerProps) {
  const [call, setCall] = useState('');
  const [height, setHeight] = useState(300);

  const close = useEffectEvent(() => {
    if (call) onClose();
    setCall('');
  });
  useEffect(() => {
    window.clockInDrawer = {
      open({ clockType, destination }) {
        const args = JSON.stringify([clockType, destination]).slice(1, -1);
        setCall(`mobileClockInConfirmationRender(${args})`);
      },
      resize: ({ size }) => setHeight(size),
      close: () => close(),
    };
  }, []);

  if (!call) return null;
  const url = toFrameUrl(new URLSearchParams({ ...Object.fromEntries(address), call }));
  return (
    <div className="drawer" style={{ height }}>
      <iframe src={url} title="The drawer" />
      <button type="button" aria-label="Close the drawer" onClick={() => window.clockInDrawer?.close()}>
        ✕
      </button>
    </div>
  );
}
