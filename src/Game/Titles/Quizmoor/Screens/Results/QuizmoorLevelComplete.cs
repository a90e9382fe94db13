/*
 * Shows the end of a quiz and leads on to the next one. A won quiz with multiplier 0 starts at the
 * trunk: OpenTrunk deals the cards, MultiplierPicked settles the result, and Reveal turns the
 * cards before ShowReward. Other results go straight to ShowReward. The steps share Result, and
 * they empty and refill two containers, stage for the show and lower for the buttons.
 */
using System.Collections;
using Game;
using SkiaSharp;
using static Game.Look;

namespace Quizmoor;

/// <summary>
/// The curtain call. A won quiz opens its trunk, which deals its cards face down: one is picked, and multiplies what the quiz brings. Then, or after a lost
/// quiz, it leads on to the next one.
/// </summary>
public sealed class QuizmoorLevelComplete : StagePopup
{
    const float SignWidth = 840, SignHeight = 250, StageWidth = 1000, StageHeight = 520, ButtonWidth = 860, ButtonHeight = 190, LampSize = 34;
    const float OpenSeconds = 0.45f, DealGap = 0.1f, LookSeconds = 1.4f, GainDelay = 0.4f;

    public required QuizResult Result;

    readonly SceneObject stage = Box("stage", StageWidth, StageHeight), lower = new("next") { new Column { Spacing = 40 } };
    QuizmoorPickerGameButton[] cards = [];

    public static QuizmoorLevelComplete Example() => new() { Result = new("Animals", true, 48, ChestType.Silver) };

    static int Level => App.Meta.PlayerLevel;

    protected override SceneObject View()
    {
        var word = Result.IsWon ? Localization.Localize("bravo_upper", "BRAVO!") : Localization.Localize("thank_you_upper", "THANK YOU!");
        var sign = Theatre.Marquee(word, SignWidth, SignHeight, new(26) { Runs = Result.IsWon, Lit = 13 });
        // Multiplier 0 means that no card has been picked yet. When CollectChapter or NextQuiz
        // opens this popup again with the same Result, the multiplier is set and the trunk is
        // skipped.
        if (Result is { IsWon: true, Multiplier: 0 })
            ShowTrunk();
        else
            ShowReward();
        return Halves(InColumn(30, sign, stage), lower);
    }

    void ShowTrunk()
    {
        var trunk = Icon(Trunk.IconOf(Result.Chest), 420);
        var (push, touch) = (new PushButton(), new OpacityGroup());
        push.Clicked = () =>
        {
            // Stops further taps on the trunk, as each one would start the routine again and deal
            // another set of cards.
            touch.Interactable = false;
            StartRoutine(OpenTrunk(trunk));
        };
        var place = new SceneObject("Trunk") { new TouchArea(), touch, push, new Beckoning(), trunk };
        place.Size = new(420);
        stage.Add(place);
        lower.Add(InRow(60, Gain(Currency.Coins, QuizmoorEcon.Current.GetQuizBaseReward()), Gain(Currency.Golden, Result.Points)));
        lower.Add(Push("OpenTrunk", Localization.Localize("open_upper", "OPEN"), Tone.Action, push.Click, ButtonWidth, ButtonHeight));
    }

    /// <summary>
    /// Null for an amount of 0, so that no "+0" is shown.
    /// </summary>
    static SceneObject? Gain(Currency currency, int amount, SKColor? color = null) =>
        amount == 0 ? null : InRow(14, Icon(currency.Icon, 100), Heading("+" + LocalNumbers.Show(amount), 76, color ?? Palette.Light, currency.Name));

    IEnumerator OpenTrunk(Image trunk)
    {
        // Takes away the OPEN button too, which triggers the same click as the trunk.
        ClearLower();
        trunk.Object.ShakePosition(new Vector2(24, 6), OpenSeconds);
        yield return Wait.Seconds(OpenSeconds);
        trunk.Sprite = Resources.Sprite("icons/" + Trunk.IconOf(Result.Chest, isOpen: true));
        AudioController.Sounds?.PlayGameSpecificSound("QuizmoorChestOpen", 0);
        trunk.Object.Parent!.PunchScale(0.12f, 0.4f, vibrato: 1);
        yield return Wait.Seconds(0.3);
        Deal(trunk.Object.ScreenPosition);
        trunk.Object.Parent!.FadeTo(0.25f, 0.3f);
    }

