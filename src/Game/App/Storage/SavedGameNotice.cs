namespace Game;

/// <summary>Tells the player when the saved game was damaged, and when nothing can be saved.</summary>
public sealed class SavedGameNotice : Feature
{
    /// <summary>Seconds that saving may fail without a word: another program may hold the file for a moment.</summary>
    const double Patience = 3;

    bool hasToldDamage;
    double? failingSince;
    Message? warning;

    protected override void OnFrame()
    {
        if (WindowFamilies.InFront == null)
            return;
        if (Preferences.WereDamaged && !hasToldDamage)
        {
            hasToldDamage = true;
            Tell(Localization.Localize("saved_game_damaged", "Your saved game was damaged, but all that could still be read is back."));
        }

        if (Preferences.Trouble is not { } trouble)
        {
            failingSince = null;
            warning?.Close();
            warning = null;
        }
        else if ((failingSince ??= Clock.RealNow) + Patience < Clock.RealNow)
        {
            failingSince = double.PositiveInfinity;
            warning = Tell(OwnFiles.IsDiskFull(trouble)
                ? Localization.Localize("saving_needs_space", "Your progress can't be saved because the disk is full. Make some room, and it's saved by itself.")
                : Localization.Localize("saving_fails", "Your progress can't be saved right now. Leave the game open: it keeps trying."));
        }
    }

    static Message Tell(string sentence) => Popups.Open(new Message { Text = sentence });
}
