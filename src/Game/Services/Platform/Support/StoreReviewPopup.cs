/*
 * Shows the game's icon and name with the stars already given, and takes some words to go with
 * them. StoreReview below opens it when the app asks for a review. Post keeps words, stars and
 * version through KeptLetters and closes; NotNow closes and keeps nothing.
 */
using static Game.Look;

namespace Game;

/// <summary>The sheet of a store on which players say what they think of a game. What they write is kept as a file.</summary>
public sealed class StoreReviewPopup : Popup
{
    const float Width = 940, IconSize = 150;

    public required int Stars;

    TextInput entry = null!;

    public static StoreReviewPopup Example() => new() { Stars = 5 };

    protected override SceneObject View()
    {
        // The handler does nothing because the words are optional: Post works with an empty field
        // too and then keeps the stars with an empty message.
        entry = Entry("Review", Localization.Localize("review_words", "What do you like most?"), _ => { }, 500, Width - 2 * CardPadding);
        var icon = new SceneObject("icon") { new Image(Resources.Sprite($"game/{App.Game}/icon")) { Fit = ImageFit.Contain, Touchable = false } };
        icon.Size = new(IconSize);
        var name = Heading(App.Configuration.appConfig.gameName, 70, name: "name");
        var stars = InRow(8);
        // The stars only show the rating that the caller passed; they can't be changed here.
        for (var i = 0; i < Stars; i++)
            stars.Add(Icon("star", 70));
        return Card(Width,
            InRow(30, icon, InColumn(10, name, stars)),
            entry.Object,
            Push("Post", Localization.Localize("review_post_upper", "POST"), Tone.Forward, Post),
            Push("NotNow", Localization.Localize("not_now_upper", "NOT NOW"), Tone.Quiet, Close, 420, 110));
    }

    void Post()
    {
        KeptLetters.Keep(KeptLetters.Reviews, entry.Text.Trim(), new() { ["stars"] = Stars, ["version"] = DeviceIdPlugin.GetClientVersion() });
        Close();
    }
}

/// <summary>
/// Knows a single call, which needs exactly one int. Another name, a number passed as text or a
/// further argument throws.
/// </summary>
sealed class StoreReview : INativePlugin
{
    public object? Call(string method, params object?[] arguments) =>
        (method, arguments) is ("launchReviewFlow", [int stars]) ? Popups.Open(new StoreReviewPopup { Stars = stars, IsInFront = true }) : throw new MissingMethodException(nameof(StoreReview), method);
}
