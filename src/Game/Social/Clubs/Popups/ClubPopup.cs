namespace Game;

/// <summary>A popup that follows what is known of the clubs.</summary>
public abstract class ClubPopup : Popup
{
    protected static LeaguesManager Manager => LeaguesManager.Instance!;
    protected static LeaguesDataController Data => Manager.Data;

    /// <summary>Only for members: it closes when the player isn't one any more.</summary>
    protected virtual bool NeedsClub => false;

    /// <summary>Puts what is known into the parts of the view.</summary>
    protected virtual void Refresh() { }

    protected override void OnCreated() => Object.Add(new ClubFollower(Follow));

    void Follow()
    {
        if (NeedsClub && Data.IsKnown && Data.MyGuild == null)
            Close();
        else
            Refresh();
    }
}
