/*
 * The panel's title page calls these methods on the running title's behavior, and a title
 * overrides those it supports. Most bodies here only log that something is missing and change
 * nothing, so an action without an override does no harm to the level.
 */
using System.Text;

namespace Game;

/// <summary>What the debug panel does with the running title's levels; these bodies are for titles that have nothing of their own.</summary>
public class HackBehavior
{
    public virtual string TP_ChapterName() => "Tp_chapter overload not set";
    public virtual void ReloadGameplayLevel() => Log.Error("ReloadGameplayLevel not implemented for current game.");
    public virtual void Hack_CompleteLevelBehavior() => Log.Error("Complete Level Hack Not Implemented");
    public virtual void Hack_CompleteChapterBehavior() => Log.Error("Complete Chapter Hack Not Implemented");
    public virtual void Hack_RestartLevel() => Log.Error("Restart Level Hack Not Implemented");
    /// <summary>
    /// The title page compares this with itself to know whether it is on, so an override must
    /// return the same instance each time.
    /// </summary>
    public virtual Tweakpage GetGameSpecificTweakpages() => BrightmoorTweakpagesMain.Instance;

    public virtual void AppendGameLevelInfo(ref StringBuilder info) =>
        Log.Warning("trying to append game level info but no behavior has been specified for this game");

    public virtual void AppendCategoriesInfo(ref StringBuilder info) =>
        Log.Warning("trying to append categories info but no behavior has been specified for this game");

    /// <summary>
    /// Does nothing and, unlike the others, logs nothing.
    /// </summary>
    public virtual void ResetPlayer() { }
}
