/*
 * Plays one scratch card, from its throw onto the counter to the way back out. The static View
 * builds the scene and, if the controller has a card, the card with its button and hidden ribbon;
 * OnStarted then opens the cells that were already rubbed. Newly scratched cells go through
 * Uncover to FinishWhenBare, which starts Finish once no cell is covered. Collect ends the card,
 * called by the button or, for a blank, by Finish. isFinished and isCollected only turn from false
 * to true, and keep these ends from happening twice.
 */
using System.Collections;
using Game;
using SkiaSharp;
using static Game.Look;

namespace Rubblon;

/// <summary>The counter with a card on it: rubbed cell by cell or all at once, until it says what it wins.</summary>
public sealed class RubblonGameScreen : Component, IPlayable
{
    /// <summary>
    /// The first five are seconds. LeaveAfter has to outlast the coins: the last of 8 starts after
    /// 7 times 0.07 = 0.49 s and flies for 0.6 s, so it lands at about 1.09 s, before 1.5.
    /// </summary>
    const float BetweenCells = 0.2f, Settling = 0.35f, Reading = 0.7f, ReadingBlank = 1.8f, LeaveAfter = 1.5f, RibbonWidth = 1030, RibbonHeight = 390, WideHand = 900;
    const int Coins = 8;

    /// <summary>Of the family's printer.</summary>
    static readonly SKColor[] inks = [Palette.Hex("#FFC02E"), Palette.Hex("#FFF1D2"), Palette.Hex("#0E666A"), Palette.Hex("#FFD96B")];

    readonly SceneObject counter = new("Counter");
    CardView card = null!;
    ScratchButton button = null!;
    SceneObject ribbon = null!;
    Label amount = null!;
    /// <summary>
    /// Is not set back to null, so the coin's run starts at most once per screen.
    /// </summary>
    Routine? scratchingAll;
    DelayedCall? leaving;
    bool isFinished, isCollected;

    static RubblonGameController Controller => RubblonGameController.Instance;

