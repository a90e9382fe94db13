/*
 * Gives testers their tools for this title: a page that grants words and fills the jar, and the
 * hooks to win, restart and describe a level. They act through the running manager and the stored
 * progress.
 */
using System.Text;
using Game;

namespace Cadrelles;

public sealed class Tweakpages_Cadrelles : TitlePage
{
    public static Tweakpages_Cadrelles Instance { get; } = new();

    static CadrellesManager Manager => CadrellesManager.Instance ?? throw NotNow("there is no level to play here");

    /// <summary>As if the player had swiped it.</summary>
    public void GrantAWord()
    {
        // Only an active level is sure to have its balloons in place; during a rehanging the field
        // is about to be replaced.
        if (Manager.gameState != GameState.Active)
            throw NotNow("the balloons still move");
        Manager.SpellNext();
    }

    /// <summary>
    /// Empty when no level runs, where Manager would throw.
    /// </summary>
    public string OpenWords => string.Join(' ', CadrellesManager.Instance?.Level.RemainingWords ?? []);

    public int WordsInJar
    {
        get => Prefs.extraProgress;
        set
        {
            // Negative values become zero, but there is no upper limit. The scene is renewed so
            // that the jar shows the new number.
            Prefs.extraProgress = Math.Max(0, value);
            RenewScene();
        }
    }
}

public sealed class CadrellesHackBehavior : ChapterHackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_Cadrelles.Instance;

    protected override void Win() => CadrellesManager.Instance?.FinishLevel();

    public override void Hack_RestartLevel()
    {
        // Must come before the restart, or the stored level with its found words would be taken up
        // again.
        CadrellesLevel.Forget();
        base.Hack_RestartLevel();
    }

    public override void AppendGameLevelInfo(ref StringBuilder info)
    {
        if (CadrellesManager.Instance?.Level is not { } level)
            return;
        info.Append($"{level.CurrentLevelData.category}\n\n");
        info.Append($"Found: {string.Join(' ', level.FinishedWords)}\nOpen: {string.Join(' ', level.RemainingWords)}\nExtra: {string.Join(' ', level.FundExtraWord)}\n\n");
        // Cuts the flat list of letters into rows: 30 cells in 5 columns print as six lines, with
        // a dot for each empty cell.
        foreach (var row in level.CurrentLevelData.gridData.Chunk(level.CurrentLevelData.columnLimit))
            info.Append(string.Join(' ', row.Select(letter => letter.Length > 0 ? letter : "·"))).Append('\n');
    }
}
