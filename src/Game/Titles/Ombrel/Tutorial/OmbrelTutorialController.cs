/*
 * Teaches the word game step by step, driven by the controller's events. Each loaded level goes
 * through CheckTutorial, which chooses by player level and by the flags in seen: the swiping hand
 * on level 1, a message on level 2, then the hint offer, the removal of tiles and long words.
 * Lessons that wait for an event unsubscribe once they have been given, set their flag and save
 * it.
 */
using Game;

namespace Ombrel;

/// <summary>Explains each rule where the player first meets it, in one short sentence. What was seen is kept.</summary>
public sealed class OmbrelTutorialController : Component
{
    const string Key = "kve_ftxu_finished";
    const int LongWord = 6, LevelsBetweenOffers = 3;
    const float HandDelay = 1.2f, ArrowSeconds = 4;

    sealed class Seen
    {
        public bool basic_ftux_finished, tile_removed_ftux_finished, random_letters_reward_ftux_finished, extra_word_ftux_finished;
    }

    /// <summary>
    /// If nothing can be read, a new Seen has every flag false, so all lessons are still to come.
    /// </summary>
    readonly Seen seen = Json.Read<Seen>(Preferences.GetText(Key)) ?? new();
    readonly SwipingHand hand = new();
    readonly SceneObject area = new SceneObject("area").Fill();
    OmbrelGameController controller = null!;

    public required OmbrelUIGrid Grid { get; init; }

    public static SceneObject View(OmbrelUIGrid grid)
    {
        var tutorial = new OmbrelTutorialController { Grid = grid };
        return new SceneObject("Tutorial") { tutorial, new Canvas { Order = Depth.Flights }, tutorial.area, SwipingHand.View(tutorial.hand) }.Fill();
    }

    static int Level => App.Meta.PlayerLevel;

    protected override void OnCreated()
    {
        // The controller has to exist before this component is created, since its events start
        // every lesson.
        controller = OmbrelGameController.Instance!;
        controller.Loaded += CheckTutorial;
        if (!seen.extra_word_ftux_finished)
            controller.OnExtraWordPaid += ExplainExtraWord;
    }

    void CheckTutorial(OmbrelLevel level)
    {
        // This flag is set only with the long-word lesson, the last one. From then on nothing
        // below runs, the hint offer included.
        if (seen.basic_ftux_finished)
            return;
        if (Level == 1)
        {
            TeachSwipe(level);
            return;
        }
        if (Level == 2)
            Say("kve_ftux_message_2", "Each word made gives a free random letter!");
        var hintLevel = App.getGameEcon.hintTutorialLevel;
        // With a hint level of 5 the offer can come at levels 5, 8 and 11, for as long as hints
        // are free and none has been used.
        if (GameEcon.IsEnabledAndLevelMet(Level, hintLevel) && (Level - hintLevel) % LevelsBetweenOffers == 0 && OmbrelGameController.IsHintFree && !Prefs.HasUsedHint())
            Popups.Open(new OmbrelHintButtonDemoPopup());
        // One lesson at a time: long words wait for a level loaded after the removal lesson was
        // given, and for one that has a word of at least six letters.
        if (!seen.tile_removed_ftux_finished)
            controller.OnWordSubmitted += ExplainRemoval;
        else if (level.Words.Keys.Any(word => word.Length >= LongWord))
        {
            Say("kve_ftux_message_4", "6-7 letter words give 2 free random letters!");
            seen.random_letters_reward_ftux_finished = seen.basic_ftux_finished = true;
            Save();
        }
    }

    /// <summary>The hand goes on until a finger takes over.</summary>
    void TeachSwipe(OmbrelLevel level)
    {
        Say("kve_ftux_message_1", "Swipe to make words!");
        Trace();
        // Holding the grid hides the hand; letting go starts the delay anew.
        Grid.Touched += isHeld =>
        {
            if (isHeld)
                hand.Leave();
            else
                Trace();
        };

        // The conditions are checked when the delay is over, not when it starts, because the
        // player may have touched the grid or finished the level by then. A word without a path on
        // the grid shows no hand.
        void Trace() => After(HandDelay, () =>
        {
            if (controller.IsPlaying && !Grid.IsHeld && controller.AvailableWords.Count > 0 && Grid.PathOf(controller.AvailableWords[0]) is { } path)
                hand.Trace(path);
        });
    }

    void ExplainRemoval(int cleared)
    {
        // A word that cleared nothing, or left no word to find, is no occasion for the lesson; the
        // subscription stays for the next one.
        if (cleared == 0 || controller.AvailableWords.Count == 0)
            return;
        controller.OnWordSubmitted -= ExplainRemoval;
        Say("kve_ftux_message_3", "Tiles go away when you don’t need them");
        seen.tile_removed_ftux_finished = true;
        Save();
    }

    /// <summary>Points at the letter that a word brought which nobody had asked for.</summary>
    void ExplainExtraWord(Cell cell)
    {
        controller.OnExtraWordPaid -= ExplainExtraWord;
        var tooltip = TutorialTooltip.View(area, Localization.Localize("kve_extra_word", "An extra word! It brought you this letter."), 620);
        area.Add(tooltip.Object);
        // The tooltip is laid out at once, so that pointing at the cell works with its final size.
        Layouts.RebuildNow(tooltip.Object);
        tooltip.PointAt(cell.Object);
        // It stays for 4 seconds, fades within 0.3 and is destroyed only then.
        tooltip.Object.FadeTo(0, 0.3f).After(ArrowSeconds).Then(tooltip.Object.Destroy);
        seen.extra_word_ftux_finished = true;
        Save();
    }

    static void Say(string key, string text) => GameplayMessage.instance?.ShowMessage(Localization.Localize(key, text));

    void Save()
    {
        Preferences.SetText(Key, Json.Write(seen));
        PreferenceSaver.SavePlayerPrefs();
    }
}
