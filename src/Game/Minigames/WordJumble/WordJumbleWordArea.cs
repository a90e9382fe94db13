using Game;
using SkiaSharp;

namespace QMB.Minigames.WordJumble;

/// <summary>A line with open pegs, and the letters of its word below, blown about by the wind.</summary>
sealed class WordJumbleWordArea(string word)
{
    const float Slots = 0.46f, MostTurned = 14, RopeAt = 0.46f;

    readonly LetterBoard letters = new() { Crooked = MostTurned };
    readonly SceneObject view = new("Line"), rope = new("rope") { new Shape { Fill = SKColors.White.Fade(0.85f), Radius = Shape.Round, Touchable = false } };

    public Action? Completed;
    public bool IsCompleted { get; private set; }

    public SceneObject View()
    {
        view.Add(letters);
        view.Add(rope);
        view.Add(letters.AnswerArea);
        view.Add(letters.Tray);
        letters.Filled = Check;
        letters.Deal(word, word.Length);
        return view;
    }

    public void Place(Vector2 place, Vector2 room)
    {
        (view.Position, view.Size) = (place, room);
        (rope.Y, rope.Size) = (room.Y * RopeAt, new(room.X - 24, 8));
        letters.AnswerArea.Size = new(room.X - 100, room.Y * Slots * 0.8f);
        letters.AnswerArea.Y = room.Y * (0.5f - Slots / 2);
        letters.Tray.Size = new(room.X - 160, room.Y * (1 - Slots) * 0.74f);
        letters.Tray.Y = -room.Y * (0.5f - (1 - Slots) / 2);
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
}
