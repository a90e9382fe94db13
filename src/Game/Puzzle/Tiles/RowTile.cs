using static Game.Look;

namespace Game;

/// <summary>
/// Something that sits on a hidden letter of a row, for who finds the word. When another word is found it jumps to the next hidden letter; behind the last
/// one it is gone, unless a feature saves it. It makes room for hints, and covers neither a letter nor another tile.
/// </summary>
public sealed class RowTile : Component
{
    const float Margin = 0.06f, HopSeconds = 0.35f, FlightSeconds = 0.9f, FlightSize = 150, LiftSeconds = 0.3f, Bow = 0.25f;
    const string Warnings = "tile_warnings";
    const int MostWarnings = 3;

    public required AnswerRow Row { get; init; }

    /// <summary>Makes its picture, for a side of this length.</summary>
    public required Func<float, SceneObject> Picture { get; init; }

    /// <summary>It came by luck, although none was due.</summary>
    public bool IsExtra { get; init; }

    /// <summary>For a tap on it.</summary>
    public Action? Tapped { get; init; }

    /// <summary>It has come to another letter, or to none: then it is lost.</summary>
    public required Action<int?> Moved { get; init; }

    /// <summary>The row is full.</summary>
    public required Action Won { get; init; }

    Cell cell = null!;
    Action? tappedBefore;
    bool mustMove, isAway;

    /// <summary>The first letter from there on that is hidden and free.</summary>
    public static int? FreeLetter(AnswerRow row, int from)
    {
        for (var i = from; i < row.cells.Count; i++)
            if (!row.cells[i].isShown && !row.cells[i].Object.Children.Any(part => part.Has<RowTile>()))
                return i;
        return null;
    }

    public static bool IsOn(AnswerRow row) => row.cells.Exists(cell => cell.Object.Children.Any(part => part.Get<RowTile>() is { } tile && tile.Row == row));

    public void PutOn(int letter)
    {
        cell = Row.cells[letter];
        var picture = Picture(cell.Object.Width * (1 - 2 * Margin)).Named("picture");
        Stretch(picture, 0);
        var tile = new SceneObject("EventTile") { this, picture };
        Stretch(tile, Margin);
        cell.Object.Add(tile);
        Cover();
        Features.Tell(feature => feature.OnTilePlaced(IsExtra));
    }

    public void MoveOn() => mustMove = true;

    protected override void OnFrame()
    {
        if (isAway)
            return;
        if (Row.isShown)
            Won();
        else if (mustMove || cell.isShown)
            Hop();
    }

    /// <summary>Takes it off the board, ready to fly.</summary>
    public SceneObject Lift()
    {
        Uncover();
        var flying = Picture(FlightSize);
        (AnswerBoard.instance!.Object.Scene ?? Scenes.Active)!.Add(new SceneObject("EventTile on its way") { new Canvas { Order = Depth.Flights }, flying }.Fill());
        flying.ScreenPosition = Object.ScreenPosition;
        flying.Scale = new(Object.Width * Object.ScreenScale / FlightSize);
        flying.ScaleTo(1.2f, LiftSeconds).Ease(Ease.OutBack);
        Object.Destroy();
        return flying;
    }

    /// <summary>Up and away where there is no target.</summary>
    public void FlyTo(SceneObject? target, Action arrived)
    {
        var flying = Lift();
        var flight = new Sequence().Wait(LiftSeconds);
        if (target != null)
            flight.Append(flying.FlyTo(target, FlightSeconds, Bow).Ease(Ease.InOutQuad)).Join(flying.ScaleTo(0.6f, FlightSeconds));
        else
            flight.Append(flying.ScaleTo(0, 0.3f));
        flight.On(flying).Then(() =>
        {
            if (target.Exists())
                ParticleEffects.StarBurst.PlayOn(target);
            flying.Parent!.Destroy();
            arrived();
        });
    }

    void Hop()
    {
        // A hint takes only its place: it may go back to an earlier letter.
        var next = FreeLetter(Row, Row.cells.IndexOf(cell) + 1) ?? (mustMove ? null : FreeLetter(Row, 0));
        mustMove = false;
        if (next == null && IsSaved())
            return;
        Uncover();
        if (next is { } letter)
        {
            cell = Row.cells[letter];
            var from = Object.ScreenPosition;
            Object.MoveTo(cell.Object);
            Stretch(Object, Margin);
            Cover();
            Leap(from);
            if (FreeLetter(Row, letter + 1) == null)
                Warn();
        }
        else
        {
            ParticleEffects.Puff.PlayOn(cell.Object);
            Object.Destroy();
        }
        Moved(next);
    }

    /// <summary>Behind its last letter it would be lost: it trembles, and says so at first.</summary>
    void Warn()
    {
        Object.Add(new Beckoning());
        if (Preferences.GetInt(Warnings) >= MostWarnings)
            return;
        Preferences.SetInt(Warnings, Preferences.GetInt(Warnings) + 1);
        DynamicToolTip.Announce(this, Localization.Localize("tile_warning", "Find this word now, or it gets away!"));
    }

    /// <summary>It is away until the feature that saves it brings it back to the same letter.</summary>
    bool IsSaved()
    {
        isAway = true;
        if (Features.Any(feature => feature.SavesPiece(cell.Object, Return)))
        {
            Object.Find("picture")!.Active = !isAway;
            return true;
        }
        return isAway = false;
    }

    void Return()
    {
        if (!this.Exists())
            return;
        isAway = mustMove = false;
        var picture = Object.Find("picture")!;
        picture.Active = true;
        picture.Scale = Vector2.Zero;
        picture.ScaleTo(1, HopSeconds).Ease(Ease.OutBack);
    }

    void Leap(Vector2 from)
    {
        var picture = Object.Find("picture")!;
        var canvas = Object.Add(new Canvas { Order = Depth.Flights });
        picture.ScreenPosition = from;
        picture.MoveTo(Vector2.Zero, HopSeconds).Ease(Ease.OutQuad).Then(() =>
        {
            canvas.Destroy();
            picture.PunchScale(0.2f, 0.3f, vibrato: 4);
        });
    }

    void Cover()
    {
        if (Tapped != null)
            (tappedBefore, cell.CellClickedAction) = (cell.CellClickedAction, Tapped);
        if (cell.isStarred)
            cell.HideStarred();
    }

    void Uncover()
    {
        if (Tapped != null)
            cell.CellClickedAction = tappedBefore;
        if (cell is { isStarred: true, isShown: false })
            cell.ShowStarred();
    }

    /// <summary>It follows the size of its letter.</summary>
    static void Stretch(SceneObject part, float margin)
    {
        part.Anchors = new(new(margin), new(1 - margin));
        part.Position = part.SizeDelta = Vector2.Zero;
    }
}
