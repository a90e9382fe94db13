/*
 * Leads the player through one lesson each time the window opens, with a hand, short texts and a
 * darkened board. OnStarted picks the first level's script, or the first card that is new and on
 * the board, or closes at once. The routines wait for the shared flag proceed, which Accepts, GoOn
 * and the OK button set, while currentTargetTile limits which tile Accepts lets through. Each
 * lesson ends in Finish, which records it, saves and closes.
 */
using System.Collections;
using Game;
using SkiaSharp;
using static Game.Look;

namespace Ferrix;

/// <summary>
/// Teaches with a pointing hand. On the first level it spells two words with the player, of whom only the tile under the hand is taken; later it explains
/// each thing that lies on a cushion for the first time.
/// </summary>
public sealed class FerrixTutorialDemoWindow : TutorialDemoWindow
{
    const float Dark = 0.75f, DarkIn = 0.25f, DarkOut = 0.15f, HandSize = 190, Bounce = 26;

    readonly Label tutorialText = Heading("", 76, Palette.Ink, "TutorialText"), descriptionText = Paragraph("", 46, Palette.Ink, "DescriptionText");
    /// <summary>
    /// With the pivot at the fingertip, each position given to the hand is where the finger points.
    /// </summary>
    readonly SceneObject handCursor = new("Hand") { Active = false, Pivot = Hand.Fingertip, Content = { new OpacityGroup { Alpha = 0, BlocksTouches = false }, new Figure(Hand.Data) { Touchable = false } } };
    readonly SceneObject panel = new("Panel") { Active = false, Width = 860, Content = { CardFace(50), new Column { Spacing = 8, Padding = new(40, 26) }, new OpacityGroup { BlocksTouches = false } } };
    SceneObject stage = null!;
    TutorialId currentTutorial;
    FerrixLetterTile? currentTargetTile;
    Tween? cursorSeq;
    SceneObject? pointedAt;
    bool proceed;

    static FerrixPlayer Player => FerrixPlayer.Instance!;
    static FerrixGameUIController Board => FerrixGameUIController.Instance!;

    /// <summary>
    /// Null while no such window is open; the static members then answer with false or null, or do
    /// nothing.
    /// </summary>
    static FerrixTutorialDemoWindow? Current => Popups.Find<FerrixTutorialDemoWindow>();

    /// <summary>What can lie on a cushion, in the order in which it is explained.</summary>
    static readonly (TutorialId Id, Func<IEnumerable<FerrixLetterTile>> Tiles, string Key, string Text)[] cards =
    [
        (TutorialId.TileCrate, () => Board.GetTilesWithCrate(), "tutorial_crate", "Remove Crates by using adjacent letters!"),
        (TutorialId.TileBalloon, () => Board.GetTilesWithBalloon(), "tutorial_balloon", "When Balloons have nothing on top, they float away, taking any pets with them!"),
        (TutorialId.TileSpiderweb, () => Board.GetTilesWithSpiderWeb(), "tutorial_web", "Clear Spider Webs by using adjacent letters!"),
    ];

    /// <summary>Something on the board is new to the player.</summary>
    public static bool CanShow => Array.Exists(cards, card => !Player.IsExplained(card.Id) && card.Tiles().Any());

    /// <summary>The tile that the hand points at, or any where it points at none.</summary>
    public static bool Accepts(FerrixLetterTile tile)
    {
        // Without a tutorial it accepts nothing, so a caller has to ask only while one is open.
        if (Current is not { } tutorial)
            return false;
        if (tutorial.currentTargetTile != null && tutorial.currentTargetTile != tile)
            return false;
        // Sets the flag and returns true in one step: an accepted touch also ends the wait in
        // Await.
        return tutorial.proceed = true;
    }

    /// <summary>What is to be tapped now.</summary>
    public static SceneObject? Target => Current?.pointedAt.OrNone();

    /// <summary>What it waited for has happened.</summary>
    public static void GoOn()
    {
        if (Current is { } tutorial)
            tutorial.proceed = true;
    }

    protected override SceneObject View()
    {
        // The width follows from the height, so the figure keeps its proportions.
        handCursor.Size = new(HandSize * Hand.Data.Size.X / Hand.Data.Size.Y, HandSize);
        foreach (var text in new[] { tutorialText, descriptionText })
        {
            text.Object.Width = 780;
            panel.Add(text);
        }
        // The stage is kept because the skip button and the bubbles are added to it later.
        return stage = Stage.View("Tutorial", panel.Arrange(isWide => panel.At(0, isWide ? -290 : -500, Anchors.At(isWide ? 0.75f : 0.5f, 1))), handCursor);
    }

