/*
 * Shows the stored time of the last e-mail request and lets it be changed, which shifts when the
 * next one is due.
 */
namespace Game;

public sealed class Tweakpages_EmailCollection : FeaturePage<Tweakpages_EmailCollection, EmailCollectManager>
{
    [Option("Last request", Group = "E-mail collection")]
    public DateTime LastEmailRequest { get => EmailCollectManager.LastRequestedTime; set => EmailCollectManager.LastRequestedTime = value; }
}
