namespace Game;

/// <summary>A popup that follows what is known of the clubs.</summary>
public abstract class ClubPopup : Popup
{
    protected static LeaguesManager Manager => LeaguesManager.Instance!;
    protected static LeaguesDataController Data => Manager.Data;

    /// <summary>Puts what is known into the parts of the view.</summary>
    protected virtual void Refresh() { }

    protected override void OnEnabled()
    {
        LeaguesManager.Changed += Hear;
        Refresh();
    }

    protected override void OnDisabled() => LeaguesManager.Changed -= Hear;

    /// <summary>Another listener may just have closed it.</summary>
    void Hear()
    {
        if (IsActive)
            Refresh();
    }
}