    [Scene("game/Rubblon/Game")]
    static void View(Scene scene)
    {
        var screen = new RubblonGameScreen();
        scene.Add(new SceneObject("Controllers") { screen, new BackButtonSceneController() });
        scene.Add(new SceneObject("Ground") { new SceneObject("Background") { new Background() }.Fill() }.Fill());
        // Without a card in play, card, button and ribbon stay null; OnStarted then leaves before
        // it touches them.
        if (Controller.CurrentMode is { } mode)
            scene.Add(screen.View(mode));
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    SceneObject View(RubblonGameMode mode)
    {
        var fold = new SceneObject("Fold");
        card = CardView.View(mode, fold);
        button = ScratchButton.View(Push);
        ribbon = Ribbon(mode.Prize);
        counter.Add(Fitting.View(card.Object, largest: 1.2f));
        var (odds, note) = (Disc("Odds", "rubblon-odds", 46), PlayMoney.Note());
        odds.Clicked = () => Popups.Open(new RubblonOddsPopup { Type = mode.Type });
        var hand = new SceneObject("Hand") { fold, button, odds, note, ribbon };
        var place = Fitting.View(hand);
        return Stage.View("Scene", place, counter, MenuButton.View("rubblon-gear").At(106, -TopLine, Anchors.TopLeft), RubblonCurrencyDisplay.Both()).Arrange(isWide =>
        {
            if (isWide)
            {
                Stage.PutLeft(counter, top: 180, bottom: 36);
                Stage.PutRight(place);
                hand.Anchors = Anchors.Center;
                (hand.Position, hand.Size) = (Vector2.Zero, new(WideHand, Stage.WideHeight - Stage.BarHeight - Stage.Margin));
            }
            else
            {
                counter.Fill(76, 216, 90, 372);
                place.Fill();
                hand.Fill();
            }
            fold.At(0, -100, Anchors.Top).Scale = new(0.94f);
            button.Object.At(isWide ? -52 : 0, isWide ? 200 : 232, Anchors.Bottom);
            odds.Object.At(isWide ? 398 : 474, isWide ? 200 : 232, Anchors.Bottom);
            note.At(0, isWide ? 44 : 70, Anchors.Bottom);
            // ShowRibbon reads this scale as the size to grow to, 0.82 or 0.72, so it must be set
            // before the ribbon is shown.
            ribbon.At(0, isWide ? 470 : 478, Anchors.Bottom).Scale = new(isWide ? 0.82f : 0.72f);
        });
    }

    /// <summary>The amount, as large as the card's name.</summary>
    SceneObject Ribbon(int prize)
    {
        amount = new Label("$" + RubblonGameMode.Money(prize)) { Font = Skin.Current.NameFont, Color = Palette.Gold, Outline = new(14, Palette.Ink), Lip = new(12, Palette.Ink), Touchable = false };
        amount.FitLine(230, 90);
        var ribbon = new SceneObject("Winnings")
        {
            new Image(Resources.Sprite("game/Rubblon/ribbon")) { Touchable = false },
            Caption(Localization.Localize("rvk_winnings", "WINNINGS"), 52).Object.At(0, 122),
            new SceneObject("amount") { amount }.Fill(70, 118, 90, 34),
        };
        (ribbon.Size, ribbon.Rotation, ribbon.Active) = (new(RibbonWidth, RibbonHeight), 5, false);
        return ribbon;
    }

    protected override void OnStarted()
    {
        AudioController.Instance?.music?.PlayRandomMusicTrack(MusicType.Gameplay);
        if (Controller.CurrentMode is not { } mode)
        {
            // A link led here.
            RubblonGameController.ExitGameplay();
            return;
        }
        for (var cell = 0; cell < mode.Cells.Length; cell++)
            if (Controller.IsOpen(cell))
                card.Foil.Open(cell, instant: true);
        // Subscribed after the earlier cells are opened, so that restoring them can't count as new
        // scratches.
        card.Foil.Scratched += Uncover;
        Deal();
        // Comes before FinishWhenBare, which disables the button when the restored card is already
        // bare. The other way round it could be pushed while Finish still lets the card settle.
        button.SetUpForScratching();
        FinishWhenBare();
    }

    /// <summary>The card is thrown onto the counter.</summary>
    void Deal()
    {
        const float from = 900, seconds = 0.4f, turned = 7;
        counter.ComeFrom(new(0, from), seconds, Ease.OutQuad);
        counter.Rotation = turned;
        counter.TurnTo(0, seconds).Ease(Ease.OutBack);
    }

    void Uncover(int cell)
    {
        Controller.NoteOpened(cell);
        AudioController.Sounds?.PlayGameSpecificSound("Scratching", randomIndex: true);
        FinishWhenBare();
    }

    void FinishWhenBare()
    {
        if (isFinished || Controller.CurrentMode!.Cells.Where((_, cell) => !card.Foil.IsOpen(cell)).Any())
            return;
        // Set before Finish starts, so that a further report from the foil starts no second one.
        // The button stays disabled until Finish sets it up again.
        isFinished = card.Foil.IsClosed = true;
        button.Disable();
        StartRoutine(Finish());
    }

    IEnumerator Finish()
    {
        var prize = Controller.CurrentMode!.Prize;
        yield return Wait.Seconds(Settling);
        var seconds = card.Finish();
        button.SetUpForCollect(isBlank: prize == 0);
        if (prize == 0)
        {
            AudioController.Sounds?.PlayGameSpecificSound("Lose", 0);
            // There is nothing to collect: it goes by itself, and at once when it is tapped.
            yield return Wait.Seconds(ReadingBlank);
            // Leaving waits until an open popup, such as the odds, is closed. If the player has
            // tapped meanwhile, Collect finds isCollected set and does nothing.
            yield return Wait.For(() => !Popups.AreShown);
            Collect();
            yield break;
        }
        yield return Wait.Seconds(seconds + Reading);
        // The button has been ready since before the wait, so the prize may be collected by now;
        // the ribbon and the cheer would then come too late.
        if (isCollected)
            yield break;
        ShowRibbon(prize);
        Cheer(prize);
    }

    /// <summary>In a tall window the card makes room for it, so that what has won stays in sight.</summary>
    void ShowRibbon(int prize)
    {
        const float seconds = 0.4f, small = 0.84f, up = 118, from = 0.4f, countSeconds = 0.7f;
        Tweens.Count(0, prize, countSeconds, cents => amount.Text = "$" + RubblonGameMode.Money(cents)).Ease(Ease.OutQuad).On(this);
        // Read before the scale is overwritten: in a tall window the ribbon grows from 0.4 times
        // 0.72, about 0.29, to 0.72.
        var size = ribbon.Scale.X;
        ribbon.Active = true;
        ribbon.Scale = new(from * size);
        ribbon.ScaleTo(size, seconds).Ease(Ease.OutBack);
        if (Screen.IsWide)
            return;
        counter.ScaleTo(small, seconds);
        counter.MoveBy(new(0, up), seconds);
    }

    /// <summary>What brings less than the card has cost is no reason for a fanfare. The more it brings, the more gold there is.</summary>
    void Cheer(int prize)
    {
        const int great = 100, fewest = 8, most = 40;
        const float longest = 5;
        var cost = RubblonGameController.RubblonCardCost(Controller.CurrentMode!.Type);
        if (prize < cost)
            return;
        var before = new SceneObject("gold") { new Canvas { Order = Depth.Flights } };
        Object.Scene!.Add(before);
        before.ScreenPosition = ribbon.ScreenPosition;
        before.Destroy(longest);
        // Whole-number division, held between 8 and 40: a card of 100 that wins 250 gives 8 * 250
        // / 100 = 20 coins, and five times the cost reaches the limit. Max keeps a cost of 0 from
        // dividing by zero.
        ParticleEffects.Treasure(Resources.Sprite("icons/coin")!, Math.Clamp(fewest * prize / Math.Max(1, cost), fewest, most)).PlayOn(before);
        if (prize > 2 * cost)
            (ParticleEffects.Confetti with { Colors = inks }).PlayOn(before);
        if (prize > great)
            AudioController.Sounds?.PlayGameSpecificSound("BigWin", 0);
        else
            AudioController.Sounds?.PlayGameSpecificSound("SmallWin", randomIndex: true);
    }

    void Push()
    {
        if (isFinished)
            Collect();
        else
        {
            button.Disable();
            scratchingAll ??= StartRoutine(ScratchAll());
        }
    }

    /// <summary>The coin does it, one cell after the other.</summary>
    IEnumerator ScratchAll()
    {
        // Whether a cell is open is asked only when its turn comes, so cells that were opened
        // before cost no time.
        foreach (var cell in card.WayOfTheCoin())
            if (!card.Foil.IsOpen(cell))
                yield return card.Foil.RubOut(cell, BetweenCells);
        card.Foil.LetGo();
    }

    /// <summary>Who won nothing needn't wait.</summary>
    void Collect()
    {
        if (isCollected)
            return;
        isCollected = true;
        // Asked before Controller.Collect, from which on the prize belongs to the bank and is no
        // longer uncollected.
        var hasWon = Controller.Uncollected > 0;
        button.Disable();
        if (!hasWon)
        {
            Controller.Collect();
            RubblonGameController.ExitGameplay();
            return;
        }
        AudioController.Sounds?.PlayGameSpecificSound("ChaChing", 0);
        // The ribbon is still hidden when the button was pushed before it appeared; the coins then
        // start from the card.
        ThrowCoins(ribbon.Active ? ribbon : card.Object);
        Controller.Collect();
        // The prize is already collected here, so cutting the delay short in OnFrame loses only
        // the sight of the coins.
        leaving = After(LeaveAfter, RubblonGameController.ExitGameplay);
    }

    /// <summary>Who has seen enough coins fly needn't wait for the last one.</summary>
    protected override void OnFrame()
    {
        if (!Pointer.WasPressed || leaving is not { IsPending: true })
            return;
        // Cancelled first, or the delayed call would leave the game a second time.
        leaving.Cancel();
        RubblonGameController.ExitGameplay();
    }

    /// <summary>They run in an arc to the purse.</summary>
    void ThrowCoins(SceneObject from)
    {
        const float size = 120, interval = 0.07f, seconds = 0.6f, bow = 0.3f;
        if (RubblonCurrencyDisplay.Bank is not { } bank)
            return;
        for (var i = 0; i < Coins; i++)
        {
            var coin = new SceneObject("coin") { new Canvas { Order = Depth.Flights }, Icon("coin", size) };
            Object.Scene!.Add(coin);
            (coin.ScreenPosition, coin.Active) = (from.ScreenPosition, false);
            After(i * interval, () =>
            {
                coin.Active = true;
                coin.ScaleTo(0.6f, seconds);
                coin.FlyTo(bank, seconds, bow).Ease(Ease.InOutSine).Then(coin.Destroy);
            });
        }
    }

    bool IPlayable.IsOpen => Controller.CurrentMode != null && !isCollected;

    /// <summary>
    /// ScratchButton names its object Scratch or Collect, so the answer changes from "tap Scratch"
    /// to "tap Collect"; while the button is disabled there is no move. The parameter makes no
    /// difference.
    /// </summary>
    IEnumerable<string> IPlayable.NextMove(bool wins) => button.CanPush ? [$"tap {button.Object.Name}"] : [];
}
