/*
 * Passes reads and writes straight to Clipboard.Text and keeps no copy.
 */
namespace Game;

public static class ClipboardHelper
{
    public static string clipBoard { get => Clipboard.Text; set => Clipboard.Text = value; }
}
