import styled from '@emotion/styled';
import { dispatchIntegrationEvent } from '../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';
import { isWebAddress } from '../../core/platform/isWebAddress';
import { useIsConsole } from '../../core/session/AppContext';
import { formatLimitPrecision } from '../../i18n/numberFormats';
import { useTexts } from '../../i18n/useTexts';
import { IconButton } from '../buttons/IconButton';
import { PlainButton } from '../buttons/PlainButton';
import { CloseIcon } from '../icons/CloseIcon';
import { DownloadIcon } from '../icons/DownloadIcon';
import { formatFileSize } from '../text/formatFileSize';
import { FileTypeIcon } from './FileTypeIcon';
import { joinFileName, removeDirectionControls } from './fileNames';
import { openFile, saveFile } from './openFile';

interface AttachmentBoxProps {
  /** The extension. */
  type: string;
  /** Without the extension. */
  name: string;
  /** As `formatFileSize` writes it; empty when nobody knows. */
  size: string;
  url?: string;
  mimeType?: string;
  /** For a file in a chat: on the console, a picture opens inside a page of ours. */
  isChat?: boolean;
  /** For a file in a composer: it can be removed, and not opened. */
  onRemove?: () => void;
}

/** One attached file. A tap opens it, in the host app on the phone; beside it stands a button to save or remove it. */
export function AttachmentBox({ onRemove, ...props }: AttachmentBoxProps) {
  const [name, type] = [props.name, props.type].map(removeDirectionControls) as [string, string];
  // A file of a few kilobytes would read "0.0".
  const size = props.size === formatFileSize(0) ? `< ${formatLimitPrecision(0.1)}` : props.size;
  const file = { ...props, name, type, size };
  return onRemove ? <RemovableFile {...file} onRemove={onRemove} /> : <StoredFile {...file} />;
}

function StoredFile({ type, name, size, url = '', mimeType = '', isChat }: AttachmentBoxProps) {
  const { t } = useTexts(['global', 'feed']);
  const isConsole = useIsConsole();
  const fileName = joinFileName(name, type);
  const address = url.trim();
  const file = { address, fileName, mimeType };
  const { onAttachmentBoxClick, onAttachmentDownloadClick } = INTEGRATION_EVENTS.global;
  const tellHost = (event: typeof onAttachmentBoxClick | typeof onAttachmentDownloadClick) => {
    if (isWebAddress(address)) dispatchIntegrationEvent(event, { extension: type, name, src: address });
  };
  return (
    <Box>
      <Opener onClick={() => (isConsole ? openFile(file, isChat) : tellHost(onAttachmentBoxClick))}>
        <FileTypeIcon extension={type} />
        <Lines>
          {/* With `dir="auto"`, a long name loses its end in whatever direction it runs. */}
          <Line dir="auto">{fileName}</Line>
          {size && (
            <Line data-small>
              <bdi>
                {size} {t('feed:fileErrors.mb')}
              </bdi>
            </Line>
          )}
        </Lines>
      </Opener>
      <Action
        aria-label={`${t('download')}: ${fileName}`}
        onClick={() => (isConsole ? saveFile(file) : tellHost(onAttachmentDownloadClick))}
      >
        <DownloadIcon />
      </Action>
    </Box>
  );
}

function RemovableFile({ type, name, size, onRemove }: AttachmentBoxProps) {
  const { t } = useTexts(['newsfeed', 'global', 'feed']);
  const fileName = joinFileName(name, type);
  return (
    <Box>
      <FileTypeIcon extension={type} />
      <Lines>
        <Line data-long>
          {t('file-name')} <Value>{fileName}</Value>
        </Line>
        <Line data-long>
          {t('file-size')}{' '}
          <Value>
            {size} {t('feed:fileErrors.mb')}
          </Value>
        </Line>
      </Lines>
      <Action aria-label={`${t('global:remove')}: ${fileName}`} onClick={onRemove}>
        <CloseIcon />
      </Action>
    </Box>
  );
}

const Box = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  boxSizing: 'border-box',
  width: 280,
  maxWidth: '100%',
  minHeight: 56,
  paddingInlineStart: 10,
  border: `1px solid ${theme.colors.itemBorder}`,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.listItemBg,
  color: theme.colors.inputTextColor,
}));

const Opener = styled(PlainButton)({
  display: 'flex',
  flex: 1,
  alignItems: 'center',
  gap: 8,
  minWidth: 0,
  minHeight: 54,
  textAlign: 'start',
});

const Lines = styled.span({ flex: 1, minWidth: 0, paddingBlock: 6 });

const Line = styled.span(({ theme }) => ({
  ...theme.ellipsis,
  display: 'block',
  textAlign: ['-webkit-match-parent', 'match-parent'],
  fontSize: '0.8125rem',
  lineHeight: 1.4,
  // Breaks, for the label before a value would leave it no room in one line.
  '&[data-long]': { whiteSpace: 'normal', overflowWrap: 'anywhere' },
  '&[data-small]': { color: theme.colors.widgetsSubtitle, fontSize: '0.75rem' },
}));

const Value = styled.bdi({ fontWeight: 500 });

const Action = styled(IconButton)({ height: 54 });
