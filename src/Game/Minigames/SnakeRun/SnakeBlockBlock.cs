using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.SnakeBlock;

/// <summary>A cactus, an egg or a sign on the course. Places are in units of the course: one is a row's height.</summary>
sealed class SnakeBlockBlock : Component
{
    const float SignWidth = 246, SignHeight = 150, CactusSize = 226, EggSize = 130;

    public SnakeGridSpaceType Type { get; private init; }
    public Vector2 Place { get; private init; }

    /// <summary>Half of its size, as the snake meets it.</summary>
    public Vector2 Half => Type == SnakeGridSpaceType.obstacle ? new(0.4f, 0.36f) : new(0.72f, 0.42f);

    public Label? Word { get; private set; }

    /// <summary>The snake can't go through it.</summary>
    public bool IsSolid => Type is SnakeGridSpaceType.obstacle or SnakeGridSpaceType.wordBlockadeInvalid;
    public bool IsSign => Type is SnakeGridSpaceType.wordBlockadeValid or SnakeGridSpaceType.wordBlockadeInvalid;

    public static SnakeBlockBlock View(SnakeGridSpaceType type, Vector2 place, string word)
    {
        var block = new SnakeBlockBlock { Type = type, Place = place };
        var view = new SceneObject($"{type}") { block };
        if (block.IsSign)
        {
            block.Word = EvenWords.Word();
            block.Word.Text = word;
            view.Add(new Shape { Fill = MinigameSkin.Instance.Cream, Radius = 40, Lip = new(16, Palette.Hex("#A9B6CC")), Shadow = new(22, 14, Palette.Hex("#80061830")), Touchable = false });
            view.Add(block.Word);
            view.Size = new(SignWidth, SignHeight);
        }
        else if (type == SnakeGridSpaceType.obstacle)
        {
            view.Add(Shade(200, 48).At(14, -92));
            view.Add(Icon("cactus", CactusSize));
        }
        else if (type == SnakeGridSpaceType.foodSpace)
        {
            view.Add(MinigamePictures.View("glow"));
            view.Add(Shade(96, 26).At(0, -56));
            view.Add(Icon("egg", EggSize));
        }
        return block;
    }

    static SceneObject Shade(float width, float height)
    {
        var shade = Box("shade", width, height);
        shade.Add(new Shape { Fill = Palette.Hex("#60061830"), IsOval = true, Touchable = false });
        return shade;
    }

    /// <summary>True when none is left.</summary>
    public bool RemoveLastLetter()
    {
        Word!.Text = Word.Text[..^1];
        Object.PunchPosition(new(0, 16), 0.25f, 4);
        return Word.Text.Length == 0;
    }

    /// <summary>A right sign swings open like a saloon door, the others sink into the sand.</summary>
    public void Open(bool isEntrance)
    {
        if (isEntrance)
            Object.ScaleTo(new Vector2(0.06f, 1.06f), 0.3f).Ease(Ease.OutBack);
        else
            Object.ScaleTo(new Vector2(0.8f, 0), 0.3f).Ease(Ease.InBack);
        Object.FadeTo(0, 0.25f).After(0.16f);
    }
}
