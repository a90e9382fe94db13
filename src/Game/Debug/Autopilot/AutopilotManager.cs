using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Game;

namespace varnholt.Autopilot;

/// <summary>
/// Plays the game by itself, as a curious person does: it looks for levels to play and for what it has tapped least, through the same fingers as a
/// script. What goes wrong on the way is reported.
/// </summary>
public sealed partial class AutopilotManager : Singleton<AutopilotManager>
{
    readonly List<string> instructions = [];
    readonly ConcurrentQueue<LogEntry> errors = [];
    readonly AutopilotMemory memory;
    readonly AutopilotReport report;
    readonly BalanceWatch balances;
    readonly TextWatch texts;
    readonly Random random;
    readonly string folder;
    readonly double seconds;
    AutopilotGameplay? gameplay;
    double lastAction, settledAt;

    /// <param name="folder">For what it remembers and reports.</param>
    /// <param name="seconds">How long the visit lasts.</param>
    AutopilotManager(string folder, double seconds)
    {
        (this.folder, this.seconds) = (folder, seconds);
        memory = AutopilotMemory.Read(folder);
        memory.Visits++;
        random = new(memory.Visits);
        report = new(folder, memory);
        balances = new(report, memory.Balances);
        texts = new(report);
    }

    /// <summary>Starts a visit before the game does. Gives the steps, to be played as any other script.</summary>
    public static ScriptSource Begin(string folder, double seconds)
    {
        var player = new AutopilotManager(folder, seconds);
        Scenes.Kept.Add(new SceneObject("Autopilot") { player });
        return new Lines(player);
    }

    AutopilotGameplay Gameplay => gameplay ??= Title.Running.CreateAutopilot();

    public void AddInstruction(IEnumerable<string> newInstructions, bool clearPrevious)
    {
        if (clearPrevious)
            instructions.Clear();
        instructions.AddRange(newInstructions);
    }

    public override void InitMonoSingleton()
    {
        Log.Written += TrackError;
        Currency.Changed += balances.Note;
        SceneDictator.Instance.OnSceneLoaded += OnSceneChange;
    }

    protected override void OnDestroyed()
    {
        Log.Written -= TrackError;
        Currency.Changed -= balances.Note;
    }

    protected override void OnQuit()
    {
        Remember();
        report.Tracker?.TrackStop();
    }

    protected override void OnAfterFrame()
    {
        TellErrors();
        if (App.HasAppStarted)
            balances.Check();
    }

    void OnSceneChange(SceneType scene)
    {
        settledAt = Clock.Now + SecondsToSettle;
        instructions.Clear();
        report.Tracker ??= AutopilotTracker.Create();
        // From a finished level on to the next one.
        if (scene == SceneType.Game)
            LevelFlow.instance?.Ended += () => AddInstruction(["Continue"], clearPrevious: true);
    }

    /// <summary>On whatever thread it was.</summary>
    void TrackError(LogEntry entry)
    {
        if (entry.Kind >= LogKind.Error)
            errors.Enqueue(entry);
    }

    void TellErrors()
    {
        while (errors.TryDequeue(out var entry))
            report.Add(Digits().Replace($"{entry.Text.Split('\n')[0]} {entry.Stack.Split('\n').FirstOrDefault(line => line.Contains("Game."))}", "#"), $"{entry.Kind}: {entry.Text}\n{entry.Stack}");
    }

    void Remember()
    {
        TellErrors();
        memory.SecondsPlayed += Clock.RealNow;
        memory.LeftAt = DateTimeCheat.Device.GetUtcNow();
        memory.Write(folder);
    }

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits();

    sealed class Lines(AutopilotManager player) : ScriptSource
    {
        readonly IEnumerator<string> lines = player.Visit().GetEnumerator();

        public override bool IsAtEnd => false;
        public override bool NeedsTime => player.IsIdle;

        public override bool TryTake(out string line)
        {
            var goesOn = lines.MoveNext();
            line = lines.Current;
            if (goesOn)
                player.report.AddStep(line);
            return goesOn;
        }

        /// <summary>What was about to be tapped may have gone by then: a person just goes on.</summary>
        public override void OnFailed(ScriptException failure) => player.report.AddStep($"# {failure.Message}");
    }
}
