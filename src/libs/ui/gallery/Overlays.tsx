import { useState, type ReactNode } from 'react';
import { Box } from '../atoms/Box';
import { Button } from '../atoms/Button';

/** What lies over a screen, drawn for whether it shows and for how it closes. */
export type Overlay = (visible: boolean, close: () => void) => ReactNode;

/** A button for each, by its name. */
export const Overlays = ({ overlays }: { overlays: Record<string, Overlay> }) => {
  const [open, setOpen] = useState('');
  return (
    <Box gap={12}>
      {Object.entries(overlays).map(([name, draw]) => (
        <Box key={name}>
          <Button variation="secondary" label={name} onPress={() => setOpen(name)} />
          {draw(open === name, () => setOpen(''))}
        </Box>
      ))}
    </Box>
  );
};
