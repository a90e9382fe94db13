/*
 * Plays a short film of the game without its real board. View sets the pace and calls Build, which
 * lays out the empty cells, the letter wheel and the hand; once started, Play swipes word after
 * word and throws copies of the letters into their cells. PlaceOf serves both the cells and the
 * thrown tiles, so they meet exactly.
 */
using System.Collections;
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A hand that swipes a few words, which jump onto the board.</summary>
sealed class WheelClip : Component
{
    const float CellSize = 116, CellStep = 126, BoardLow = 48, WheelY = -330, Ring = 160, DiscSize = 500, LetterSize = 104;
    const float Opening = 1.9f, Ending = 2.6f, StepSeconds = 0.3f;

    readonly List<string> words = [.. Localization.Localize("clip_words", "ONE NOTE STONE").Split(' ')];
    readonly List<(char Letter, SceneObject View)> letters = [];
    readonly Polyline line = new() { Width = 30, Color = Palette.Accent.Fade(0.85f) };
    readonly SceneObject stage = new("stage"), hand = new("hand") { Pivot = Hand.Fingertip, Active = false, Content = { new Figure(Hand.Data) { Touchable = false }.Play("Hold", loop: true) } };
    readonly Skin skin = Skin.Current;
    /// <summary>
    /// Stretches each step. The default words need 6 + 7 + 8 = 21 steps of 0.3 s, or 6.3 s, so a
    /// film of 10.8 s gives a pace of 1. It stays at 0.2 or more, so a very short film ends before
    /// the swipes do.
    /// </summary>
    float pace = 1;

    /// <param name="seconds">Of the film.</param>
    public static SceneObject View(float seconds)
    {
        var story = new WheelClip();
        // The words take as long as the film has between its opening and its end.
        story.pace = MathF.Max(0.2f, (seconds - Opening - Ending) / (story.words.Sum(word => word.Length + 3) * StepSeconds));
        story.stage.Add(story);
        story.Build();
        return story.stage;
    }

    void Build()
    {
        stage.Add(new SceneObject("disc") { new Shape { IsOval = true, Fill = Palette.Cream.Fade(0.92f), Shadow = Shade(20) } }.At(0, WheelY));
        stage.Children[0].Size = new(DiscSize);
        stage.Add(new SceneObject("line") { line });
        for (var row = 0; row < words.Count; row++)
            for (var i = 0; i < words[row].Length; i++)
            {
                var cell = new SceneObject("cell") { CellFace(CellSize), new Arrival(0.9f + 0.05f * (row + i), fromY: 120) };
                cell.Size = new(CellSize);
                stage.Add(cell.At(PlaceOf(row, i).X, PlaceOf(row, i).Y));
            }
        // The wheel holds the letters of the last word, so the others must be spelled from them,
        // repeats included, as ONE and NOTE are from STONE. A missing letter makes First in PathOf
        // throw.
        var all = words[^1];
        for (var i = 0; i < all.Length; i++)
        {
            // Sine goes to x and cosine to y, so the first letter stands at the top and the rest
            // follow clockwise, 72 degrees apart for five.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / all.Length);
            var letter = Heading(all[i..(i + 1)], LetterSize, name: "letter").Object.At(Ring * sin, WheelY + Ring * cos);
            letters.Add((all[i], letter));
            stage.Add(letter);
        }
        hand.Size = new(210 * Hand.Data.Size.X / Hand.Data.Size.Y, 210);
        stage.Add(hand);
    }

    protected override void OnStarted() => StartRoutine(Play());

    /// <summary>
    /// Centres each word and puts the last one lowest: three letters stand at x -126, 0 and 126,
    /// and the first of three rows at y 300.
    /// </summary>
    Vector2 PlaceOf(int row, int index) => new((index - (words[row].Length - 1) / 2f) * CellStep, BoardLow + (words.Count - 1 - row) * CellStep);

    IEnumerator Play()
    {
        yield return Wait.Seconds(Opening);
        for (var row = 0; row < words.Count; row++)
        {
            // The hand appears on the first letter, so its first move covers no distance but still
            // takes a step. With the pause of three steps a word takes its length plus 3, as View
            // reckons.
            var path = PathOf(words[row]);
            (hand.Position, hand.Active) = (path[0].Position, true);
            foreach (var letter in path)
            {
                yield return hand.MoveTo(letter.Position, StepSeconds * pace).Ease(Ease.InOutSine);
                line.Add(letter.Position);
                letter.PunchScale(0.25f, 0.3f);
            }
            for (var i = 0; i < path.Count; i++)
                Throw(words[row][i], path[i].Position, PlaceOf(row, i), 0.06f * i);
            hand.Active = false;
            line.Clear();
            yield return Wait.Seconds(3 * StepSeconds * pace);
        }
        ParticleEffects.Confetti.PlayOn(stage);
    }

    void Throw(char letter, Vector2 from, Vector2 to, float delay)
    {
        var tile = Skin.Wear(skin, () => Tile(letter.ToString(), CellSize)).At(from.X, from.Y);
        stage.Add(tile);
        tile.MoveTo(to, 0.45f).Ease(Ease.OutBack).After(delay);
    }

    /// <summary>Each letter of the wheel serves once.</summary>
    List<SceneObject> PathOf(string word)
    {
        // A copy, so the next word finds the whole wheel again.
        var free = letters.ToList();
        return [.. word.Select(wanted =>
        {
            var next = free.First(letter => letter.Letter == wanted);
            free.Remove(next);
            return next.View;
        })];
    }
}
