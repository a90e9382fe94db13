using static Game.Look;

namespace Game;

/// <summary>A word of praise that passes over the board.</summary>
public sealed class Compliment : Component
{
    static readonly (string Key, string Default)[] praises =
    [
        ("amazing_upper_ex", "AMAZING!"), ("fantastic_upper_ex", "FANTASTIC!"), ("sweet_upper_ex", "SWEET!"), ("whoa_upper_ex", "WHOA!"),
        ("incredible_upper_ex", "INCREDIBLE!"), ("spectacular_upper_ex", "SPECTACULAR!"), ("wow_upper_ex", "WOW!"), ("super_upper_ex", "SUPER!"),
        ("great_upper_ex", "GREAT!"), ("awesome_upper_ex", "AWESOME!"),
    ];

    /// <summary>Until the word's letters are on their way.</summary>
    const float Delay = 0.3f;

    public Label displayText = null!;
    public bool IsEnabled = true;

    Tween? anim;

    public static string Any()
    {
        var (key, text) = praises[Random.Shared.Next(praises.Length)];
        return Localization.Localize(key, text);
    }

    public static Compliment View()
    {
        var compliment = new Compliment { displayText = Caption(size: 124, name: "Compliment") };
        compliment.displayText.Outline = new(12, Palette.DeepOrange);
        compliment.displayText.Wraps = false;
        compliment.displayText.Object.Add(compliment);
        compliment.displayText.Object.Add(new OpacityGroup { Alpha = 0, BlocksTouches = false });
        return compliment;
    }

    public bool IsAvailable2Show() => IsEnabled && anim is null or { IsOver: true };

    /// <summary>Not while the last one is still on its way.</summary>
    public void ShowRandom()
    {
        if (!IsAvailable2Show())
            return;
        displayText.Text = Any();
        Object.Scale = new(0.4f);
        Object.Y = 0;
        var group = Object.Get<OpacityGroup>()!;
        anim = new Sequence().Wait(Delay)
            .Append(Object.ScaleTo(1, 0.35f).Ease(Ease.OutBackBy(2.5f))).Join(group.FadeTo(1, 0.15f))
            .Wait(0.55f)
            .Append(Object.MoveYTo(80, 0.35f).Ease(Ease.InQuad)).Join(group.FadeTo(0, 0.35f))
            .On(this);
    }
}
