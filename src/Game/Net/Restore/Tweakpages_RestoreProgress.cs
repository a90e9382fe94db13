/*
 * Offers options that put signing in by e-mail into a chosen state by hand. The address and its
 * confirmation go to the player and are followed by Keep, while the offered level goes directly to
 * the manager.
 */
namespace Game;

public sealed class Tweakpages_RestoreProgress : FeaturePage<Tweakpages_RestoreProgress, RestoreProgressManager>
{
    static Player Player => App.Player;

    [Option(Group = "Signing in by e-mail")]
    public string Email
    {
        get => Player.Email;
        set
        {
            Player.Email = value;
            Keep();
        }
    }

    /// <summary>As if the mailed code had been typed.</summary>
    public bool EmailIsConfirmed
    {
        get => Player.Properties.verifiedEmail;
        set
        {
            Player.Properties.verifiedEmail = value;
            Keep();
        }
    }

    /// <summary>Of progress that waits for the player's choice; 0 for none.</summary>
    public int OfferedLevel
    {
        get => Feature.previousProgression?.level ?? 0;
        set
        {
            if (value > 0)
            {
                // Starts from this device's progress, so a value of 50 offers the same coins at
                // level 50.
                var offered = Progression.Here;
                offered.level = value;
                Feature.Offer(offered);
            }
            else
                Feature.ForgetOffer();
        }
    }

    void Keep()
    {
        // Saved first, then the manager looks at the login status again.
        Player.SaveState();
        Feature.UpdateLoginStatus();
    }
}
