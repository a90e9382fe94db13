using Game;

namespace Tessim;

/// <summary>Where pieces of the tray can be thrown away.</summary>
public sealed class TrashPlace(SceneObject icon) : Singleton<TrashPlace>
{
    const float Slant = 12, SlantSeconds = 0.1f;

    /// <summary>Off during a lesson that isn't about it.</summary>
    public bool IsOpen { get; set; } = true;

    public bool Takes(Vector2 screen) => IsOpen && IsActive && Object.ContainsScreenPoint(screen);

    public void Wobble() => new Sequence().Append(icon.TurnTo(Slant, SlantSeconds)).Append(icon.TurnTo(-Slant, 2 * SlantSeconds)).Append(icon.TurnTo(0, SlantSeconds)).On(icon);

    public void Shake() => icon.ShakeRotation(2 * Slant, 0.6f, vibrato: 12);
}
