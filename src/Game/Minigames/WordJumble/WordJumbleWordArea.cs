using Game;
using SkiaSharp;

namespace QMB.Minigames.WordJumble;

/// <summary>A line with open pegs, and the letters of its word below, blown about by the wind.</summary>
sealed class WordJumbleWordArea(string word, Vector2 room)
{
    const float Slots = 0.46f, MostTurned = 14;

    readonly LetterBoard letters = new() { Crooked = MostTurned };
    readonly SceneObject view = new("Line");

    public Action? Completed;
    public bool IsCompleted { get; private set; }

    public SceneObject View()
    {
        view.Size = room;
        letters.AnswerArea.Size = new(room.X - 100, room.Y * Slots * 0.8f);
        letters.Tray.Size = new(room.X - 160, room.Y * (1 - Slots) * 0.74f);
        view.Add(letters);
        view.Add(Rope().At(0, room.Y * 0.46f));
        view.Add(letters.AnswerArea.At(0, room.Y * (0.5f - Slots / 2)));
        view.Add(letters.Tray.At(0, -room.Y * (0.5f - (1 - Slots) / 2)));
        letters.Filled = Check;
        letters.Deal(word, word.Length);
        return view;
    }

    public void Hint() => letters.ShowHint();

    public IEnumerable<string> NextMove() => letters.IsOpen ? letters.Touches() : [];

    /// <summary>A right word stays and flaps once in the wind; a wrong one can be taken down again.</summary>
    void Check(string answer)
    {
        if (answer == word)
        {
            IsCompleted = true;
            letters.Cheer();
            Completed?.Invoke();
            return;
        }
        letters.AnswerArea.ShakeRotation(4, 0.3f);
        letters.IsOpen = true;
    }

    SceneObject Rope()
    {
        var rope = new SceneObject("rope") { new Shape { Fill = SKColors.White.Fade(0.85f), Radius = Shape.Round, Touchable = false } };
        rope.Size = new(room.X, 8);
        return rope;
    }
}