    protected override void OnStarted()
    {
        // The first lesson goes before the cards. When no card is due, Array.Find returns a
        // default tuple whose Text is null, and the pattern tells that from a real card, so the
        // window closes.
        if (!Player.IsExplained(TutorialId.GameplayLevel1) && App.Meta.PlayerLevel == 1)
            StartRoutine(TeachFirstLevel());
        else if (Array.Find(cards, card => !Player.IsExplained(card.Id) && card.Tiles().Any()) is { Text: not null } due)
            StartRoutine(Explain(due.Id, Localization.Localize(due.Key, due.Text), [.. due.Tiles()]));
        else
            Close();
    }

    IEnumerator TeachFirstLevel()
    {
        currentTutorial = TutorialId.GameplayLevel1;
        // Counts as explained while this lesson runs, which shows the refill itself; Finish takes
        // the mark back.
        Player.SetExplained(TutorialId.ColumnRefill);
        var skip = Push("SkipTutorial", Localization.Localize("skip_upper", "SKIP"), Tone.Quiet, OnSkipButtonClicked, 300, 110);
        stage.Add(skip.Object.Arrange(isWide => _ = isWide ? skip.Object.At(200, FerrixBoardView.HelpersHeight, Anchors.BottomLeft) : skip.Object.At(0, FerrixBoardView.HelpersHeight, Anchors.Bottom)));
        yield return Wait.Seconds(0.65);
        yield return Spell("CAT", Localization.Localize("tutorial_tap", "Tap letters to make words"));
        yield return Wait.Seconds(0.9);
        // Index 2 is the third column, so a board with fewer skips this step.
        if (Board.currentColumns.Count > 2)
            yield return Point([.. Board.currentColumns[2].GetLetterTiles()], Localization.Localize("tutorial_refill", "Empty columns refill!"));
        yield return Spell("DOG", Localization.Localize("tutorial_goal", "Bring Pets to the ground to complete the level"));
        Finish();
    }

    /// <summary>Letter after letter, and then the button.</summary>
    IEnumerator Spell(string word, string purpose)
    {
        foreach (var (index, letter) in word.Index())
        {
            // Selected tiles are passed over, so a letter that comes twice in a word would need
            // two tiles. Case doesn't matter, because the tile's character is made upper case
            // first.
            if (Board.GetTilesWithSelectableLetters().FirstOrDefault(tile => !tile.Selected && char.ToUpperInvariant(tile.myCharacter) == letter) is not { } tile)
            {
                // Another level than the one this was made for.
                Finish();
                yield break;
            }
            // Set before the wait, since Accepts would let any tile through while it is null.
            currentTargetTile = tile;
            // For CAT the first step names the letter and shows the purpose; the second and third
            // name the word and the least length. For DOG all three name the word and show the
            // purpose.
            Say(index == 0 && word == "CAT" ? string.Format(Localization.Localize("tutorial_letter", "Tap \"{0}\""), letter) : string.Format(Localization.Localize("tutorial_spell", "Spell \"{0}\""), word),
                index > 0 && word == "CAT" ? Localization.Localize("tutorial_long", "Words must be 3 or more letters long") : purpose);
            yield return Await(tile.Object);
        }
        Say(Localization.Localize("tutorial_submit", "Tap the green button to submit!"), "");
        // currentTargetTile still holds the last letter here, so the other tiles stay refused
        // while the button is awaited.
        PointAt(Board.View.Submit.Object);
        // Goes on when the board stops taking input, not when proceed is set.
        yield return Wait.For(() => !Board.AllowUserInput());
        (currentTargetTile, pointedAt) = (null, null);
        panel.Active = false;
        cursorSeq?.Kill();
        handCursor.Active = false;
    }

    IEnumerator Await(SceneObject target)
    {
        // Cleared first, or a touch from before would end this wait at once.
        proceed = false;
        PointAt(target);
        yield return Wait.For(() => proceed);
    }

    void Say(string text, string description)
    {
        (tutorialText.Text, descriptionText.Text) = (text, description);
        (panel.Active, descriptionText.Object.Active) = (true, description.Length > 0);
    }

