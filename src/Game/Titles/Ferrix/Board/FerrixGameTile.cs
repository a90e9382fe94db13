using Game;

namespace Ferrix;

/// <summary>Something in a column. What it may do is decided elsewhere: it only moves and shows itself.</summary>
public abstract class FerrixGameTile : Component
{
    const float MoveUpSeconds = 0.35f, SinkDelay = 0.035f, Squash = 0.07f, SquashSeconds = 0.26f;

    /// <summary>In points a second.</summary>
    protected virtual float fallSpeed => 2000;

    /// <summary>How fast it sinks when something below it has gone.</summary>
    const float SinkSpeed = 700;

    bool initialised;
    Tween? move;

    public char myCharacter { get; private set; }

    /// <summary>That holds it.</summary>
    public FerrixGameColumn? column { get; internal set; }

    /// <summary>0 at the bottom; -1 when it has left its column.</summary>
    public int RowIndex => column?.myTiles.Index().Where(tile => tile.Item == this).Select(tile => tile.Index).DefaultIfEmpty(-1).First() ?? -1;

    /// <summary>Of its latest move, with the pause before it.</summary>
    public float FallAnimationDuration { get; private set; }

    /// <summary>Where it is, or on its way to.</summary>
    public float RestsAt { get; private set; } = float.NaN;

    public virtual bool IsLetter => true;

    public virtual void SetLetter(char letter) => myCharacter = letter;

    public virtual void SetDimension(Vector2 size) => Object.Size = size;

    /// <param name="initial">Dropped in from above.</param>
    public void FallToPosition(float yPos, bool initial, bool moveUp)
    {
        move?.Kill();
        var way = MathF.Abs(Object.Y - yPos);
        var seconds = moveUp ? MoveUpSeconds : way / (initial ? fallSpeed : SinkSpeed);
        // A stack sinks softly: each a moment after the one below.
        var delay = initial || moveUp ? 0 : MathF.Max(0, RowIndex) * SinkDelay;
        (FallAnimationDuration, RestsAt) = (seconds + delay, yPos);
        if (!initialised)
        {
            initialised = true;
            Object.GetOrAdd<OpacityGroup>().Alpha = 0;
            Object.FadeTo(1, seconds);
        }
        move = Object.MoveTo(new(0, yPos), seconds).Ease(initial ? Ease.OutQuad : Ease.InSine).After(delay).Then(Land);
    }

    /// <summary>At once, such as in a window of another size.</summary>
    public void Put(float yPos)
    {
        move?.Kill();
        RestsAt = yPos;
        Object.Position = new(0, yPos);
    }

    /// <summary>Leaves its column, and its record with it.</summary>
    public virtual void HideTile()
    {
        column?.RemoveTile(this);
        Object.Active = false;
    }

    protected virtual void Land() => Object.PunchScale(new Vector2(Squash, -Squash), SquashSeconds, vibrato: 6);
}
