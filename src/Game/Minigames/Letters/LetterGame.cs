using Game;

namespace QMB.Minigames;

/// <summary>Where things stand in games that are played on a <see cref="LetterBoard"/>: the question, the answer's places, the letters, the hint.</summary>
static class LetterGame
{
    const float SlotsHeight = 190, HintHeight = 170, Margin = 50;

    /// <param name="lines">That an answer may take.</param>
    public static void Lay(SceneObject upper, SceneObject lower, LetterBoard letters, SceneObject question, SceneObject hint, int lines = 1)
    {
        var slotsHeight = SlotsHeight * (lines + 1) / 2;
        question.Anchors = Anchors.Stretch;
        question.SizeDelta = new(-2 * Margin, -slotsHeight - Margin);
        question.Position = new(0, slotsHeight / 2);
        letters.AnswerArea.Anchors = Anchors.StretchBottom;
        letters.AnswerArea.SizeDelta = new(-2 * Margin, slotsHeight);
        letters.AnswerArea.Position = new(0, slotsHeight / 2);
        letters.Tray.Anchors = Anchors.Stretch;
        letters.Tray.SizeDelta = new(-2 * Margin, -HintHeight - Margin);
        letters.Tray.Position = new(0, HintHeight / 2);
        upper.Add(letters.AnswerArea);
        lower.Add(letters.Tray);
        lower.Add(hint.At(0, HintHeight / 2, Anchors.Bottom));
        lower.Add(letters.Teacher());
    }
}
