using Engine;
using Game;
using varnholt.Autopilot;
using static varnholt.Autopilot.AutopilotTools;

namespace Trials;

/// <summary>
/// Taps everything on every screen that can be reached from the lobby, wins what is played there, and looks what it does: a button must have an effect, and a
/// screen a way back and texts that can be read.
/// </summary>
/// <param name="level">Of the player.</param>
/// <param name="folder">For a picture of each screen, and for its texts.</param>
/// <param name="playsGames">Also the small ones, which are the same from every title.</param>
sealed class Walker(int level, string folder, bool playsGames) : ScriptSource
{
    const int MostSteps = 2500, MostStepsHome = 12, Tries = 2;

    /// <summary>Seconds after a tap at which it is looked for an effect: its button has come to rest by then.</summary>
    static readonly double[] looks = [0.8, 1.2];

    /// <summary>Nothing may happen where a list is short, a letter is missing, a swipe is wanted, or the shelf is there already.</summary>
    static readonly string[] mayRest = ["scroll", "list", "entrances", "Slot", "Cell", "Tile", "Board", "Fan", "TapArea", "StoredPet", "Bubble", "Hole", "credits", "gems"];

    /// <summary>These end the game, or the player, or make all other texts foreign.</summary>
    static readonly string[] feared = ["Quit", "DeleteAccount", "en", "es"];

    readonly Dictionary<string, Dictionary<string, Way>> screens = [];
    readonly List<Way> walked = [];
    readonly Random random = new(1);
    IEnumerator<string>? lines;
    bool isOver, hasFailed;

    public List<string> Faults { get; } = [];

    public string Report => $"{screens.Count} screens, {screens.Sum(screen => screen.Value.Count(way => way.Value.Taps > 0))} of {screens.Sum(screen => screen.Value.Count)} buttons tapped";

    public override bool IsAtEnd => isOver;

    /// <summary>A page was shown in the browser.</summary>
    public bool HasLeft { get; set; }

    public override bool TryTake(out string line)
    {
        var goesOn = (lines ??= Walk().GetEnumerator()).MoveNext();
        line = lines.Current;
        isOver |= !goesOn;
        if (goesOn && !line.StartsWith("wait"))
            File.AppendAllText(Path.Combine(folder, "steps.txt"), $"{line}\t# {ScreenName}\n");
        return goesOn;
    }

    /// <summary>What was to be tapped has gone: the next try may find it.</summary>
    public override void OnFailed(ScriptException failure)
    {
        File.AppendAllText(Path.Combine(folder, "steps.txt"), $"# {failure.Message}\n");
        hasFailed = true;
    }

    IEnumerable<string> Walk()
    {
        yield return "until Play";
        if (level > 0)
            yield return $"set Level {level}";
        yield return "wait 3";
        for (var step = 0; step < MostSteps; step++)
        {
            while (IsLoading)
                yield return "wait 0.5";
            var here = ScreenName;
            if (screens.TryAdd(here, []))
                foreach (var line in LookAround(here))
                    yield return line;
            var deeds = playsGames || SceneDictator.GetActiveSceneType() != SceneType.Minigame ? Deeds() : [];
            foreach (var route in deeds.Keys)
                screens[here].TryAdd(route, new());
            var untried = deeds.Keys.FirstOrDefault(route => !screens[here][route].IsTried);
            if (untried == null)
                foreach (var absent in screens[here].Values.Where(way => !way.IsTried))
                    absent.Misses++;
            var next = untried != null ? Try(screens[here][untried], deeds[untried])
                : FindWay(here) is { } known ? Follow(screens[here][known], deeds.GetValueOrDefault(known, []))
                : IsHome ? null : GoHome();
            if (next == null)
                break;
            foreach (var line in next)
                yield return line;
        }
        foreach (var (screen, ways) in screens)
            Faults.AddRange(ways.Where(way => way.Value is { Taps: > 0, HasEffect: false } && !MayRest(way.Key)).Select(way => $"{screen}: {way.Key} does nothing"));
        yield return "quit";
    }

