namespace Game;

/// <summary>The end of a chapter. Its coins are on the player's account already: collecting them shows how they get there.</summary>
public partial class ChapterClearPopup : Component
{
    const float RewardDelay = 1, RewardFade = 0.5f, BonusDelay = 2, PrizeDelay = 0.2f, PrizeSeconds = 0.5f;

    public LevelCompletePopup levelCompletePopup = null!;
    public GridCoinCollectAnimationInstantiator coinsAnimControl = null!;
    public PushButton collectButton = null!, continueButton = null!;
    public OpacityGroup collectButtonCanvasGroup = null!, normalRewardCanvasGroup = null!;
    public Image prize = null!, normalRewardCoin = null!;
    public Label coinRewardAmount = null!, text_chapter = null!;
    public ClearStars stars = null!;

    /// <summary>In place of the plain reward while one of these events runs.</summary>
    public ChapterBonusGroup vipRewardGroup = null!, galaRewardGroup = null!;

    ChapterBonus? bonus;
    ChapterBonusGroup? bonusGroup;
    decimal total_reward;
    bool rewardsAvailable;

    public static bool VIPPartyCanShow => ChapterBonus.OfParty != null;
    public static bool GoldenGalaCanShow => GoldenGalaHandler.Instance is { } gala && !gala.EventCompleted();

    public static decimal GetRewardAmount() => App.getGameEcon.ChapterClearedReward;

    public void Setup(bool shouldBeShowing, bool showRewards)
    {
        vipRewardGroup.Hide();
        galaRewardGroup.Hide();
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
        coinsAnimControl.SetEnabledByDefault(rewardsAvailable);
    }

    /// <summary>Also when the player has joined one of the events on this screen.</summary>
    public void SetupRewards()
    {
        (bonus, bonusGroup) = VIPPartyCanShow ? (ChapterBonus.OfParty, vipRewardGroup) : GoldenGalaCanShow ? (ChapterBonus.OfGala, galaRewardGroup) : (null, null);
        var reward = GetRewardAmount();
        total_reward = reward + (bonus?.Paid ?? 0);
        normalRewardCanvasGroup.Object.Active = bonus == null;
        coinRewardAmount.Text = "+" + reward.ToString(App.getGameEcon.numberFormatInt);
        bonusGroup?.Show(reward, bonus!);
    }

    protected override void OnEnabled()
    {
        collectButton.Interactable = true;
        SubscriptionManager.Instance?.purchaseResult += OnTicketPurchase;
    }

    protected override void OnDisabled() => SubscriptionManager.Instance?.purchaseResult -= OnTicketPurchase;

    protected override void OnStarted()
    {
        collectButton.Clicked = OnCollectClicked;
        continueButton.Clicked = Close;
        vipRewardGroup.bonusButton.Clicked = OnVipButtonClicked;
        galaRewardGroup.bonusButton.Clicked = OnGalaButtonClicked;
    }

    public void PlayStartAnims()
    {
        if (!IsActive)
            return;
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ChapterComplete);
        if (rewardsAvailable)
            coinsAnimControl.Set(App.Player.credits - total_reward);
        stars.Play();
        prize.Object.ScaleTo(1, PrizeSeconds).Ease(Ease.OutBackBy(2.2f)).After(PrizeDelay).Then(() => prize.Object.PunchRotation(7, PrizeSeconds, vibrato: 5));
        ParticleEffects.Confetti.PlayOn(Object, new(0, -Screen.Points.Y / 2));
        normalRewardCanvasGroup.FadeTo(1, RewardFade).After(RewardDelay);
        bonusGroup?.Reveal();
        collectButtonCanvasGroup.FadeTo(1, RewardFade).After(bonus == null ? RewardDelay : BonusDelay).Then(() => collectButtonCanvasGroup.BlocksTouches = true);
    }

    /// <summary>Once: further presses wait for the coins to arrive. A bonus follows the chapter's own coins.</summary>
    public void OnCollectClicked()
    {
        if (!collectButton.Interactable)
            return;
        collectButton.Interactable = false;
        var (balance, extra) = (App.Player.credits, bonus?.Paid ?? 0);
        Fly(bonusGroup?.regularCoin ?? normalRewardCanvasGroup.Object, balance - total_reward, balance - extra, then: extra == 0 ? Close
            : () => Fly(bonusGroup!.bonusCoin, balance - extra, balance, then: Close));
    }

    public void OnVipButtonClicked() =>
        App.Meta.ShowFlyout<VipPartyEventInfoPopup>()?.Init(levelComplete: true, onCloseAction: SetupRewards);

    public void OnGalaButtonClicked()
    {
        var title = App.Meta;
        if (ChapterBonus.OfGala is { IsEarned: true })
        {
            title.ShowFlyout<GoldenGalaInfoPopup>();
            return;
        }
        SubscriptionManager.subEntryPoint = TrackerPurchasePoints.GT_Golden_Gala_chapter_complete;
        title.ShowFlyout<SubscriptionPopup>();
    }

    public void Close()
    {
        StopAllRoutines();
        levelCompletePopup.HandleWindowClose(chapterClear: true);
    }

    void Fly(SceneObject from, decimal before, decimal after, Action then)
    {
        coinsAnimControl.OnCompleteCallback = then;
        coinsAnimControl.EnableCoinExpansion(bonus == null);
        coinsAnimControl.SetCoinStartPosition(from.WorldPosition);
        coinsAnimControl.Play(before, after);
    }

    /// <summary>Who buys the gala's ticket here gets its bonus for this chapter too, which the level's end couldn't pay yet.</summary>
    internal void OnTicketPurchase(bool hasSucceeded)
    {
        if (!rewardsAvailable)
            return;
        var before = bonus;
        SetupRewards();
        if (bonusGroup == galaRewardGroup && before is { IsEarned: false } && bonus is { IsEarned: true } earned)
            App.Player.AddCredits(earned.Reward, GameController.ChapterRewardSource, externalParams: new() { [earned.TrackedAs] = earned.Reward });
    }
}
