namespace Game;

/// <summary>
/// A sun or moon stands on a hidden letter of one row. Who solves that row first collects it; each other answer moves it on by a letter, and at the row's end
/// it escapes to another row.
/// </summary>
public sealed class DailyChallengeAnswerBoard(DailyChallengeMode mode) : AnswerBoard
{
    const float MarkSize = 0.86f, FlightSeconds = 0.8f;
    const int KnowsRuleFromStars = 12;

    SceneObject? mark;

    DailyChallengeGameLevel Begun => mode.Begun;

    /// <summary>None before the first mark, and when the last one is gone.</summary>
    public AnswerRow? MarkedRow => Begun.IsMarkGone ? null : lines.ElementAtOrDefault(Begun.MarkedRow);

    protected override void OnFrame() => Begun.Seconds += Clock.RealDelta;

    /// <summary>With a row: it was solved, or a hint showed one of its letters.</summary>
    public override void UpdateOverlayUI(AnswerRow? row, bool hintUsed)
    {
        if (Begun.IsMarkGone)
            return;
        if (MarkedRow is not { } marked || Begun.MarkedCell < 0 || Begun.MarkedCell >= marked.cells.Count)
        {
            Mark(AnyOpen(except: null));
            if (App.Player.dcStars < KnowsRuleFromStars)
                Notices.Tell(mode.Challenge.IsMorning
                    ? Localization.Localize("catch_the_sun", "Find the word with the Sun before it gets away!")
                    : Localization.Localize("catch_the_moon", "Find the word with the Moon before it gets away!"));
        }
        else if (marked.isShown)
        {
            // A row that is solved as the board loads was counted before.
            if (row != null)
                Collect();
            Mark(AnyOpen(except: null));
        }
        else if (row == null || hintUsed && !marked.cells[Begun.MarkedCell].isShown)
            Show();
        else
            MoveOn(marked);
        Begun.Save();
    }

    public override void UpdateProgressBar() { }

    public override void HintClick(bool free, AnswerRow? line = null, Cell? cell = null, bool isPickerHint = false) =>
        base.HintClick(free, line ?? (isPickerHint ? null : MarkedRow), cell, isPickerHint);

    public override void HintReward()
    {
        base.HintReward();
        UpdateOverlayUI(MarkedRow, hintUsed: true);
    }

    public override void MegaHint(AnswerRow line, Cell cell)
    {
        base.MegaHint(line, cell);
        UpdateOverlayUI(line, hintUsed: true);
    }

    void MoveOn(AnswerRow marked)
    {
        var next = marked.cells.FindIndex(Begun.MarkedCell + 1, cell => !cell.isShown);
        if (next >= 0)
        {
            Mark(marked, next);
            return;
        }
        Mark(AnyOpen(except: marked) ?? (Begun.MarkedCell < marked.cells.Count - 1 ? marked : null));
        if (MarkedRow != marked)
            Features.Any(feature => feature.SavesPoint(AddSavedPoint));
    }

    void AddSavedPoint()
    {
        if (mode.Level.completed)
            return;
        (Begun.Points, Begun.Saved) = (Begun.Points + 1, Begun.Saved + 1);
        Begun.Save();
        mode.Bar?.Refresh();
    }

    AnswerRow? AnyOpen(AnswerRow? except)
    {
        var open = lines.FindAll(line => !line.isShown && line != except);
        return open.Count == 0 ? null : open[Random.Shared.Next(open.Count)];
    }

    /// <summary>Without a row there is nothing more to collect.</summary>
    void Mark(AnswerRow? row, int? cell = null)
    {
        Begun.IsMarkGone = row == null;
        if (row != null)
            (Begun.MarkedRow, Begun.MarkedCell) = (lines.IndexOf(row), cell ?? row.cells.FindIndex(hidden => !hidden.isShown));
        Show();
    }

    void Show()
    {
        if (mark.Exists())
            mark.Destroy();
        mark = null;
        if (MarkedRow is not { } row)
            return;
        var cell = row.cells[Begun.MarkedCell].Object;
        mark = new SceneObject("Mark") { new Beckoning(), Look.Icon(mode.Challenge.Icon, 0).Object.Fill() };
        mark.Size = new(cell.Width * MarkSize);
        cell.Add(mark);
        mark.PunchScale(0.3f, 0.4f);
    }

    /// <summary>It flies to the next star.</summary>
    void Collect()
    {
        Begun.Points++;
        if (LetterTemplates.instance is not { textFlyTransform: var layer } || mode.Bar is not { } bar || !mark.Exists())
            return;
        var flying = Look.Icon(mode.Challenge.Icon, mark.Width).Object;
        layer.Add(flying);
        flying.ScreenPosition = mark.ScreenPosition;
        ParticleEffects.StarBurst.PlayOn(layer, flying.Position);
        flying.FlyTo(bar.NextStar, FlightSeconds, bow: 0.25f).Ease(Ease.InOutQuad).Then(() =>
        {
            flying.Destroy();
            bar.Refresh();
        });
    }

    /// <summary>Solves a row, the marked one first.</summary>
    public override void Hack_GrantWord() => CheckAnswer((MarkedRow ?? AnyOpen(except: null))?.answer);

    public override void Hack_CompleteLevel(bool notifyLevelCompleteImmediately)
    {
        for (var open = lines.Count(line => !line.isShown); open > 0; open--)
            Hack_GrantWord();
    }
}
