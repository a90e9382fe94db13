/*
 * Shows letters flying to their places and hands them over when the player goes on. LayOut asks
 * the manager for the places and builds the gems, the board and the reward; Open then runs as a
 * routine, reveals and flies one gem after the other, and ends in Conclude, which offers a redraw
 * or the way on. Fly only marks cells on this board, and Continue is what calls Keep. isHasty ends
 * the pauses, isDone tells that the last buttons are there, and a redraw starts again from LayOut.
 */
using System.Collections;
using SkiaSharp;
using static Game.AudioDefinition;
using static Game.Look;

namespace Game;

/// <summary>
/// Opens a full box, or bought letters: one after the other they fly to their places in the words. What the player sees becomes theirs with the way on; until
/// then they can draw others for coins.
/// </summary>
public sealed class AlphabetCollectionBoxPopup : Popup
{
    const float Width = 980, BoardHeight = 600, GemSize = 122, ButtonWidth = 410, ButtonHeight = 136;
    const float ShakeSeconds = 0.45f, LookSeconds = 0.3f, LandSeconds = 0.3f, TipSeconds = 3, LightReach = 8;

    /// <summary>Of a place that had its letter before.</summary>
    static readonly SKColor takenColor = Palette.Hex("#EAFF00");

    /// <summary>
    /// Goes to Place, TryRedraw and Keep alike, so that all three deal with the same letters.
    /// </summary>
    public bool AreLoose { get; init; }

    readonly SceneObject
        items = new("items") { new Column { Spacing = 14 } }, words = Box("words", Width - 2 * CardPadding, BoardHeight),
        prize = new("prize") { new Column() }, actions = new("actions") { new Row { Spacing = 24, Align = Align.Center }, new LayoutItem { MinHeight = ButtonHeight } },
        flights = new SceneObject("flights").Fill();
    /// <summary>
    /// Runs side by side with places: gems[i] is the gem of places[i], and Open relies on it.
    /// </summary>
    readonly List<SceneObject> gems = [];
    List<LetterPlace> places = [];
    AlphabetAnswerBoard board = null!;
    AlphabetReward? reward;
    bool isHasty, isDone;

    static Alphabet2Manager Alphabet => Alphabet2Manager.Instance!;

    protected override SceneObject View()
    {
        LayOut();
        return new SceneObject("box")
        {
            FoldedCard(Width, [Heading(Localization.Localize("alphabet_box_upper", "YOUR LETTERS"), 76), items, words], [prize, actions]),
            flights,
        }.Fill();
    }

    protected override void OnStarted() => StartRoutine(Open(isFirst: Alphabet2Manager.HasNone));

    /// <summary>
    /// While letters fly, the back key only hurries them. Once the last buttons are there it does
    /// what CONTINUE does, so the letters are kept.
    /// </summary>
    protected internal override void OnBackKey()
    {
        if (isDone)
            Continue();
        else
            isHasty = true;
    }

    /// <summary>
    /// Serves the first view and each redraw, so it empties everything first. Gems left from the
    /// round before would shift the indices that Open uses, and a leftover isHasty would rush the
    /// new round.
    /// </summary>
    void LayOut()
    {
        foreach (var place in new[] { items, words, prize, actions })
            place.DestroyChildren();
        gems.Clear();
        (isHasty, isDone) = (false, false);
        places = Alphabet.Place(AreLoose);
        // One row for each boxful: twelve letters with a box of five make rows of five, five and
        // two.
        foreach (var row in places.Chunk(Alphabet2Manager.BoxSize))
            items.Add(InRow(0, [.. row.Select(Item)]));
        board = AlphabetAnswerBoard.View(words.Width, words.Height);
        // The board's own object lies in the area, and that in the frame; the frame is what has to
        // be added.
        words.Add(board.Object.Parent!.Parent);
        prize.Add(AlphabetReward.View(110, out reward));
        actions.Add(Push("Skip", Localization.Localize("skip_upper", "SKIP"), Tone.Quiet, () => isHasty = true, 300, 110));
    }

    SceneObject Item(LetterPlace place)
    {
        var rarity = Alphabet.RarityOf(place.Letter);
        var name = Paragraph(LetterGem.NameOf(rarity), 30, LetterGem.ToneOf(rarity).Edge, "rarity");
        name.FitLine(30, 12);
        (name.Wraps, name.Align) = (true, Align.Top);
        name.Object.Size = new(GemSize + 58, 72);
        var gem = LetterGem.View(rarity, GemSize);
        gems.Add(gem);
        return InColumn(10, gem, name.Object);
    }

