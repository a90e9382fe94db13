/*
 * Runs the forest screen, where the player spends acorns on trees. ShowForest rebuilds the trees
 * from the player's saved data, and Refresh rebuilds the plate and the buttons from the state of
 * ZentivoForestManager, which decides what can be done. Grow spends through the manager first and
 * then plays the seeds and the growth, followed by Refresh and Teach in that order. When the
 * forest is full, ContinueNextForest moves the player on and lets the list popup show it, and the
 * new trees appear when that popup closes.
 */
using System.Collections;
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>
/// The player's forest, where acorns become trees. What can be done there follows from the forest itself: open its chest, grow or mend a tree, or go on to the
/// next forest.
/// </summary>
public sealed class ZentivoForestUI : SceneInstance<ZentivoForestUI>
{
    const float FromBottom = 150, ButtonHeight = 190, HintDelay = 2, PraiseSeconds = 2.5f;
    const int Seeds = 3;
    const float SeedSeconds = 0.6f, SeedApart = 0.08f, SeedSize = 70;

    ZentivoForestContent content = null!;
    SceneObject place = null!, buttons = null!, congratulations = null!;
    ForestPlate plate = null!;
    PushButton grow = null!;
    Label growText = null!, costText = null!;
    /// <summary>
    /// The tip and the hand belong to the lesson; Teach removes both at its start and sets them
    /// again only while they are needed.
    /// </summary>
    TutorialTooltip? tip;
    SceneObject? hand;

    static ZentivoForestManager forest => ZentivoForestManager.Instance!;
    static ZentivoPlayer player => ZentivoPlayer.Instance;

