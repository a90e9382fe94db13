using static Game.Look;

namespace Game;

/// <summary>
/// Something that sits on a hidden letter of a row, for who finds the word. When another word is found, or its letter is shown, it jumps to the next
/// hidden letter; behind the last one it is gone. It never covers a letter, nor another tile.
/// </summary>
public sealed class RowTile : Component
{
    const float Margin = 0.06f, HopSeconds = 0.35f, FlightSeconds = 0.9f, FlightSize = 150, Bow = 0.25f;

    public required AnswerRow Row { get; init; }
    public required string Icon { get; init; }

    /// <summary>It has come to another letter, or to none: then it is lost.</summary>
    public required Action<int?> Moved { get; init; }

    /// <summary>The row is full.</summary>
    public required Action Won { get; init; }

    Cell cell = null!;
    bool mustMove;

    /// <summary>The first letter from there on that is hidden and free.</summary>
    public static int? FreeLetter(AnswerRow row, int from)
    {
        for (var i = from; i < row.cells.Count; i++)
            if (!row.cells[i].isShown && !row.cells[i].Object.Children.Any(part => part.Has<RowTile>()))
                return i;
        return null;
    }

    public void PutOn(int letter)
    {
        var picture = Look.Icon(Icon, 100).Object.Named("picture");
        Stretch(picture, 0);
        var tile = new SceneObject("EventTile") { this, picture };
        Stretch(tile, Margin);
        cell = Row.cells[letter];
        cell.Object.Add(tile);
        Cover();
    }

    public void MoveOn() => mustMove = true;

    protected override void OnFrame()
    {
        if (Row.isShown)
            Won();
        else if (mustMove || cell.isShown)
            Hop();
    }

    /// <summary>To the event's badge, or up and away where there is none.</summary>
    public void FlyTo(LiveEvent one, Action arrived)
    {
        Uncover();
        var flying = Look.Icon(Icon, FlightSize).Object;
        (AnswerBoard.instance!.Object.Scene ?? Scenes.Active)!.Add(new SceneObject("EventTile on its way") { new Canvas { Order = Depth.Flights }, flying }.Fill());
        flying.ScreenPosition = Object.ScreenPosition;
        flying.Scale = new(Object.Width * Object.ScreenScale / FlightSize);
        Object.Destroy();
        var flight = new Sequence().Append(flying.ScaleTo(1.2f, 0.3f).Ease(Ease.OutBack));
        var badge = EventBadge.Show(one);
        if (badge != null)
            flight.Append(flying.FlyTo(badge, FlightSeconds, Bow).Ease(Ease.InOutQuad)).Join(flying.ScaleTo(0.6f, FlightSeconds));
        else
            flight.Append(flying.ScaleTo(0, 0.3f));
        flight.On(flying).Then(() =>
        {
            if (badge.Exists())
                ParticleEffects.StarBurst.PlayOn(badge);
            flying.Parent!.Destroy();
            arrived();
        });
    }

    void Hop()
    {
        mustMove = false;
        var next = FreeLetter(Row, Row.cells.IndexOf(cell) + 1);
        Uncover();
        if (next is { } letter)
        {
            cell = Row.cells[letter];
            var from = Object.ScreenPosition;
            Object.MoveTo(cell.Object);
            Stretch(Object, Margin);
            Cover();
            Leap(from);
        }
        else
        {
            ParticleEffects.Puff.PlayOn(cell.Object);
            Object.Destroy();
        }
        Moved(next);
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
        if (cell.isStarred)
            cell.HideStarred();
    }

    void Uncover()
    {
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
