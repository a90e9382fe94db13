/*
 * Opens the classes listed in PopupExamples one by one, in English and Spanish, and looks for
 * members that aren't set, texts out of place, logged errors and windows that don't show or don't
 * go. One Faults takes a type and sees a popup through from opening to closing; the other examines
 * the objects a window shows. Both tests share the second.
 */
using Engine;

namespace Game.Tests;

/// <summary>Every popup there is, one after the other over a level and over the lobby. Set PICTURES to a folder to look at them.</summary>
public sealed class PopupClassTests : BoardWorld
{
    [Theory]
    [InlineData("en", false)]
    [InlineData("es", true)]
    public void Each_opens_whole_keeps_its_texts_in_and_goes(string language, bool isInLobby)
    {
        if (isInLobby)
            OpenLobby();
        else
            Open(Level("C|A|T", "ACT|CAT"));
        Localization.instance!.currentLanguage = language;
        Frame(90);
        // Classes derived from TutorialDemoWindow are tried over the level and left out in the
        // lobby. Faults of all the classes are gathered before the check, so one failure lists
        // them together.
        Assert.Empty(PopupExamples.Classes.Where(type => !isInLobby || !type.IsSubclassOf(typeof(TutorialDemoWindow))).SelectMany(type => Faults(type, language)));
    }

    List<string> Faults(Type type, string language)
    {
        var popup = (Popup)PopupExamples.Open(type);
        Frame(60);
        Picture($"popup-{type.Name}-{language}");
        var faults = new List<string>();
        // A popup that is already closing or inactive is reported as not shown, and its contents
        // aren't examined.
        if (popup is { IsClosing: false, Object.IsActive: true })
            faults.AddRange(Faults(popup.Object));
        else
            faults.Add($"{type.Name} isn't shown");
        popup.Close();
        Frame(40);
        if (!popup.IsDestroyed)
            faults.Add($"{type.Name} doesn't go");
        // Read after the close, so that errors on the way out count too, then cleared so that they
        // aren't charged to the next type.
        faults.AddRange(Errors.Select(error => $"{type.Name}: {error.Text}"));
        Errors.Clear();
        return faults;
    }

    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    public void Each_full_screen_feature_does_too(string language)
    {
        OpenLobby(playerLevel: 300);
        Localization.instance!.currentLanguage = language;
        foreach (var type in PopupExamples.ScreenClasses)
        {
            // Clears away what the screen before may have left open, so that it can't cover or
            // hold up the next one.
            Popups.CloseAll();
            Frame(60);
            var screen = PopupExamples.Open(type);
            Frame(60);
            Picture($"screen-{type.Name}-{language}");
            Assert.Empty(Faults(screen.Object));
            ((FeatureScreen)screen).Leave();
            Frame(60);
            Assert.True(screen.IsDestroyed, $"{type.Name} doesn't go");
        }
    }

    static IEnumerable<string> Faults(SceneObject shown) =>
    [
        .. ViewCheck.Unset(shown).Select(member => $"{member} isn't set"),
        .. shown.GetAllBelow<Label>().Where(LeavesItsPlace).Select(label => $"{label.Object.Path} leaves its place: {label.Text}"),
    ];

    /// <summary>Wider than its room, or beyond the card or the screen. What can be scrolled may lie below it.</summary>
    static bool LeavesItsPlace(Label label)
    {
        const float tolerance = 1;
        var card = label.Object;
        // Climbs from the label to the nearest object named "card". Where there is none, the room
        // is the whole screen.
        while (card != null && card.Name != "card")
            card = card.Parent;
        var (text, room) = (label.Object.ScreenBox, card?.ScreenBox ?? Box.Around(default, Screen.Points));
        // With the tolerance of 1, a label 300 wide may need 301 but not 302. The sides are
        // checked for every label; top and bottom are skipped below a ScrollView.
        return ((ISized)label).MinimumWidth > label.Object.Width + tolerance
            || text.Min.X < room.Min.X - tolerance || text.Max.X > room.Max.X + tolerance
            || label.Object.GetAbove<ScrollView>() == null && (text.Min.Y < room.Min.Y - tolerance || text.Max.Y > room.Max.Y + tolerance);
    }
}