    void ClearLower()
    {
        foreach (var part in lower.Children.ToArray())
            part.Destroy();
    }

    void Deal(Vector2 from)
    {
        // The number of cards sets the grid: up to 3 make one row at width 270, 4 to 6 make two
        // rows of up to three at 176, and more than 6 make rows of five at 170.
        var values = QuizmoorEcon.CardsOf(Result.Chest);
        var columns = values.Length > 6 ? 5 : 3;
        var width = values.Length > 6 ? 170f : values.Length > 3 ? 176f : 270f;
        var (x, y) = (width + 24, width * 1.42f + 20);
        // Rounds up, so a row that is only partly filled counts: 7 cards in 5 columns give (7 + 4)
        // / 5 = 2.
        var rows = (values.Length + columns - 1) / columns;
        cards = [.. values.Select(value => new QuizmoorPickerGameButton { Multiplier = value, Picked = MultiplierPicked })];
        for (var i = 0; i < cards.Length; i++)
        {
            // Cards in this row, which centres a short last row. With 5 cards in 3 columns the
            // second row has 2, and they stand at -0.5 and 0.5 steps of 200, so at -100 and 100.
            var inRow = Math.Min(columns, values.Length - i / columns * columns);
            stage.Add(cards[i].View($"Card{i + 1}", width).At((i % columns - (inRow - 1) / 2f) * x, ((rows - 1) / 2f - i / columns) * y));
            // Comes after the card has been placed, because Deal takes the current position as the
            // goal of the flight.
            cards[i].Deal(from, i * DealGap);
        }
        lower.Add(Caption(Localization.Localize("pick_a_card", "Pick a card!"), 72));
    }

    void MultiplierPicked(QuizmoorPickerGameButton picked)
    {
        // A card has been picked already, so a second tap must not pay again.
        if (Result.Multiplier > 0)
            return;
        // Settled before any animation starts, and before the lines below read the amounts.
        Result.Pay(picked.Multiplier);
        // The counters learn of it when it flies.
        Currency.Coins.HoldBack(Result.Coins, this);
        // These sums must match those that Reveal lets fly later.
        Currency.Golden.HoldBack(Result.Stars + Result.BonusStars, this);
        foreach (var card in cards)
            card.Close();
        ClearLower();
        StartRoutine(Reveal(picked));
    }

    IEnumerator Reveal(QuizmoorPickerGameButton picked)
    {
        // Waits for the picked card's whole turn, 0.6 seconds. The others then turn together, and
        // their 0.6 seconds pass within LookSeconds.
        yield return picked.RevealMe(selected: true);
        foreach (var card in cards.Where(card => card != picked))
            card.RevealMe(selected: false);
        yield return Wait.Seconds(LookSeconds);
        // Clears trunk and cards to make room for the reward. The cards array stays filled, since
        // ShowReward still reads each Multiplier for the fan.
        foreach (var part in stage.Children.ToArray())
            part.Destroy();
        ShowReward();
        Theatre.ThrowStars(Object);
        AudioController.Sounds?.PlayGameSpecificSound("QuizmoorQuizCompleteCollect", 0);
        yield return Wait.Seconds(GainDelay);
        if (Result.Coins > 0)
            Currency.Coins.Fly(from: stage, amount: Result.Coins);
        if (Result.Stars + Result.BonusStars > 0)
            Currency.Golden.Fly(from: stage, amount: Result.Stars + Result.BonusStars);
    }

    void ShowReward()
    {
        // In a popup that was opened again, cards is empty and the fan shows the picked card
        // alone.
        stage.Add((Result.IsWon ? CardFan.View(Result.Multiplier, cards.Select(card => card.Multiplier)) : Subject()).At(0, 60));
        if (Result.Stars + Result.Coins + Result.BonusStars > 0)
            stage.Add(Gains().At(0, 40, Anchors.Bottom));
        ShowWayOn();
    }

