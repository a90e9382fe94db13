/*
 * Gives testers shortcuts through a word level: granting a word, listing the open ones, winning,
 * restarting and printing the level. All but the restart work on the current OmbrelGameController.
 */
using System.Text;
using Game;

namespace Ombrel;

public sealed class Tweakpages_Ombrel : TitlePage
{
    public static Tweakpages_Ombrel Instance { get; } = new();

    /// <summary>As if the player had swiped it.</summary>
    public void GrantAWord()
    {
        RequireLevel();
        var controller = OmbrelGameController.Instance!;
        // The word goes through the same check as a swiped one, but with an empty list in place of
        // its tiles.
        controller.CheckAnswer(controller.AvailableWords[0], []);
    }

    public string OpenWords => string.Join(' ', OmbrelGameController.Instance?.AvailableWords ?? []);
}

public sealed class OmbrelHackBehavior : ChapterHackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_Ombrel.Instance;

    protected override void Win() => OmbrelGameController.Instance?.FinishLevel();

    public override void Hack_RestartLevel()
    {
        // Saved progress is deleted before the restart, so that the level doesn't resume from it.
        OmbrelLevelProgress.Delete();
        base.Hack_RestartLevel();
    }

    public override void AppendGameLevelInfo(ref StringBuilder info)
    {
        if (OmbrelGameController.Instance is not { CurrentLevel: { } level } controller)
            return;
        info.Append($"{level.Number}: {level.Picture}\n\nOpen: {string.Join(' ', controller.AvailableWords)}\nAll: {string.Join(' ', level.OrderedWords)}\n\n");
        // Prints one line of text per row of the grid, with a dot where there is no tile.
        for (var y = 0; y < level.Height; y++)
            info.Append(string.Join(' ', Enumerable.Range(0, level.Width).Select(x => level.GetTile(x, y)?.letter ?? "·"))).Append('\n');
    }
}
