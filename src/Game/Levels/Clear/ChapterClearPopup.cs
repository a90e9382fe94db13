namespace Game;

/// <summary>The end of a chapter. Its coins are on the player's account already: the gift that bursts shows how they get there.</summary>
public partial class ChapterClearPopup : Component
{
    const float ShakeSeconds = 0.5f, ShakeDegrees = 16, Swollen = 1.3f, VanishSeconds = 0.12f;
    const int ResultsInRow = 4, MostResults = 2 * ResultsInRow;

    public LevelCompletePopup levelCompletePopup = null!;
    public PushButton collectButton = null!, continueButton = null!;
    public SceneObject normalReward = null!;
    public Label coinRewardAmount = null!, text_chapter = null!;

    /// <summary>The gift, or the trophy of a finished book.</summary>
    public Crest crest = null!;

    /// <summary>What the last level has brought.</summary>
    public SceneObject earned = null!;

    /// <summary>In place of the plain reward while a feature adds to it.</summary>
    public ChapterBonusGroup bonusGroup = null!;

    /// <summary>What comes between the last press and the way on, such as a choice. It is given what goes on.</summary>
    public Action<Action>? Farewell;

    ChapterBonus? bonus;
    decimal total_reward;
    bool rewardsAvailable;

    public static decimal GetRewardAmount() => App.getGameEcon.ChapterClearedReward;

    public void Setup(bool shouldBeShowing, bool showRewards)
    {
        Object.Active = shouldBeShowing;
        rewardsAvailable = showRewards && shouldBeShowing;
        if (!shouldBeShowing)
            return;
        bonusGroup.Hide();
        collectButton.Object.Parent!.Active = rewardsAvailable;
        // A book that ends with its chapter brings no coins: the player still has to get on.
        continueButton.Object.Parent!.Active = !rewardsAvailable;
        normalReward.Active = false;
        crest.Set([new(rewardsAvailable ? "gift" : "trophy", "")]);
        foreach (var row in LevelResult.All.Where(result => result.Text.Length > 0).Take(MostResults).Chunk(ResultsInRow))
            earned.Add(Look.InRow(22, [.. row.Select(result => (SceneObject?)Line(result))]));
        earned.Active = earned.Children.Count > 0;
        text_chapter.Text = PlayMode.Current.ChapterDone;
        if (rewardsAvailable)
            SetupRewards();
    }

    /// <summary>Also when the player has joined a feature on this screen.</summary>
    public void SetupRewards()
    {
        // There is room for one: others that were earned are among the chapter's coins.
        var bonuses = ChapterBonus.All.OrderByDescending(one => one.IsEarned).ToList();
        bonus = bonuses.FirstOrDefault();
        var reward = GetRewardAmount() + bonuses.Skip(1).Sum(one => one.Paid);
        total_reward = reward + (bonus?.Paid ?? 0);
        normalReward.Active = bonus == null;
        coinRewardAmount.Text = "+" + LocalNumbers.Show(reward);
        if (bonus != null)
            bonusGroup.Show(reward, bonus);
    }

    protected override void OnEnabled() => collectButton.Interactable = true;

    protected override void OnStarted()
    {
        collectButton.Clicked = OnCollectClicked;
        continueButton.Clicked = Close;
        bonusGroup.bonusButton.Clicked = () => bonus?.Explain?.Invoke(PayNewBonus);
    }

    public void PlayStartAnims()
    {
        if (!IsActive)
            return;
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ChapterComplete);
        Look.ThrowConfetti(Object);
        crest.Play();
        if (bonus != null)
            bonusGroup.Reveal();
    }

    /// <summary>Once: the gift opens, and further presses only hurry its coins. A bonus follows the chapter's own.</summary>
    public void OnCollectClicked()
    {
        if (!collectButton.Interactable)
            return;
        collectButton.Interactable = false;
        collectButton.Object.Parent!.FadeTo(0, VanishSeconds);
        ShowWayOn(collectButton.Object.Parent!);
        var gift = crest.Main;
        gift.ShakeRotation(ShakeDegrees, ShakeSeconds, fade: false);
        gift.ScaleTo(Swollen, ShakeSeconds).Ease(Ease.InQuad).Then(() => Burst(gift));
    }

    /// <summary>While the coins fly, the place of the next chapter is named where the button was.</summary>
    static void ShowWayOn(SceneObject button)
    {
        if (Landscapes.NameOf(Background.Current) is not { Length: > 0 } place)
            return;
        var name = Look.Heading(place, 72, name: "next");
        name.Font = Skin.Current.NameFont;
        name.FitLine(72, 40);
        name.Object.Size = new(680, 96);
        var text = Look.InColumn(2, Look.Paragraph(Localization.Localize("next_place", "Next:"), 44), name);
        text.Add(new LayoutItem { Ignored = true });
        text.Add(new Arrival(VanishSeconds, fromY: -50));
        button.Parent!.Add(text.At(0, 0));
    }

    void Burst(SceneObject gift)
    {
        AudioController.Sounds?.PlayGameSpecificSound("Unlock", 0);
        ParticleEffects.StarBurst.PlayOn(gift.Parent!, gift.Position);
        (ParticleEffects.Confetti with { Burst = 70 }).PlayOn(gift.Parent!, gift.Position);
        var extra = bonus?.Paid ?? 0;
        Currency.Coins.Fly(gift, total_reward - extra, departure: Departure.Thrown, then: extra == 0 ? Close : () => Currency.Coins.Fly(bonusGroup.bonusCoin, extra, then: Close));
        gift.ScaleTo(0, VanishSeconds);
    }

    public void Close()
    {
        if (Farewell is { } farewell)
        {
            Farewell = null;
            farewell(Close);
            return;
        }
        StopAllRoutines();
        levelCompletePopup.Close();
    }

    /// <summary>Who joins a feature here gets its bonus for this chapter too, which the level's end couldn't pay yet.</summary>
    internal void PayNewBonus()
    {
        if (!rewardsAvailable)
            return;
        var before = bonus;
        SetupRewards();
        if (before is { IsEarned: false } && bonus is { IsEarned: true } earned)
        {
            Currency.Coins.Pay(earned.Reward, PlayMode.Current.ChapterRewardSource, details: new() { [earned.TrackedAs] = earned.Reward });
            Currency.Coins.HoldBack(earned.Reward, until: this);
        }
    }
}