    /// <summary>
    /// Haste shortens the waits but skips no letter, so they all have their turn before Conclude
    /// looks for hidden cells.
    /// </summary>
    IEnumerator Open(bool isFirst)
    {
        // What is said first stands where the prize is.
        prize.GetOrAdd<OpacityGroup>().Alpha = isFirst ? 0 : 1;
        yield return Wait.Seconds(0.5);
        if (isFirst)
        {
            DynamicToolTip.Show(Screen.IsWide ? gems[^1] : words, Localization.Localize("alphabet_first_box", "Each letter takes its place in a word. Complete all words!"),
                Screen.IsWide ? ToolTipSide.Right : ToolTipSide.Below, seconds: TipSeconds);
            yield return Pause(TipSeconds);
            prize.FadeTo(1, LookSeconds);
        }
        for (var i = 0; i < places.Count; i++)
        {
            var (gem, place) = (gems[i], places[i]);
            if (!isHasty)
            {
                gem.ShakeRotation(12, ShakeSeconds, vibrato: 14, randomness: 10);
                AudioController.Sounds?.PlayGeneralSound(GeneralClip.ExtraWordFound);
            }
            yield return Pause(ShakeSeconds);
            // The gem was made from its rarity alone; only here does it get its letter.
            gem.Find("letter")!.Get<Label>()!.Text = place.Letter;
            gem.PunchScale(0.25f, LookSeconds, vibrato: 4);
            yield return Pause(LookSeconds);
            Fly(gem, place);
            yield return Pause(LandSeconds);
        }
        // This wait ignores isHasty, so that after SKIP the last letter still has its time in the
        // air.
        yield return Wait.Seconds(LandSeconds);
        Conclude();
    }

    /// <summary>
    /// The end is fixed at the call, but isHasty is read at each check, so SKIP cuts short the wait
    /// that is running as well as the later ones.
    /// </summary>
    Wait Pause(float seconds)
    {
        var end = Clock.Now + seconds;
        return Wait.For(() => isHasty || Clock.Now >= end);
    }

    /// <summary>To its place; where another one is already, it becomes coins.</summary>
    void Fly(SceneObject gem, LetterPlace place)
    {
        var cell = board.getLines.Find(row => row.answer == place.Word)!.cells[place.Index];
        var rarity = Alphabet.RarityOf(place.Letter);
        // The place may be taken from before or by a letter of this same round. If two letters of
        // the round have the same place, the first fills it and the second becomes coins.
        if (cell.isShown)
        {
            var spare = LetterGem.View(rarity, GemSize, place.Letter);
            flights.Add(spare);
            spare.ScreenPosition = gem.ScreenPosition;
            spare.FlyTo(cell.Object, LandSeconds, bow: 0.2f).Ease(Ease.InQuad).Then(() =>
            {
                spare.Destroy();
                AudioController.Sounds?.PlayGeneralSound(GeneralClip.CoinCollect);
                RaiseReward(from: cell.Object, Alphabet2Manager.RewardFor(rarity));
            });
        }
        else
        {
            // Set at the start of the flight and not at the landing, so that the next letter for
            // this cell finds it taken even when SKIP sends them off close together.
            cell.isShown = true;
            cell.Animate(gem, flights);
            AudioController.Sounds?.PlayGeneralSound(GeneralClip.UseHint);
        }
        // HasLetter asks the collection and not this board: a place filled in this round gets the
        // color of the rarity, one that was filled before gets takenColor.
        Light(cell, Alphabet2Manager.HasLetter(place.Word, place.Index) ? takenColor : LetterGem.ToneOf(rarity).Face.Colors[0]);
        gem.GetOrAdd<OpacityGroup>().Alpha = 0.25f;
    }

    /// <summary>Its coins go to the collection's reward, where they wait with the others.</summary>
    void RaiseReward(SceneObject from, decimal amount)
    {
        if (reward is not { } goal)
            return;
        var coin = Icon("coin", GemSize * 0.7f).Object;
        flights.Add(coin);
        coin.ScreenPosition = from.ScreenPosition;
        coin.FlyTo(goal.Object, LandSeconds, bow: 0.25f).Ease(Ease.InOutQuad).Then(() =>
        {
            coin.Destroy();
            // The shown reward grows only when the coin lands.
            goal.Raise(amount);
        });
    }

    static void Light(Cell cell, SKColor color)
    {
        // A cell can be lit twice in a round; the new light replaces the old one, so that they
        // don't pile up.
        cell.Object.Find("light")?.Destroy();
        var light = new SceneObject("light") { new Shape { Fill = color.Fade(0.5f), Radius = cell.Object.Width * 0.26f, Shadow = new(0, 20, color), Touchable = false }, new Glow { cycleDuration = 1.6f } }.Fill(-LightReach, -LightReach, -LightReach, -LightReach);
        cell.Object.Add(light);
        light.MoveTo(cell.Object, index: 0);
    }

    void Conclude()
    {
        isDone = true;
        actions.DestroyChildren();
        var redraw = string.Format(Localization.Localize("redraw_#_upper", "REDRAW {0}"), LocalNumbers.Show(Alphabet2Manager.RedrawCost));
        // The board already carries the letters of this round. If they leave no cell hidden, the
        // words are complete and only the way on is offered.
        if (board.getLines.Exists(row => row.HiddenCellsCount() > 0))
            actions.Add(Push("Redraw", redraw, Tone.Quiet, Redraw, ButtonWidth, ButtonHeight, "coin"));
        actions.Add(Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Continue, ButtonWidth, ButtonHeight));
    }

    void Redraw()
    {
        // When the redraw fails, coins are offered and this round stays as it is, with both
        // buttons. Only success lays out new places, and then without the first explanation.
        if (!Alphabet.TryRedraw(AreLoose))
        {
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Alphabet_Redraw_OOC));
            return;
        }
        LayOut();
        StartRoutine(Open(isFirst: false));
    }

    void Continue()
    {
        // A second press or the back key during the closing would otherwise keep the same places
        // twice.
        if (IsClosing)
            return;
        // Comes before the collection popup, which is to show these letters in their words.
        Alphabet.Keep(places, AreLoose);
        Popups.OpenNext(new AlphabetCollectionPopup());
        Close();
    }
}
