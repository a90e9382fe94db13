namespace Game;

/// <summary>The end of a chapter. Its coins are on the player's account already: collecting them shows how they get there.</summary>
public partial class ChapterClearPopup : Component
{
    const float RewardDelay = 1, RewardFade = 0.5f, BonusDelay = 2, PrizeDelay = 0.2f, PrizeSeconds = 0.5f;

    public LevelCompletePopup levelCompletePopup = null!;
    public PushButton collectButton = null!, continueButton = null!;
    public OpacityGroup collectButtonCanvasGroup = null!, normalRewardCanvasGroup = null!;
    public Image prize = null!, normalRewardCoin = null!;
    public Label coinRewardAmount = null!, text_chapter = null!;
    public ClearStars stars = null!;

    /// <summary>In place of the plain reward while a feature adds to it.</summary>
    public ChapterBonusGroup bonusGroup = null!;

    ChapterBonus? bonus;
    decimal total_reward;
    bool rewardsAvailable;

    public static decimal GetRewardAmount() => App.getGameEcon.ChapterClearedReward;

    public void Setup(bool shouldBeShowing, bool showRewards)
    {
        bonusGroup.Hide();
        Object.Active = shouldBeShowing;
        rewardsAvailable = showRewards && shouldBeShowing;
        collectButton.Object.Parent!.Active = rewardsAvailable;
        // A book that ends with its chapter brings no coins: the player still has to get on.
        continueButton.Object.Parent!.Active = !rewardsAvailable;
        normalRewardCanvasGroup.Object.Active = false;
        prize.Sprite = Resources.Sprite(rewardsAvailable ? "icons/gift" : "icons/trophy");
        prize.Object.Scale = Vector2.Zero;
        text_chapter.Text = string.Format(Localization.Localize("chapter_#_complete", "Chapter {0} complete"), Prefs.currentChapter - 1);
        if (rewardsAvailable)
            SetupRewards();
    }

    /// <summary>Also when the player has joined a feature on this screen.</summary>
    public void SetupRewards()
    {
        bonus = ChapterBonus.All.FirstOrDefault();
        var reward = GetRewardAmount();
        total_reward = reward + (bonus?.Paid ?? 0);
        normalRewardCanvasGroup.Object.Active = bonus == null;
        coinRewardAmount.Text = "+" + reward.ToString(App.getGameEcon.numberFormatInt);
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
        stars.Play();
        prize.Object.ScaleTo(1, PrizeSeconds).Ease(Ease.OutBackBy(2.2f)).After(PrizeDelay).Then(() => prize.Object.PunchRotation(7, PrizeSeconds, vibrato: 5));
        ParticleEffects.Confetti.PlayOn(Object, new(0, -Screen.Points.Y / 2));
        normalRewardCanvasGroup.FadeTo(1, RewardFade).After(RewardDelay);
        if (bonus != null)
            bonusGroup.Reveal();
        collectButtonCanvasGroup.FadeTo(1, RewardFade).After(bonus == null ? RewardDelay : BonusDelay).Then(() => collectButtonCanvasGroup.BlocksTouches = true);
    }

    /// <summary>Once: further presses wait for the coins to arrive. A bonus follows the chapter's own coins.</summary>
    public void OnCollectClicked()
    {
        if (!collectButton.Interactable)
            return;
        collectButton.Interactable = false;
        var extra = bonus?.Paid ?? 0;
        Currency.Coins.Fly(bonus != null ? bonusGroup.regularCoin : normalRewardCanvasGroup.Object, total_reward - extra, then: extra == 0 ? Close
            : () => Currency.Coins.Fly(bonusGroup.bonusCoin, extra, then: Close));
    }

    public void Close()
    {
        StopAllRoutines();
        levelCompletePopup.HandleWindowClose(chapterClear: true);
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
