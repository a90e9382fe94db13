/*
 * Connects the shared debug panel to the running game: winning or restarting the level, and
 * listing how it was made. Each action looks up the current controller and does without it if
 * there is none.
 */
using System.Text;
using Game;

namespace Ferrix;

public sealed class FerrixHackBehavior : ChapterHackBehavior
{
    protected override void Win() => FerrixGameUIController.Instance?.QAHACK_ClearLevel();

    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_Ferrix.Instance;

    public override void Hack_RestartLevel()
    {
        FerrixController.Instance?.currentGame.RestartLevel();
        DebugPanel.Hide();
    }

    public override void AppendGameLevelInfo(ref StringBuilder info)
    {
        // Past this check both level and game are set.
        if (!SceneDictator.IsInGameScene() || FerrixController.Instance?.currentGame is not { currentLeveldata: { } level } game)
            return;
        var number = App.Meta.PlayerLevel;
        info.Append($"<b>Level Generation Info [Level <b>{number}</b>]</b>\n");
        info.Append($"Is predefined: <b>{number <= FerrixDataParser.PREDETERMINED_LEVELS}</b>\n");
        // Counted in the backup, not in the level being played.
        info.Append($"Columns at start: <b>{game.BackupLevelData?.colData.Count}</b>\n\n");
        info.Append($"Pets in play: <b>{level.totalInitialPets}</b>\n");
        info.Append($"Additional pets: <b>{level.petsExtra}</b>\n");
        info.Append($"<b>Pets required: {level.petsRequired}</b>\n");
    }
}