    /// <summary>It appears there, or glides over from where it was, and then taps in the air.</summary>
    void PointAt(SceneObject target)
    {
        // Only one movement may hold the hand, be it a glide or the tapping.
        cursorSeq?.Kill();
        pointedAt = target;
        var isFresh = !handCursor.Active;
        handCursor.Active = true;
        // At the right edge it comes from the left.
        var side = target.ScreenPosition.X + HandSize > Screen.Points.X / 2 ? -1 : 1;
        // A scale of -1 mirrors the hand, so it reaches in from the other side.
        handCursor.Scale = new(side, 1);
        // The finger rests a little off the middle, so that the target stays readable: on one of
        // 100 by 100 it is 12 to the side and 20 below.
        var place = target.ScreenPosition + new Vector2(side * target.Width * 0.12f, -target.Height * 0.2f);
        var tapping = new Sequence().Append(handCursor.MoveTo(place + new Vector2(0, -Bounce), 0.35f, Space.Screen).Ease(Ease.InOutQuad)).Append(handCursor.MoveTo(place, 0.35f, Space.Screen).Ease(Ease.InOutQuad));
        if (isFresh)
        {
            // A hand that was hidden has no place to glide from, so it is set down and fades in.
            handCursor.ScreenPosition = place;
            handCursor.FadeTo(1, 0.2f);
            cursorSeq = tapping.Loop().On(this);
            return;
        }
        // Built now but held back until the glide ends. cursorSeq holds the glide first and the
        // tapping after it, so that Kill meets the one that is running.
        tapping.Loop().Paused().On(this);
        cursorSeq = handCursor.MoveTo(place, 0.3f, Space.Screen).Then(() =>
        {
            cursorSeq = tapping;
            tapping.Play();
        });
    }

    IEnumerator Explain(TutorialId id, string message, SceneObject[] tiles)
    {
        currentTutorial = id;
        yield return Point(tiles, message);
        Finish();
    }

    IEnumerator Explain(TutorialId id, string message, FerrixLetterTile[] tiles) => Explain(id, message, [.. tiles.Select(tile => tile.Object)]);
    IEnumerator Point(FerrixLetterTile[] tiles, string message) => Point([.. tiles.Select(tile => tile.Object)], message);

    /// <summary>All else grows dark until the player has read it.</summary>
    IEnumerator Point(SceneObject[] tiles, string message)
    {
        // With nothing to light up or no overlay the step is passed over, and the lesson goes on.
        if (GameMaskOverlay.Instance is not { } overlay || tiles.Length == 0)
            yield break;
        proceed = false;
        var bubble = TutorialTooltip.View(stage, message, 760);
        var ok = Push("GotIt", Localization.Localize("ok_upper", "OK"), Tone.Forward, () => proceed = true, 300, 110);
        bubble.tooltipRectTransform.Get<Column>()!.Spacing = 28;
        bubble.tooltipRectTransform.Add(ok.Object);
        // One order above the spotlight, so the bubble and its OK button are not darkened with the
        // rest.
        bubble.tooltipRectTransform.Add(new Canvas { Order = Depth.Spotlight + 1 });
        stage.Add(bubble.tooltipRectTransform);
        overlay.SetOptions(SKColors.Black.Fade(Dark), DarkIn, DarkOut);
        overlay.BlockRaycasts = overlay.Interactable = true;
        overlay.ShowOverlay(tiles);
        yield return null;
        // Of several tiles the highest one gets the pointer.
        bubble.PointAt(tiles.MaxBy(tile => tile.ScreenPosition.Y)!);
        // Target now names the OK button as the thing to tap.
        pointedAt = ok.Object;
        yield return Wait.For(() => proceed);
        pointedAt = null;
        // The bubble stays until the overlay reports that it is closed, and only then may the next
        // step begin.
        var isClosed = false;
        overlay.CloseOverlay(() => isClosed = true);
        yield return Wait.For(() => isClosed);
        bubble.tooltipRectTransform.Destroy();
    }

    void OnSkipButtonClicked()
    {
        // A second tap during the closing would finish the lesson and skip again.
        if (IsClosing)
            return;
        Finish();
        Board.SkipTutorial();
    }

    void Finish()
    {
        // None means that no lesson is under way, so nothing is recorded, but the window still
        // saves and closes.
        if (currentTutorial != TutorialId.None)
            Player.SetExplained(currentTutorial);
        if (currentTutorial == TutorialId.GameplayLevel1)
        {
            Player.SetExplained(TutorialId.ColumnRefill, isExplained: false);
            Board.EndTutorial();
        }
        // Cleared only after both checks above have read it.
        currentTutorial = TutorialId.None;
        // After all marks are set, so that they are in what is saved.
        App.Player.SaveState();
        Close();
    }
}