    /// <summary>A screen that is seen for the first time.</summary>
    IEnumerable<string> LookAround(string here)
    {
        yield return "wait 1";
        var unreadable = TextFaults.Find();
        yield return "wait 1";
        if (ScreenName == here)
            Faults.AddRange(TextFaults.Find().Intersect(unreadable).Select(fault => $"{here}: {fault}"));
        yield return $"picture {Path.Combine(folder, here)}.png";
        File.AppendAllLines(Path.Combine(folder, "texts.txt"), [$"{here}: {string.Join(" | ", Texts())}"]);
        if (WindowFamilies.InFront?.CurrentWindow?.Object is { } popup && popup.GetAllBelow<Label>().Count() == 1 && popup.GetAllBelow<Button>().ToArray() is [{ Object.Name: "Close" }])
            Faults.Add($"{here}: it has nothing but a heading");
    }

    static bool MayRest(string route) => mayRest.Any(name => route.Split('/')[^1].StartsWith(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>What can be done here, and how, by what tells it from others.</summary>
    Dictionary<string, string[]> Deeds()
    {
        var deeds = new Dictionary<string, string[]>();
        foreach (var button in Elements.Tappable().Select(element => new AutopilotButton(element)).Where(button => button.CanBePressed && !feared.Contains(button.Element.Name)))
            deeds.TryAdd(button.Route, [.. button.Use(random)]);
        if (!Popups.AreShown && FeatureScreens.Current == null && Scenes.FindAll<IPlayable>().Any(played => played.IsOpen))
            deeds["solve"] = ["solve"];
        return deeds;
    }

    IEnumerable<string> Try(Way way, string[] deed)
    {
        walked.ForEach(taken => taken.Walks = 0);
        walked.Clear();
        var (here, before) = (ScreenName, Sight.Take());
        yield return "wait 0.5";
        var still = Sight.Take();
        var restless = before.ChangesTo(still);
        HasLeft = hasFailed = false;
        foreach (var line in deed)
            yield return line;
        if (hasFailed)
        {
            way.Misses++;
            yield break;
        }
        way.Taps++;
        foreach (var seconds in looks)
        {
            yield return FormattableString.Invariant($"wait {seconds}");
            way.HasEffect |= HasLeft || ScreenName != here || still.ChangesTo(Sight.Take()).Except(restless).Any();
        }
        way.LeadsTo = ScreenName;
    }

    IEnumerable<string> Follow(Way way, string[] deed)
    {
        walked.Add(way);
        way.Walks++;
        foreach (var line in deed)
            yield return line;
        yield return "wait 1.5";
        if (deed.Length > 0)
            way.LeadsTo = ScreenName;
    }

    /// <summary>The first step to the nearest screen with something left to be tried.</summary>
    string? FindWay(string from)
    {
        var (firsts, waiting) = (new Dictionary<string, string?> { [from] = null }, new Queue<string>([from]));
        while (waiting.TryDequeue(out var screen))
            foreach (var (route, way) in screens[screen])
                if (way.CanBeWalked && screens.TryGetValue(way.LeadsTo!, out var ways) && firsts.TryAdd(way.LeadsTo!, firsts[screen] ?? route))
                {
                    if (ways.Values.Any(other => !other.IsTried))
                        return firsts[way.LeadsTo!];
                    waiting.Enqueue(way.LeadsTo!);
                }
        return null;
    }

    IEnumerable<string> GoHome()
    {
        var from = ScreenName;
        for (var step = 0; step < MostStepsHome && !IsHome; step++)
        {
            yield return step % 3 == 2 ? "key Escape" : StepHome;
            yield return "wait 1.5";
            while (IsLoading)
                yield return "wait 0.5";
        }
        if (!IsHome)
            Faults.Add($"{from}: there is no way home, it ended on {ScreenName}");
    }

    static IEnumerable<string> Texts() => Scenes.AllObjects().Where(Elements.IsVisible).SelectMany(element => element.GetAll<Label>())
        .Where(label => label.Alpha > 0 && label.Text.Length > 1).Select(label => label.Text.ReplaceLineEndings(" "));

    /// <summary>Something that can be done on a screen.</summary>
    sealed class Way
    {
        /// <summary>How often it may be taken in vain to get to something new.</summary>
        const int MostWalks = 8;

        /// <summary>How often it may be looked for where it was seen once.</summary>
        const int MostMisses = 3;

        public int Taps, Walks, Misses;
        public bool HasEffect;
        public string? LeadsTo;

        public bool IsTried => HasEffect || Taps >= Tries || Misses >= MostMisses;
        public bool CanBeWalked => LeadsTo != null && Walks < MostWalks;
    }
}
