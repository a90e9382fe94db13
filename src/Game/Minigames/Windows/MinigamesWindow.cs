using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>A window of the frame: ivory and ink in every title.</summary>
[OnlyIn(SceneType.Minigame)]
public abstract class MinigamesWindow : Popup
{
    protected const float Width = 900, ButtonWidth = 740;

    protected static MinigameManager Manager => MinigameManager.Instance!;

    public override IWindowFamily? Family => MinigamesWindowManager.Instance;

    protected sealed override SceneObject View() => Skin.Wear(MinigameSkin.Instance, Content);

    protected abstract SceneObject Content();

    /// <summary>The rank's badge, or a star before the first one.</summary>
    protected static SceneObject Badge(MinigameLevelRank rank, float size)
    {
        var badge = Icon("star", size);
        if (rank.Badge is { } name)
            badge.Sprite = Resources.Sprite($"ranks/{name}");
        var place = Box("badge", size, size);
        place.Add(Rays(size * 1.7f, rank.Color.Fade(0.22f), 8));
        place.Add(badge);
        return place;
    }

    /// <summary>The way to the next flag, or through the whole rank.</summary>
    protected static SceneObject Way(decimal done, decimal all, SKColor color)
    {
        var meter = MinigameSkin.Bar("way", 680, 56);
        meter.Color = color;
        meter.Show(done, Math.Max(1, all));
        meter.Object.Add(Icon("flag-glyph", 78, color).Object.At(10, 26, Anchors.Right));
        return meter.Object;
    }

    /// <summary>Leaves without a strong button.</summary>
    protected static SceneObject Plain(string name, string text, Action clicked)
    {
        var label = Paragraph(text, 50);
        label.Object.Size = new(ButtonWidth, 90);
        var push = new SceneObject(name) { new TouchArea(), new PushButton { Clicked = clicked }, new ButtonSound(), label };
        push.Size = new(ButtonWidth, 90);
        return push;
    }

    protected internal override void OnBackKey() { }
}
