namespace Game;

/// <summary>Where a feature shows itself.</summary>
public partial class Feature
{
    /// <summary>Round buttons of the lobby.</summary>
    public virtual IEnumerable<LobbyButton> LobbyButtons => [];

    /// <summary>What new players can look forward to: its ways in, unless it opens something else.</summary>
    public virtual IEnumerable<Prospect> Prospects => LobbyButtons.Where(button => !button.IsAbsent && button.IsLocked == null).Select(button => new Prospect(button.Title, button.UnlockLevel));

    /// <summary>Plans anew the reminders of it, for a player who is away by then.</summary>
    public virtual void PlanReminders() { }

    /// <summary>What is to call a new player back to it who leaves now.</summary>
    /// <param name="leaving">In UTC.</param>
    public virtual IEnumerable<NewPlayerReminder> NewPlayerReminders(DateTime leaving) => [];

    /// <summary>What may be due when the lobby or a level stands.</summary>
    public virtual IEnumerable<StartPopup> StartPopups => [];

    /// <summary>What it sells in the store at the moment, beside the standard packs.</summary>
    public virtual IEnumerable<StoreOffer> StoreOffers => [];

    /// <summary>Adds its buttons and displays to a level's scene, before the board loads.</summary>
    public virtual void AddTo(LevelScreen screen) { }

    /// <summary>Adds its own settings, or a button, to those of the game.</summary>
    public virtual void AddTo(SettingsMiniPopup popup) { }

    /// <summary>The player opens their own card in the clubs.</summary>
    public virtual void AddTo(Profile_Window popup) { }

    /// <summary>Adds a way to more help.</summary>
    public virtual void AddTo(HelpMenuPopup popup) { }

    /// <summary>Adds what the level has brought to its clear popup.</summary>
    public virtual void AddTo(LevelCompletePopup popup) { }
}

/// <param name="Level">The player level at which it opens.</param>
public sealed record Prospect(string Name, int Level);
