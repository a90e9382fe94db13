using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>
/// The features' ways in, around the lobby's one strong action: a column on each side and a bar at the bottom, or in wide windows one bar for all. They follow their features as those open
/// or go.
/// </summary>
public sealed class FeatureButtons : FrameSkipper
{
    public const float ColumnWidth = 236;

    const float BelowTitle = 650, LastFromBottom = 250, Gap = 24;

    const float BarFromBottom = 34, NarrowestPlace = 180, WidestPlace = 216, BarPadding = 28, ScrolledPlace = 204, WideBarFromBottom = 46;

    const double SecondsToSettle = 1.5;

    readonly List<UnlockableUIElement> elements = [];
    float firstFromTop;
    SceneObject bar = null!;
    bool isOneBar;

    public FeatureButtons() => framesToSkip = 60;

    /// <param name="firstFromTop">Where the columns begin. They run down to the bar.</param>
    public static SceneObject View(float firstFromTop = BelowTitle) => View(new FeatureButtons { firstFromTop = firstFromTop });

    /// <summary>For a lobby whose ground is to be seen whole: all of them along its lower edge, to be scrolled where they are many.</summary>
    public static SceneObject InOneBar() => View(new FeatureButtons { isOneBar = true });

    static SceneObject View(FeatureButtons buttons) => new SceneObject("FeatureButtons") { buttons }.Fill().Arrange(buttons.Build);

    protected override void OnCreated() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnLocalize));

    protected override void OnStarted() => StartRoutine(AnnounceOne());

    protected override void OnResized() => Spread();

    void OnLocalize() => UpdateLogic();

    /// <summary>When the player has time to look. Should more have opened, the next visit tells of them.</summary>
    IEnumerator AnnounceOne()
    {
        yield return Wait.Seconds(SecondsToSettle);
        yield return Wait.For(() => !Popups.AreShown);
        elements.Find(element => element.IsNew)?.Announce();
    }

    protected override void UpdateLogic()
    {
        elements.ForEach(element => element.Refresh());
        bar.Active = bar.GetAllBelow<UnlockableUIElement>(includeInactive: true).Any(element => element.Object.Active);
        Spread();
    }

    void Build(bool isWide)
    {
        foreach (var part in Object.Children.ToArray())
            part.Destroy();
        elements.Clear();
        var entrances = Features.Collect(feature => feature.LobbyButtons).ToLookup(button => button.Place);
        if (isWide)
            bar = WideBar([.. entrances[LobbyPlace.Left], .. entrances[LobbyPlace.Right], .. entrances[LobbyPlace.Bar]]);
        else if (isOneBar)
            bar = Bar([.. entrances[LobbyPlace.Bar], .. entrances[LobbyPlace.Right], .. entrances[LobbyPlace.Left]], scrolls: true);
        else
        {
            Object.Add(Column([.. entrances[LobbyPlace.Left]], Anchors.TopLeft, ColumnWidth / 2));
            Object.Add(Column([.. entrances[LobbyPlace.Right]], Anchors.TopRight, -ColumnWidth / 2));
            bar = Bar([.. entrances[LobbyPlace.Bar]]);
        }
        Object.Add(bar);
        Spread();
    }

    /// <summary>More buttons than fit stand closer and smaller.</summary>
    SceneObject Column(IReadOnlyList<LobbyButton> entrances, Anchors side, float x)
    {
        var column = new SceneObject("column") { new Column { Spacing = Gap } };
        foreach (var entrance in entrances)
            column.Add(Keep(EntranceView.Round(entrance, arrivesFrom: -MathF.Sign(x) * ColumnWidth, delay: 0.2f + 0.07f * column.Children.Count)));
        column.Pivot = new(0.5f, 1);
        var needed = entrances.Count(entrance => entrance.StateInLobby != UiLockedState.Hidden) * (EntranceView.RoundHeight + Gap);
        column.Scale = new(MathF.Min(1, (Screen.DesignHeight - firstFromTop - LastFromBottom) / needed));
        return column.At(x, -firstFromTop, side);
    }

    SceneObject Bar(IReadOnlyList<LobbyButton> entrances, bool scrolls = false)
    {
        const float width = Screen.DesignWidth - 2 * 40;
        var room = (width - 2 * BarPadding) / Math.Max(1, entrances.Count(entrance => !scrolls || entrance.StateInLobby != UiLockedState.Hidden));
        if (scrolls && room < NarrowestPlace)
            room = ScrolledPlace;
        var row = new SceneObject("bar") { new Row { Padding = new(BarPadding, 0) } };
        foreach (var entrance in entrances)
            row.Add(Keep(EntranceView.InBar(entrance, MathF.Min(WidestPlace, room))));
        if (scrolls)
        {
            var view = new SceneObject("entrances") { new ScrollView { ScrollsX = true, ScrollsY = false }, row }.Fill(10, 0, 10);
            row = new SceneObject("bar") { view };
            row.Size = new(width, EntranceView.BarHeight);
        }
        row.Add(CardFace(64));
        row.Add(new Arrival(0.24f, fromY: -260));
        row.Pivot = new(0.5f, 0);
        return row.At(0, BarFromBottom, Anchors.Bottom);
    }

    /// <summary>From edge to edge.</summary>
    SceneObject WideBar(IEnumerable<LobbyButton> entrances)
    {
        var row = new SceneObject("bar") { CardFace(64), new Row(), new Arrival(0.24f, fromY: -260) };
        foreach (var entrance in entrances)
            row.Add(Keep(EntranceView.InWideBar(entrance)));
        row.Anchors = Anchors.StretchBottom;
        row.Pivot = new(0.5f, 0);
        (row.SizeDelta, row.Position) = (new(-2 * Stage.Margin, EntranceView.BarHeight), new(0, WideBarFromBottom));
        return row;
    }

    /// <summary>The space between the places of a wide bar is even, and of one that would scroll if there were more of them.</summary>
    void Spread()
    {
        if (!Screen.IsWide && !isOneBar)
            return;
        var row = Screen.IsWide ? bar : bar.Find("entrances/bar")!;
        var places = row.Children.Where(place => place.Active).ToArray();
        var gap = (bar.Width - places.Sum(place => place.Width)) / (places.Length + 1);
        var group = row.Get<Row>()!;
        if (Screen.IsWide)
            group.Spacing = gap;
        else
            (group.Spacing, group.Padding) = (MathF.Max(0, gap), new(MathF.Max(BarPadding, gap), 0));
    }

    SceneObject Keep(UnlockableUIElement element)
    {
        elements.Add(element);
        element.Refresh();
        return element.Object;
    }
}