    [Scene("game/Zentivo/ForestScene")]
    static void View(Scene scene)
    {
        var screen = new ZentivoForestUI();
        scene.Add(new SceneObject("ForestScreen") { screen, screen.View() }.Fill());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    SceneObject View()
    {
        var home = Disc("Home", "home", 58);
        home.Clicked = GoHome;
        var plateView = ForestPlate.View(() => ShowForests());
        plate = plateView.Get<ForestPlate>()!;
        congratulations = Pill(Localization.Localize("znv_forest_grown_upper", "FOREST GROWN!"), 84, name: "Congratulations").Object;
        congratulations.Active = false;
        place = new SceneObject("ForestPlace").Fill();
        buttons = new("Buttons") { new Row { Spacing = 32 } };
        return new SceneObject("Screen")
        {
            place,
            Stage.View("Tools",
                InRow(20, MenuButton.View(), home).At(178, -TopLine, Anchors.TopLeft),
                InRow(56, CounterView.Of(Currency.Golden, () => Popups.Open(new ZentivoAcornInfoPopup())), CounterView.Of(Currency.Coins)).At(-326, -TopLine, Anchors.TopRight),
                ForestPlate.OnTop(plateView, fromTop: 262),
                congratulations.Arrange(isWide => congratulations.At(0, isWide ? -280 : -460, Anchors.Top)),
                buttons.Arrange(isWide => buttons.At(0, isWide ? 140 : FromBottom, Anchors.Bottom))),
        }.Fill();
    }

    protected override void OnStarted()
    {
        RaidAttackManager.Instance?.FlushPlayerData();
        // Registered by name, so the method must keep the name under which the notification is
        // sent.
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnPlayerDataUpdated));
        ShowForest();
        // Those that the list shows first.
        foreach (var near in Enumerable.Range(Math.Max(1, forest.CurrentForestID - 1), 5))
            _ = ForestPainter.Thumbnail(near);
        // The player may have left a full forest without going on, so the screen moves on by
        // itself after two seconds. Otherwise the lesson gets its turn.
        if (forest.IsAtMaxGrowth && !forest.IsAtLastForest)
            After(HintDelay, ContinueNextForest);
        else
            After(0.4f, Teach);
    }

    protected override void OnEnabled() => DeviceKeypressManager.AddBackAction(OnAndroidBackButtonClicked);
    protected override void OnDisabled() => DeviceKeypressManager.RemoveBackAction(OnAndroidBackButtonClicked);

    void OnAndroidBackButtonClicked()
    {
        // Registered anew before anything else, so the key still has a handler when this press is
        // ignored during loading or under a blocking popup.
        DeviceKeypressManager.AddBackAction(OnAndroidBackButtonClicked);
        if (!App.Meta.IsLoadingScene() && !Popups.BlockGame)
            GoHome();
    }

    static void GoHome() => App.Meta.LoadScene(SceneType.Lobby, immediate: false);

    /// <summary>The server has brought back the forest of another device.</summary>
    void OnPlayerDataUpdated() => ShowForest();

    void ShowForest()
    {
        // Everything in the place is thrown away, including seeds still in flight, since the
        // forest may be a different one now.
        foreach (var old in place.Children.ToArray())
            old.Destroy();
        content = new(player.currentForestID, player.forestMapData);
        place.Add(ZentivoForestContent.View(content));
        // The buttons hang on the stumps themselves, so they vanish with the trees at the next
        // rebuild.
        foreach (var stump in content.Trees.Where(tree => tree.GrowthState == TreeStatus.Damaged))
            stump.Object.Add(MendButton(stump));
        Refresh();
    }

    /// <summary>Over a tree that somebody has chopped.</summary>
    SceneObject MendButton(ZentivoTree stump)
    {
        var mend = Disc("Fix", "hammer", 52);
        mend.Clicked = () =>
        {
            mend.Object.Destroy();
            Grow(stump.Index);
        };
        mend.Object.Scale = new(ForestStage.Scale);
        // Sits at 60 percent of the stump's height: 120 above the foot of one that is 200 tall.
        return mend.Object.At(0, stump.Object.Height * 0.6f, Anchors.Bottom);
    }

    /// <summary>What can be done now.</summary>
    void Refresh()
    {
        plate.Refresh();
        foreach (var old in buttons.Children.ToArray())
            old.Destroy();
        // The order matters: an uncollected chest comes before growing, and growing before the
        // next forest. In the last forest, once it is full and its chest is taken, none of the
        // three applies and only Play remains.
        if (!forest.IsForestChestCollected)
            buttons.Add(Wide("Chest", Localization.Localize("znv_open_chest_upper", "OPEN CHEST"), Tone.Action, OpenChest, "chest-gold"));
        else if (!forest.IsAtMaxGrowth)
            buttons.Add(GrowButton());
        else if (!forest.IsAtLastForest)
            buttons.Add(Wide("NextForest", Localization.Localize("znv_next_forest_upper", "NEXT FOREST"), Tone.Action, ContinueNextForest, "map"));
        buttons.Add(Push<ButtonPlayGame>("Play", "", Tone.Forward, 370, ButtonHeight - 30));
    }

    static PushButton Wide(string name, string text, Tone tone, Action clicked, string icon) => Push(name, text, tone, clicked, 560, ButtonHeight - 30, icon);

    SceneObject GrowButton()
    {
        growText = Caption(forest.CurrentForestContainsDamagedTrees ? Localization.Localize("znv_fix_upper", "FIX") : Localization.Localize("znv_grow_upper", "GROW"), 84, "Text");
        costText = Caption(LocalNumbers.Show(forest.CurrentGrowthCost), 64, "Cost");
        // Too few acorns only make the button calm and stop its beckoning. It can still be
        // pressed, and Grow then opens the popup that sends the player to a level.
        var isEnough = player.acorns >= forest.CurrentGrowthCost;
        grow = Push("Grow", "", isEnough ? Tone.Action : Tone.Calm, Grow, 560, ButtonHeight);
        grow.Object.Add(InRow(34, growText, InRow(8, Icon("acorn", 74), costText)).At(0, 8));
        return new SceneObject("GrowPlace") { new Beckoning { Enabled = isEnough }, new Row(), grow };
    }

    /// <summary>
    /// With -1 no tree is asked for; the id that AddGrowth returns tells which one grew.
    /// </summary>
    void Grow() => Grow(tree: -1);

    void Grow(int tree)
    {
        if (forest.IsAtMaxGrowth)
            return;
        // A full forest has been ruled out above, so null is answered as a lack of acorns.
        if (forest.AddGrowth(tree) is not { } grown)
        {
            Popups.Open(new ZentivoNotEnoughAcornsPopup());
            return;
        }
        // The tree may have been mended with the big button, in which case its own hammer is still
        // there.
        content.Trees[grown.id].Object.Find("Fix")?.Destroy();
        // The start position is read now, because Refresh below destroys this button and makes
        // another.
        StartRoutine(Sow(grow.Object.ScreenPosition, content.Trees[grown.id].Object));
        content.Grow(grown.id);
        // Handed to the content as an animation and not started here, so the praise goes through
        // the same place as the tree's growth.
        if (forest.IsAtMaxGrowth)
            content.AddAnimation(Celebrate);
        // Must come before Teach, which hangs its hand on the new button.
        Refresh();
        Teach();
    }

    /// <summary>The acorns fly to where the tree will stand.</summary>
    IEnumerator Sow(Vector2 from, SceneObject tree)
    {
        // The seeds start 0.08 seconds apart, and the last lands after about 2 * 0.08 + 0.6 = 0.76
        // seconds. Their third value for FlyTo is 0.25, 0.05 and -0.15, so they don't share one
        // path.
        for (var i = 0; i < Seeds; i++)
        {
            var seed = Icon("acorn", SeedSize).Object;
            place.Add(seed);
            seed.ScreenPosition = from;
            seed.FlyTo(tree, SeedSeconds, 0.25f - 0.2f * i).Ease(Ease.InOutQuad).Then(seed.Destroy);
            seed.ScaleTo(0.5f, SeedSeconds);
            yield return Wait.Seconds(SeedApart);
        }
    }

    IEnumerator Celebrate()
    {
        congratulations.Active = true;
        congratulations.Scale = Vector2.Zero;
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
        ThrowConfetti(place);
        // The routine waits for the words to appear but not for them to go: they shrink 2.5
        // seconds later on their own, while the last forest's popup can open already.
        yield return congratulations.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
        // Then the forest is to be seen whole.
        congratulations.ScaleTo(0, 0.4f).Ease(Ease.InBack).After(PraiseSeconds).Then(() => congratulations.Active = false);
        if (forest.IsAtLastForest)
            Popups.Open(new ZentivoNoMoreForestPopup());
    }

    /// <summary>
    /// Taking the chest changes which button is due, so the buttons are rebuilt when the popup
    /// closes.
    /// </summary>
    void OpenChest() => Popups.Open(new ZentivoForestRewardChestPopup { Closed = Refresh });

    void ShowForests() => Popups.Open(new ZentivoForestListPopup());

    /// <summary>The way there is seen on the list; the forest is the player's already.</summary>
    void ContinueNextForest()
    {
        // Both the button and the delayed call in OnStarted come here; if the manager refuses,
        // nothing is shown.
        if (!forest.ContinueNextForest())
            return;
        RaidAttackManager.Instance?.FlushPlayerData();
        Popups.Open(new ZentivoForestListPopup { IsUnlocking = true, Closed = ShowForest });
    }

    /// <summary>Two trees with a hand that shows the way; from then on the player knows.</summary>
    void Teach()
    {
        hand?.Destroy();
        tip?.Object.Destroy();
        (hand, tip) = (null, null);
        // The lesson ends for good once the player is past the first forest, has two growths, has
        // learned it before, or has no grow button to point at.
        if (forest.CurrentForestID > 1 || forest.CurrentForestGrowth >= 2 || player.Knows(TutorialId.ForestUI_2) || !grow.Exists())
        {
            player.Learn(TutorialId.ForestUI_2);
            return;
        }
        // Learned at once, so the first entry is tracked a single time however often Teach runs.
        if (!player.Knows(TutorialId.InitialAcorn))
        {
            player.Learn(TutorialId.InitialAcorn);
            App.Tracker.track("Initial Forest Entry", new() { ["Forest Tutorial Clickthrough"] = AmplitudePluginHelper.LastFeatureAccessPoint == FeatureAccessPoints.znv_level_clear_forest_button });
        }
        // The lesson isn't marked as learned here, so it comes back when there are enough acorns.
        if (player.acorns < forest.CurrentGrowthCost)
            return;
        // Words come only before the first growth; for the second the hand alone has to do.
        if (forest.CurrentForestGrowth == 0)
        {
            tip = TutorialTooltip.View(Object, Localization.Localize("znv_grow_first", "Acorns become trees!"));
            Object.Add(tip.Object);
            // Pointing is put off, and tip is looked up again then, as another Teach may have
            // cleared it in the meantime.
            After(0, () => tip?.PointAt(grow.Object));
        }
        hand = TappingHand.View();
        grow.Object.Add(hand.At(60, -30));
    }
}
