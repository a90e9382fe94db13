using Game;

namespace QMB.Minigames;

/// <summary>A small game in which a word is spelt on a <see cref="LetterBoard"/>. A right one leads on; after a wrong one the right one is shown, and the round is over.</summary>
public abstract class LetterGame<T>(LetterBoard letters) : Minigame<T> where T : LetterGame<T>
{
    const float SlotsHeight = 190, HintHeight = 170, Margin = 50, ResultSeconds = 0.7f, RevealSeconds = 1.2f;

    int _continuesUsed;

    protected LetterBoard Letters => letters;

    protected SceneObject Hint { get; private set; } = null!;

    /// <summary>The question and the answer's places are above; below them the letters, and a hint.</summary>
    /// <param name="outOfCoins">Where the player comes to the store from.</param>
    /// <param name="lines">That an answer may take.</param>
    /// <param name="lowerShare">Of a tall window.</param>
    protected Halves Lay(SceneObject question, TrackerPurchasePoints outOfCoins, float lowerShare, int lines = 1)
    {
        var slotsHeight = SlotsHeight * (lines + 1) / 2;
        Hint = MinigameHint.View(outOfCoins, letters.ShowHint);
        question.Anchors = Anchors.Stretch;
        question.SizeDelta = new(-2 * Margin, -slotsHeight - Margin);
        question.Position = new(0, slotsHeight / 2);
        letters.AnswerArea.Anchors = Anchors.StretchBottom;
        letters.AnswerArea.SizeDelta = new(-2 * Margin, slotsHeight);
        letters.AnswerArea.Position = new(0, slotsHeight / 2);
        letters.Tray.Anchors = Anchors.Stretch;
        letters.Tray.SizeDelta = new(-2 * Margin, -HintHeight - Margin);
        letters.Tray.Position = new(0, HintHeight / 2);
        return new(new SceneObject("Question") { question, letters.AnswerArea }, new SceneObject("Letters") { letters, letters.Tray, Hint.At(0, HintHeight / 2, Anchors.Bottom), letters.Teacher() }, lowerShare);
    }

    public override void InitMonoSingleton() => letters.Filled = Judge;

    void Judge(string answer)
    {
        var isRight = answer == letters.Word;
        MinigameAudioController.Instance?.PlayGameSpecificSound(isRight ? "Correct" : "Wrong");
        OnAnswered(isRight);
        if (isRight)
        {
            letters.Cheer();
            After(ResultSeconds, Win);
            return;
        }
        After(ResultSeconds, letters.RevealAll);
        After(ResultSeconds + RevealSeconds, () =>
        {
            _continuesUsed++;
            Lose();
        });
    }

    /// <summary>The question shows what the answer was.</summary>
    protected virtual void OnAnswered(bool isRight) { }

    protected override void Describe(Dictionary<string, object> tracked)
    {
        tracked["Total Continues Used"] = _continuesUsed;
        _continuesUsed = 0;
    }

    protected override IEnumerable<string> NextMove(bool wins) => letters.NextMove(wins);
}
