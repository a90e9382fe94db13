/*
 * Supplies a word-board title with its default parts: each factory method builds a new object, and
 * a subclass overrides those in which it differs. LoadLevels is the step that may finish later, so
 * callers go on in its callback and not after the call.
 */
using varnholt.Autopilot;

namespace Game;

/// <summary>A title whose levels are words on a board, found on a letter wheel.</summary>
public abstract class CrosswordTitle : Title
{
    /// <summary>The running one.</summary>
    public static CrosswordTitle Current => (CrosswordTitle)Running;

    /// <summary>The answers cross on a grid.</summary>
    public virtual bool IsCrossword => false;

    public override GoldenKind Golden => GoldenKind.Apples;
    public override PlayMode CreateProgression() => new NormalProgression();
    public override IEnumerable<Feature> CreateFeatures() => CrosswordFeatures.Create();
    public override Popup CreateRules() => new HowToPlayPopup();
    public override GameplayBehavior CreateGameplayBehavior() => new TandrelGameplayBehavior();
    public override MetaGameBehavior CreateMetaGameBehavior() => new TandrelMetaGameBehavior();
    public override HackBehavior CreateHackBehavior() => new TandrelHackBehavior();
    public override AutopilotGameplay CreateAutopilot() => new TandrelAutopilotGameplay();
    public override SceneObject ClipStory(FamilyTitle game, float seconds) => WheelClip.View(seconds);

    public override void LoadLevels(Action ready)
    {
        // With the library already initialised, ready runs before LoadLevels returns, so a caller
        // must be prepared for both timings.
        if (LevelLibrary.HasInitialized)
        {
            ready();
            return;
        }
        // Subscribing comes before Instance is touched, so an event raised during that call is
        // still heard. GoOn unsubscribes before calling ready, so later parses don't run the same
        // callback again.
        LevelLibrary.OnTKDataParseInit += GoOn;
        LevelLibrary.Instance.CallEmptyMethod();

        void GoOn()
        {
            LevelLibrary.OnTKDataParseInit -= GoOn;
            ready();
        }
    }

    /// <param name="group">Of players.</param>
    public virtual LevelFiles LevelsFor(string group, string folder) => new(folder, WordGroup: null, HasCurves: true);

    public virtual AnswerBoard CreateBoard() => new();

    /// <summary>Takes a new player by the hand.</summary>
    public virtual TutorialDemoWindow CreateTutorial() => new TandrelTutorialDemoWindow();
}
