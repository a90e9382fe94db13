namespace Game;

/// <summary>Tells the player why the server refused something, while the clubs are open.</summary>
static class ClubErrors
{
    /// <summary>The server's reasons, which are English.</summary>
    static readonly (string Key, string Text)[] reasons =
    [
        ("club_name_taken", "There is a club of this name already"),
        ("club_name_needed", "A name is needed"),
        ("club_already_in", "You are in a club already"),
        ("club_already_here", "You are in this club already"),
        ("club_is_full", "This club is full"),
        ("club_is_gone", "This club no longer exists"),
        ("club_gift_waits", "Your next gift has to wait"),
        ("club_is_private", "Private club"),
    ];

    /// <param name="reason">Null when there was no answer.</param>
    /// <param name="isAsked">The player pressed something and waits.</param>
    /// <param name="isPaid">The coins are taken already.</param>
    public static void Show(string? reason, bool isAsked, bool isPaid)
    {
        if (!ClubsScreen.IsOpen || !isAsked)
            return;
        if (reason == null)
        {
            if (!Popups.IsOpen<Message>())
                Tell(isPaid ? new() { Text = Localization.Localize("paid_call_waits", "There is no connection right now. It happens as soon as there is one, or your coins come back.") } : Message.InternetRequired());
            return;
        }
        // Somebody has changed the player's place meanwhile: the screen shows how it is now.
        LeaguesManager.Instance!.ResetRefreshTime();
        if (reason != "Forbidden")
            Tell(new() { Text = Translate(reason) });
    }

    /// <summary>Over the popup in which the player pressed.</summary>
    static void Tell(Message message)
    {
        message.IsInFront = true;
        Popups.OpenNext(message);
    }

    static string Translate(string reason) => reason switch
    {
        "Vip level required" => string.Format(Localization.Localize("clubs_item_requirement_not_met", "{0} requirement not met."), App.Meta.GetGoldenCurrencyName()),
        _ when reasons.FirstOrDefault(known => known.Text == reason) is { Key: { } key, Text: var text } => Localization.Localize(key, text),
        _ => RichText.Escape(reason),
    };
}
