using static Game.Look;

namespace Game;

/// <summary>A level's end that belongs to one title: it says how far the chapter is, hands over the gift at its end, and leads on.</summary>
public abstract class OwnLevelClear : Popup
{
    const float ButtonWidth = 780, ButtonHeight = 190;

    protected readonly int played = App.Meta.PlayerLevel - 1;
    protected readonly bool isChapterComplete = PlayMode.Current.IsChapterComplete;

    readonly int levelsPerChapter = PlayMode.Current.ChapterProgress.All;

    protected OwnLevelClear() => Closed = isChapterComplete ? LevelFlow.GoOnToNextChapter : LevelFlow.GoOn;

    public override IWindowFamily? Family => WindowManager.Instance;
    public override WindowBackgroundType Backdrop => WindowBackgroundType.EXCLUSIVE;
    protected override bool HasSound => false;

    protected int Chapter => (played - 1) / levelsPerChapter + 1;

    /// <summary>Levels of its chapter that are done, the one just played included.</summary>
    protected int Done => (played - 1) % levelsPerChapter + 1;

    /// <summary>Holds the gift at a chapter's end.</summary>
    protected abstract SceneObject Prize { get; }

    /// <summary>All that the level has earned is on the player's account.</summary>
    protected internal override void OnBackKey() => App.Meta.OnClickHome();

    protected override void OnStarted() =>
        AudioController.Sounds?.PlayGeneralSound(isChapterComplete ? AudioDefinition.GeneralClip.ChapterComplete : AudioDefinition.GeneralClip.LevelComplete);

    protected Label ChapterName(float size) => Caption(string.Format(Localization.Localize("chapter_upper_#", "CHAPTER {0}"), Chapter), size);

    protected PushButton WayOn()
    {
        var text = isChapterComplete ? Localization.Localize("collect_upper", "COLLECT") : $"{Localization.Localize("level_upper", "LEVEL")} {App.Meta.PlayerLevel}";
        PushButton button = null!;
        button = Push("Continue", text, Tone.Action, () => GoOn(button), ButtonWidth, ButtonHeight);
        return button;
    }

    protected static void Place(SceneObject part, Anchors anchors, float x, float y, float scale = 1)
    {
        part.At(x, y, anchors);
        part.Scale = new(scale);
    }

    void GoOn(PushButton button)
    {
        if (!isChapterComplete)
        {
            Close();
            return;
        }
        button.Interactable = false;
        AudioController.Sounds?.PlayGameSpecificSound("Unlock", 0);
        ParticleEffects.StarBurst.PlayOn(Prize);
        Currency.Coins.Fly(Prize, App.getGameEcon.ChapterClearedReward, departure: Departure.Thrown, then: Close);
    }
}
