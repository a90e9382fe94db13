using Game;

namespace Cadrelles;

/// <summary>A wheel with a cabin for each level of the chapter. Those behind one are lit; the newest turns up to the top and lights up last.</summary>
public sealed class BigWheel : Component
{
    public const float Radius = 400;

    const float FromMiddle = 140, WideScale = 0.86f;

    const int Cabins = CadrellesGameEcon.LevelsPerChapter, Colours = 4;
    const float TurnSeconds = 1.2f, LightSeconds = 0.4f, RimSize = 920, CabinSize = 240, HookDrop = 34;

    readonly SceneObject rim = Part("wheel", RimSize, RimSize);
    readonly (SceneObject Dark, SceneObject Lit)[] cabins =
        [.. Enumerable.Range(0, Cabins).Select(i => (Part($"cabin-{Colours}", CabinSize, CabinSize), Part($"cabin-{i % Colours}", CabinSize, CabinSize)))];

    /// <summary>In cabins, clockwise.</summary>
    float turn;

    public static BigWheel View()
    {
        var wheel = new BigWheel();
        var view = new SceneObject("wheel") { wheel, Part("wheel-legs", 560, 640).At(0, -300), wheel.rim };
        foreach (var (dark, lit) in wheel.cabins)
        {
            lit.Add(new OpacityGroup { Alpha = 0 });
            view.Add(dark);
            view.Add(lit);
        }
        view.Size = new(RimSize);
        return wheel;
    }

    static SceneObject Part(string name, float width, float height)
    {
        var part = new SceneObject(name) { new Image(Resources.Sprite($"game/Cadrelles/{name}")) { Touchable = false } };
        part.Size = new(width, height);
        return part;
    }

    /// <summary>Puts it, or what it is in, where it stands on each stage.</summary>
    /// <param name="across">Where its middle is in a wide window.</param>
    public static void Place(SceneObject wheel, bool isWide, float across)
    {
        wheel.At(0, isWide ? 0 : FromMiddle, isWide ? Anchors.At(across, 0.47f) : Anchors.Center);
        wheel.Scale = new(isWide ? WideScale : 1);
    }

    /// <summary>As it was before the newest of these levels.</summary>
    /// <param name="done">Levels of the chapter.</param>
    public void ShowBefore(int done)
    {
        for (var i = 0; i < Cabins; i++)
            cabins[i].Lit.Get<OpacityGroup>()!.Alpha = i < done - 1 ? 1 : 0;
        Turn(done - 2);
    }

    /// <param name="done">Levels of the chapter, the newest included.</param>
    public void Play(int done, float delay)
    {
        ShowBefore(done);
        Tweens.To(() => turn, Turn, done - 1, TurnSeconds).Ease(Ease.InOutCubic).After(delay).On(this);
        var newest = cabins[done - 1].Lit;
        newest.FadeTo(1, LightSeconds).After(delay + TurnSeconds);
        newest.PunchScale(0.25f, LightSeconds * 1.5f, vibrato: 5).After(delay + TurnSeconds);
    }

    void Turn(float to)
    {
        turn = to;
        rim.Rotation = to * 360 / Cabins;
        for (var i = 0; i < Cabins; i++)
        {
            var (sin, cos) = MathF.SinCos((i - to) * MathF.Tau / Cabins);
            cabins[i].Dark.Position = cabins[i].Lit.Position = new(sin * Radius, cos * Radius - HookDrop);
        }
    }
}
