/*
 * Runs the end of a chapter from its title to the closing of the window. Setup decides whether the
 * panel shows and whether it pays, then PlayStartAnims starts the effects and fades in reward and
 * button. Collecting plays the coins and closes when they have arrived, while the continue button
 * closes directly. Both ways end in Close, which hands over to LevelCompletePopup.
 */
namespace Game;

/// <summary>The end of a chapter. Its coins are on the player's account already: collecting them shows how they get there.</summary>
public partial class WGChapterClearPopup : Component
{
    const float RewardDelay = 1, RewardFade = 0.5f;

    public LevelCompletePopup levelCompletePopup = null!;
    public GridCoinCollectAnimationInstantiator coinsAnimControl = null!;
    public PushButton collectButton = null!, continueButton = null!;
    public OpacityGroup collectButtonCanvasGroup = null!, normalRewardCanvasGroup = null!;
    public Image normalRewardCoin = null!;
    public Label coinRewardAmount = null!, text_chapter = null!;
    public ClearStars stars = null!;

    /// <summary>
    /// Set by SetupRewards and used by both coin animations, so Setup must come before
    /// PlayStartAnims.
    /// </summary>
    decimal total_reward;
    bool rewardsAvailable;

    public static decimal GetRewardAmount() => App.getGameEcon.ChapterClearedReward;

    public void Setup(bool shouldBeShowing, bool showRewards)
    {
        Object.Active = shouldBeShowing;
        // Set before SetupRewards runs, which reads it for the coin display.
        rewardsAvailable = showRewards && shouldBeShowing;
        collectButton.Object.Active = rewardsAvailable;
        // A book that ends with its chapter brings no coins: the player still has to get on.
        continueButton.Object.Active = !rewardsAvailable;
        normalRewardCanvasGroup.Object.Active = rewardsAvailable;
        if (shouldBeShowing)
            SetupRewards();
    }

    public void SetupRewards()
    {
        total_reward = GetRewardAmount();
        coinRewardAmount.Text = "+" + total_reward.ToString(App.getGameEcon.numberFormatInt);
        text_chapter.Text = string.Format(Localization.Localize("chapter_#_complete", "Chapter {0} complete"), ChapterBookLogic.GetCurrentCumulativeChapter(-1) - 1);
        coinsAnimControl.SetEnabledByDefault(rewardsAvailable);
    }

    protected override void OnStarted()
    {
        collectButton.Clicked = OnCollectClicked;
        continueButton.Clicked = Close;
    }

    public void PlayStartAnims()
    {
        if (!IsActive)
            return;
        WGAudioController.Instance?.sound?.PlayGeneralSound(WGAudioDefinition.GeneralClip.ChapterComplete);
        stars.Play();
        // Takes the reward off the display for now: with 500 credits and a reward of 50 it shows
        // 450, and collecting counts up to 500.
        if (rewardsAvailable)
            coinsAnimControl.Set(App.Player.credits - total_reward);
        ParticleEffects.Confetti.PlayOn(Object, new(0, -Screen.Points.Y / 2));
        normalRewardCanvasGroup.FadeTo(1, RewardFade).After(RewardDelay);
        // Touches count only after 1.5 seconds, when the fade is complete.
        collectButtonCanvasGroup.FadeTo(1, RewardFade).After(RewardDelay).Then(() => collectButtonCanvasGroup.BlocksTouches = true);
    }

    /// <summary>Once: further presses wait for the coins to arrive.</summary>
    public void OnCollectClicked()
    {
        // A second press would start the coins again from the lower balance.
        if (!collectButton.Interactable)
            return;
        collectButton.Interactable = false;
        var balance = App.Player.credits;
        // Set before Play, so the callback is in place whenever the animation ends.
        coinsAnimControl.OnCompleteCallback = Close;
        coinsAnimControl.SetCoinStartPosition(normalRewardCoin.Object.WorldPosition);
        coinsAnimControl.Play(balance - total_reward, balance);
    }

    public void Close()
    {
        StopAllRoutines();
        levelCompletePopup.HandleWindowClose(chapterClear: true);
    }
}
