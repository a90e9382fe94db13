using static Game.Look;

namespace Game;

/// <summary>The morning or the evening of the chosen day: its stars, and the way to play it.</summary>
static class DailyChallengePhase
{
    const float Height = 350, ButtonHeight = 112;

    /// <param name="play">Called by its button; there is none where nothing more is to be won, or not yet.</param>
    public static SceneObject View(DailyChallenge challenge, float width, Action<DailyChallenge> play)
    {
        var manager = DailyChallengeManager.Instance;
        var stars = manager?.History[challenge];
        var view = new SceneObject(challenge.IsMorning ? "Morning" : "Evening")
        {
            Field(),
            Icon(challenge.Icon, 120).Object.At(0, -76, Anchors.Top),
            DailyChallengeStars.Row(stars ?? 0, 70, 6).At(0, -178, Anchors.Top),
        };
        view.Size = new(width, Height);
        if (challenge.IsAhead)
            view.Add(Note(Localization.Localize("daily_challenge_from_noon", "From 12 noon")));
        else if (stars == DailyChallengeEconomy.MostStars)
            view.Add(Note(Localization.Localize("perfect_excl", "Perfect!")));
        else
            view.Add(Button(challenge, manager?.PriceOf(challenge) ?? 0, width - 48, play).At(0, 76, Anchors.Bottom));
        return view;
    }

    static SceneObject Button(DailyChallenge challenge, decimal price, float width, Action<DailyChallenge> play) => price == 0
        ? Push("Play", Localization.Localize("play_upper", "PLAY"), Tone.Action, () => play(challenge), width, ButtonHeight).Object
        : Push("Retry", $"{Localization.Localize("play_upper", "PLAY")}  {price:0}", Tone.Calm, () => play(challenge), width, ButtonHeight, icon: "coin").Object;

    static SceneObject Note(string text)
    {
        var note = Paragraph(text, 44).Object;
        note.Size = new(360, 80);
        return note.At(0, 76, Anchors.Bottom);
    }
}
