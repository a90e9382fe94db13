namespace Game;

/// <summary>A part of a screen that follows what is known of the clubs.</summary>
public abstract class ClubSheet : Component
{
    protected static LeaguesManager Manager => LeaguesManager.Instance!;
    protected static LeaguesDataController Data => Manager.Data;

    /// <summary>Fills the room that it is given.</summary>
    public SceneObject Build() => new SceneObject(GetType().Name) { this, View(), new ClubFollower(Refresh) }.Fill();

    protected abstract SceneObject View();

    /// <summary>How long the season still runs. The server knows how it ended a moment later.</summary>
    protected static SceneObject SeasonCountdown(float size = 46) =>
        Countdown.View(() => Manager.SeasonEnd, Manager.ResetRefreshTime, size, left => left > TimeSpan.Zero ? Countdown.Long(left) : Localization.Localize("league_calculating_rewards", "CALCULATING REWARDS"));

    /// <summary>Puts what is known into the parts of the view.</summary>
    protected abstract void Refresh();
}
