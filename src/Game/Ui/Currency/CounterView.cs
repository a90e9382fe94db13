using static Game.Look;

namespace Game;

/// <summary>How all counters look: a dark plate with the number, the icon over its left end.</summary>
static class CounterView
{
    public const float Height = 84;

    const float Width = 256, IconSize = 108, NumberSize = 54;

    public static SceneObject Of(CurrencyStatView counter, string icon)
    {
        var number = Caption("0", NumberSize, "number");
        (number.Size, number.MaxSize, number.MinSize, number.Wraps) = (0, NumberSize, NumberSize / 3, false);
        counter.currencyIcon = Icon(icon, IconSize).Object.At(IconSize * 0.36f, 0, Anchors.Left);
        var view = new SceneObject
        {
            counter,
            Plate(),
            number.Object.Fill(IconSize * 0.92f, 0, Height * 0.32f),
            counter.currencyIcon,
        };
        counter.text = view.Add(new TweenCoinsText { coinText = number, disableAfterTween = false });
        view.Size = new(Width, Height);
        return view;
    }
}
