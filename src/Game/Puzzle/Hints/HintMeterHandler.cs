namespace Game;

/// <summary>Every fourth hint is a super hint: it brings further letters for free. What isn't given by the level's end comes with the next one.</summary>
public sealed class HintMeterHandler : Feature
{
    public const int Steps = 3;

    const string ProgressKey = "hintMeterProgress", WaitingKey = "hintMeterHints", SeenKey = "superHintFtux";
    const float Pause = 0.1f, PauseAtStart = 0.8f;

    public static HintMeterHandler? Instance => Features.Get<HintMeterHandler>();

    public int progressTowardsFreeHint { get => SecretPreferences.GetInt(ProgressKey); set => SecretPreferences.SetInt(ProgressKey, value); }

    /// <summary>Still to be given.</summary>
    public int freeHintsRemaining { get => SecretPreferences.GetInt(WaitingKey); set => SecretPreferences.SetInt(WaitingKey, value); }

    public override void SetExplained(bool isExplained)
    {
        SecretPreferences.SetBool(SeenKey, isExplained);
        // As long as there is no entry, the next hint explains the meter.
        if (isExplained)
            SecretPreferences.SetInt(ProgressKey, progressTowardsFreeHint);
        else
            SecretPreferences.DeleteKey(ProgressKey);
    }

    public override void OnLevelBegun(PlayedLevel level)
    {
        if (freeHintsRemaining > 0)
            After(PauseAtStart, DoFreeHints);
    }

    public override void OnHint(HintUse hint)
    {
        if (hint.IsPicked)
            return;
        if (!SecretPreferences.HasKey(ProgressKey))
            HintButton.instance?.SayInTurn(Localization.Localize("hintmeter_tooltip", "Every 4th hint is a SUPER HINT!!"));
        var progress = progressTowardsFreeHint + 1;
        if (progress == Steps && !SecretPreferences.GetBool(SeenKey))
        {
            HintButton.instance?.SayInTurn(Localization.Localize("hintmeterfull_tooltip", "SUPER HINT Ready!"), isStillSo: () => progressTowardsFreeHint == Steps);
            SecretPreferences.SetBool(SeenKey, true);
        }
        if (progress > Steps)
        {
            progress = 0;
            freeHintsRemaining += App.getGameEcon.hintMeterFreeHints;
            After(Pause, DoFreeHints);
        }
        progressTowardsFreeHint = progress;
        HintMeterGameplayUI.instance?.UpdateHintMeterHints(progress);
    }

    /// <summary>Each letter and its mark in the store are written together.</summary>
    public void DoFreeHints()
    {
        while (freeHintsRemaining > 0 && AnswerBoard.instance is { } board)
        {
            var rows = board.getLines.FindAll(row => row.HiddenCellsCount() > 0);
            if (rows.Count == 0)
                return;
            var row = rows[Random.Shared.Next(rows.Count)];
            var hidden = row.HiddenCells();
            freeHintsRemaining--;
            board.DoFreeHint(row, hidden[Random.Shared.Next(hidden.Count)]);
        }
    }
}