    /// <summary>What a lost quiz was about, and how far it went.</summary>
    SceneObject Subject()
    {
        // A category that isn't found leaves the name blank, and without a current game the
        // progress is left out.
        const float width = 290;
        var name = Heading(SubCategory.Named(Result.Category)?.Name ?? "", 44, name: "Subject");
        name.Object.Size = new(width - 40, 100);
        var card = new SceneObject("subject")
        {
            CardFan.Face(width, CardFan.Paper), Icon(SubCategory.IconOf(Result.Category), 150).Object.At(0, 80), name.Object.At(0, -50),
            QuizmoorGameController.instance?.currentGame is { } quiz ? QuizmoorQuestionComplete.Progress(quiz, 30).At(0, -140) : null,
        };
        card.Size = new(width, width * CardFan.Height);
        return card;
    }

    SceneObject Gains() => new("gains")
    {
        CardFace(40), new Row { Spacing = 50, Padding = new(60, 22), Align = Align.Center },
        Gain(Currency.Golden, Result.Stars, Palette.Ink), Gain(Currency.Coins, Result.Coins, Palette.Ink), Gain(Currency.Golden, Result.BonusStars, Palette.DeepAccent),
    };

    void ShowWayOn()
    {
        if (QuizmoorDataParser.Instance.playerPersistence.GetSubCatProgress(Result.Category) is { isFinished: true })
            lower.Add(Pill(string.Format(Localization.Localize("category_rests_#", "You know all of {0}! It rests for a while."), Result.Category), 38, 0.9f, "Rests"));
        lower.Add(Chapter());
        // A due chapter reward takes the place of the button for the next quiz, so it is collected
        // before this popup leads on.
        lower.Add(ChapterReward.IsDue
            ? Push("Collect", Localization.Localize("collect_reward_upper", "COLLECT REWARD"), Tone.Action, CollectChapter, ButtonWidth, ButtonHeight, "gift")
            : Push("Continue", Result.IsWon ? Localization.Localize("next_quiz_upper", "NEXT QUIZ") : Localization.Localize("try_again_upper", "TRY AGAIN"), Tone.Action, NextQuiz, ButtonWidth, ButtonHeight)
                .WithPrice(Currency.Coins, QuizmoorEcon.Current.quizEntryCost));
        if (Features.Get<ChallengeFriendController>() is { IsOn: true, ChallengeToShare: not null } friends)
            lower.Add(Push("Challenge", Localization.Localize("challenge_friend_upper", "CHALLENGE A FRIEND"), Tone.Calm, friends.ShareChallenge, 640, 104, "handshake"));
    }

    /// <summary>Ten lamps at the foot of the stage.</summary>
    static SceneObject Chapter()
    {
        // While the reward is due, the finished chapter is shown instead of the one just begun:
        // with Chapter at 3 and ten lamps, the caption says 2, all lamps are lit and the count is
        // 10/10.
        var (done, all) = PlayMode.Progression.ChapterProgress;
        if (ChapterReward.IsDue)
            done = all;
        return new SceneObject("Chapter")
        {
            Plate(0.9f), new Row { Spacing = 30, Padding = new(44, 22), Align = Align.Center },
            Caption(string.Format(Localization.Localize("chapter_upper_#", "CHAPTER {0}"), PlayMode.Progression.Chapter - (ChapterReward.IsDue ? 1 : 0)), 44),
            Lamps.View(LampSize, Enumerable.Range(0, all).Select(i => i < done ? Lamps.Lit : Lamps.Dark), newest: done > 0 ? done - 1 : null),
            Caption($"{done}/{all}", 44),
        };
    }

    void CollectChapter()
    {
        // Has to come before this popup is opened again: Pay stores the current level, so IsDue
        // turns false and the button for the next quiz appears.
        ChapterReward.Pay();
        Popups.OpenNext(new QuizmoorRewardPopup { Closed = () => Popups.OpenNext(new QuizmoorLevelComplete { Result = Result }) });
        Close();
    }

    void NextQuiz()
    {
        // IsClosing is tested first, so a second tap while the popup closes never reaches the
        // payment. The callback brings the same result back for another try.
        if (IsClosing || !QuizEntry.Pay("QuizmoorQuizEntry", again: () => Popups.OpenNext(new QuizmoorLevelComplete { Result = Result })))
            return;
        Close();
        if (SceneDictator.IsInGameScene())
            LevelFlow.GoOn();
        else
            App.Meta.PlayGame();
    }
}
