using static Game.Look;

namespace Game;

/// <summary>How all counters look: a dark plate with the number, the icon over its left end.</summary>
public static class CounterView
{
    public const float Height = 84;

    const float Width = 256, IconSize = 108, NumberSize = 50;

    /// <summary>Between a counter and the screen's edges.</summary>
    static readonly Vector2 inset = new(48, TopLine - Height / 2);

    /// <param name="tapped">In place of what a tap does elsewhere.</param>
    public static SceneObject Of(Currency currency, Action? tapped = null) =>
        View(new() { Currency = currency, Value = () => currency.Shown }, currency.Icon, tapped ?? currency.Tapped, currency.Name);

    /// <summary>Of any other number, such as what this level has brought so far.</summary>
    public static SceneObject Of(string icon, Func<decimal> value, Action? tapped = null) => View(new() { Value = value }, icon, tapped);

    /// <summary>Where players look for what they own.</summary>
    public static SceneObject AtTopRight(Currency currency)
    {
        var view = Of(currency).At(-inset.X, -inset.Y, Anchors.TopRight);
        view.Pivot = Vector2.One;
        return view;
    }

    static SceneObject View(Counter counter, string icon, Action? tapped, string name = "counter")
    {
        var hasPlus = counter.Currency?.Shelf != null;
        var number = Caption("0", NumberSize, counter.Currency?.Row ?? "number");
        number.FitLine(NumberSize, NumberSize / 3);
        counter.icon = Icon(icon, IconSize).Object.At(IconSize * 0.22f, 0, Anchors.Left);
        var view = new SceneObject(name)
        {
            counter,
            Plate(),
            number.Object.Fill(IconSize * 0.74f, 0, Height * (hasPlus ? 0.44f : 0.3f)),
            counter.icon,
        };
        counter.text = view.Add(new TweenCoinsText { coinText = number, disableAfterTween = false });
        if (hasPlus)
            view.Add(Plus().At(-8, 0, Anchors.Right));
        if (tapped != null)
        {
            view.Add(new CounterButton { Clicked = tapped });
            view.Add(new ButtonSound());
        }
        view.Size = new(Width, Height);
        return view;
    }

    /// <summary>There is more to be had.</summary>
    static SceneObject Plus()
    {
        var disc = new SceneObject("plus") { new Shape { Fill = Tone.Forward.Face, IsOval = true, Lip = new(5, Tone.Forward.Edge), Shadow = Shade(5), Touchable = false }, Icon("plus", 34) };
        disc.Size = new(50);
        return disc;
    }
}
