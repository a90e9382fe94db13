namespace Game;

/// <summary>What a title does for joy.</summary>
public partial class Skin
{
    /// <summary>Comes over the screen when a board is finished, and goes by itself before the level's end is shown.</summary>
    /// <param name="words">Where they stand, in points of the screen.</param>
    public virtual SceneObject? Joy(IReadOnlyList<Box> words) => null;

    /// <summary>The level's end waits as long for it, or until a tap.</summary>
    public float JoySeconds { get; init; }

    /// <summary>Fills the screen without taking touches, and ends after so many seconds.</summary>
    protected static SceneObject Show(float seconds, params ReadOnlySpan<SceneObject> parts)
    {
        var shown = new SceneObject("joy") { new Canvas { Order = Depth.Flights }, new OpacityGroup { Alpha = 0, BlocksTouches = false } }.Fill();
        foreach (var part in parts)
            shown.Add(part);
        const float fade = 0.3f;
        new Sequence().Append(shown.FadeTo(1, fade)).Wait(seconds - 2 * fade).Append(shown.FadeTo(0, fade)).On(shown).Then(shown.Destroy);
        return shown;
    }
}
