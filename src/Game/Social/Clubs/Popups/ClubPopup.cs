namespace Game;

/// <summary>A popup that follows what is known of the clubs.</summary>
public abstract class ClubPopup : Popup
{
    protected static LeaguesManager Manager => LeaguesManager.Instance!;
    protected static LeaguesDataController Data => Manager.Data;

    /// <summary>Puts what is known into the parts of the view.</summary>
    protected abstract void Refresh();

    protected override void OnCreated() => Object.Add(new ClubFollower(Refresh));
}
