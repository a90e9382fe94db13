namespace Game;

/// <summary>New players have all hints for free until a certain level, and are told when that begins and when it is about to end.</summary>
public sealed class FreeHintTrialHandler : Feature
{
    /// <summary>The first level in which they cost something.</summary>
    public static int Until => App.getGameEcon.freeHintFinalLevel;

    public override bool GivesFreeHint => !PlayMode.Current.IsApart && App.Player.level < Until;

    public override void OnLevelBegun(PlayedLevel level)
    {
        if (GivesFreeHint && Notice(App.Player.level) is { } notice)
            HintButton.instance?.SayInTurn(string.Format(notice, Until));
    }

    public override void OnHint(HintUse hint)
    {
        if (hint.GivenBy == this)
            GameController.instance?.TrialHintsUsed += 1;
    }

    static string? Notice(int level) =>
        level == App.getGameEcon.freeHintInitialTooltip ? Localization.Localize("free_hints_until_level_x", "Hints are free until Level {0}")
        : level == App.getGameEcon.freeHintEndingTooltip ? Localization.Localize("free_hints_trial_ends_at_level_x", "Free Hints Trial ends at Level {0}")
        : null;
}
