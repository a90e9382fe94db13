/*
 * Reveals hidden cells and settles what follows from it. HintClick settles row, payer and price,
 * and UseHint then carries the hint out; HintReward and DoFreeHint reveal a cell without charging,
 * and MegaHint only follows up on one already revealed. The reveal has to come first on each path,
 * because row.isShown afterwards decides whether FinishRow pays and reports the word. Each path
 * also calls CheckGameComplete, which saves the progress and may end the level.
 */
using System.Collections;
using static Game.AudioDefinition;

namespace Game;

/// <summary>Hints reveal a cell. They differ in who chooses it, who pays, and who is told.</summary>
public partial class AnswerBoard
{
    const float HintFlightSeconds = 0.4f, HintRestSeconds = 0.05f;

    /// <summary>
    /// While this is set, HintClick turns away hints whose caller didn't pass free, even if a
    /// feature would have paid for them.
    /// </summary>
    bool _hintDemoFTUX;

    /// <summary>The hint button's demonstration is up: only its own hint, which is free, goes through.</summary>
    public void OnHintDemoEnable() => _hintDemoFTUX = true;

    /// <summary>
    /// The flag falls only at the end of the frame, so a click handled in the same frame as this
    /// call is still judged as part of the demonstration.
    /// </summary>
    public void OnHintDemoDisable() => StartRoutine(FrameAfterHintDemo());

    IEnumerator FrameAfterHintDemo()
    {
        yield return Wait.EndOfFrame;
        _hintDemoFTUX = false;
    }

    /// <summary>The hint button's hint, or the picker's for a chosen cell.</summary>
    public virtual void HintClick(bool free, AnswerRow? line = null, Cell? cell = null, bool isPickerHint = false)
    {
        // && binds tighter than ||: canHint and a showing tutorial stop free hints too, while the
        // demonstration stops only those that aren't free.
        if (!canHint || TutorialManager.IsShowing || _hintDemoFTUX && !free)
            return;
        // Features are asked only when the caller named no row. If none answers, ShortestOpenLine
        // chooses further down.
        line ??= Features.Ask(feature => feature.RowForHint(lines, isPickerHint));
        // A giver is looked up only for a hint that would otherwise cost coins; finding one makes
        // the hint free. A picker hint never gets a giver.
        var giver = free || isPickerHint ? null : HintPrice.Giver;
        free |= giver != null;
        var price = isPickerHint ? HintPrice.Picker : HintPrice.Of(gameLevel);
        // A balance equal to the cost is enough. With less, coins are offered and nothing is
        // revealed.
        if (!free && Currency.Coins.Balance < price.Cost)
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Game_Hint_OOC));
        else if ((line ?? ShortestOpenLine()) is { } row)
        {
            // Checked before UseHint, so that no coins are taken and no listener is told when
            // there is no cell to reveal. This return also skips the button sound.
            if (!CanReveal(row, ref cell))
                return;
            UseHint(new(row, cell!, free, isPickerHint, giver), price);
        }
        ButtonSound.PlaySound();
    }

    /// <summary>A gift: goes to the row that is nearest to its end.</summary>
    public virtual void HintReward()
    {
        // Goes by letters found, not by letters missing: a row with 5 of 8 comes before one with 4
        // of 5. Among equals the shorter word wins, so 5 of 6 comes before 5 of 8. The result is
        // null when all rows are shown.
        var row = lines.Where(line => !line.isShown).OrderByDescending(line => line.numLettersFound).ThenBy(line => line.numLetters).FirstOrDefault();
        Cell? cell = null;
        if (!canHint || row == null || !CanReveal(row, ref cell))
            return;
        row.ShowHintGetCell(cell);
        CheckLinesShowing();
        CheckGameComplete();
        if (row.isShown)
            FinishRow(row);
        CountHint();
        GameController.instance?.HintsUsed += 1;
        App.Player.Properties.HintsUsedOnCurrentChapter++;
        App.Player.Properties.Save(writePrefs: true);
        ShowHintEffect(cell!);
    }

    /// <summary>Reveals a given cell; its letter flies in from there, or from the hint button.</summary>
    public virtual void DoFreeHint(AnswerRow? line, Cell? cell, SceneObject? hintAnimStartTransform = null)
    {
        // A null cell fails this pattern as well as a shown one, so a repeated call for the same
        // cell does nothing.
        if (line == null || cell is not { isShown: false })
            return;
        line.ShowHintGetCell(cell);
        DoHintAnimation(cell.getLetter, hintAnimStartTransform);
        TellWhere(cell);
        if (line.isShown)
            FinishRow(line);
        ShowHintEffect(cell);
        CheckLinesShowing();
        UpdateOverlayUI(line, true);
        UpdateProgressBar();
        CheckGameComplete();
    }

    /// <summary>What follows for a cell that the mega hint has revealed.</summary>
    public virtual void MegaHint(AnswerRow line, Cell cell)
    {
        // The caller must have revealed the cell already; only then does line.isShown tell whether
        // this hint completed the word.
        if (TutorialManager.IsShowing)
            return;
        if (line.isShown)
            FinishRow(line);
        ShowHintEffect(cell);
        CheckLinesShowing();
        CheckGameComplete();
        ButtonSound.PlaySound();
    }

    /// <summary>Lets a hinted letter fly from there, or from the hint button, to its place in the cell.</summary>
    public void DoHintAnimation(SceneObject letter, SceneObject? start)
    {
        // With neither a start nor a hint button the letter simply stays in its place.
        if ((start ?? HintButton.instance?.Object) is not { } from)
            return;
        // Read before the letter is moved to the start, since this is where the flight must end.
        var place = letter.Position;
        letter.ScreenPosition = from.ScreenPosition;
        // Lifts the letter to the flights' depth. A letter that has a canvas keeps it: the
        // variable is then null, and the clean-up below destroys only what was added here.
        var canvas = letter.Has<Canvas>() ? null : letter.Add(new Canvas { Order = Depth.Flights });
        var trail = LetterTemplates.instance?.tileTrailEffect?.AddTo(letter);
        trail?.Play();
        new Sequence().Append(letter.MoveTo(place, HintFlightSeconds)).Wait(HintRestSeconds).Then(() =>
        {
            canvas?.Destroy();
            trail?.Destroy();
        }).On(letter);
    }

    /// <summary>
    /// Carries out a hint whose row, cell and payer are settled. The cell must be hidden and belong
    /// to the row, as CanReveal and HintClick see to for a cell they choose.
    /// </summary>
    void UseHint(HintUse use, HintPrice price)
    {
        var (row, cell, free, isPickerHint, _) = use;
        row.ShowHintGetCell(cell);
        NotifyHintUsed(row.answer, row.GetHintCellIndex(cell), free, isPickerHint);
        if (!isPickerHint)
            DoHintAnimation(cell.getLetter, null);
        TellWhere(cell);
        if (!free)
            Charge(price, isPickerHint);

        // True only if this cell was the last hidden one. The listeners raised here include the
        // crossword's LightCrossings.
        if (row.isShown)
        {
            FinishRow(row);
            onWordFoundAction.Raise(listener => listener(row.answer));
        }

        CountHint();
        if (isPickerHint)
        {
            Prefs.HasUsedHintPicker = true;
            GameController.instance?.HintsUsedPicker += 1;
        }
        else
        {
            Prefs.UsedHint(free);
            GameController.instance?.HintsUsed += 1;
        }
        Features.Tell(feature => feature.OnHint(use));
        ShowHintEffect(cell);
        if (free)
            GameController.instance?.FreeHintsUsed = true;
        else
            TrackPaidHint();
        // Comes after TrackPaidHint, which raises the chapter's hint count but doesn't save it.
        App.Player.Properties.Save(writePrefs: true);
        CheckLinesShowing();
        UpdateOverlayUI(row, true);
        UpdateProgressBar();
        CheckGameComplete();
    }

    /// <summary>
    /// The first of equally short rows, or null when none is open.
    /// </summary>
    AnswerRow? ShortestOpenLine() => lines.Where(line => !line.isShown).MinBy(line => line.numLetters);

    /// <summary>Finds the first hidden cell where none is chosen. Nothing has been paid or told by then.</summary>
    static bool CanReveal(AnswerRow row, ref Cell? cell)
    {
        // Written back through ref, so the caller goes on with the cell found here. A chosen cell
        // that is already shown is refused, not replaced by another.
        cell ??= row.HiddenCells().FirstOrDefault();
        if (cell is { isShown: false })
            return true;
        Log.Warning("Could not get cell for hint, cancel!");
        return false;
    }

    /// <summary>
    /// Pays for the word and reports it as completed by hints. Call it once for a row, right after
    /// the reveal that completes it, or the word is paid for again.
    /// </summary>
    void FinishRow(AnswerRow row)
    {
        PayWordCoins(row);
        NotifyWordSubmitted(row.answer, valid: true, isExtra: false, byHints: true);
        AudioController.Sounds?.PlayGeneralSound(GeneralClip.WordFound);
    }

    void Charge(HintPrice price, bool isPickerHint)
    {
        // ToDictionary throws on a repeated key, so no two discounts of one price may share the
        // same TrackedAs.
        var details = price.Discounts.ToDictionary(discount => discount.TrackedAs, discount => (object)discount.Amount);
        Currency.Coins.TryCharge(price.Cost, isPickerHint ? Events.WG_PICKER_HINT : Events.WG_HINT, details);
        if (!isPickerHint)
            OnCheckHintRefund.Raise(listener => listener(price.Cost));
    }

    void TrackPaidHint()
    {
        var player = App.Player.Properties;
        NotificationCenter.DefaultCenter.PostNotification(this, "OnHintUsed");
        App.Tracker.track(Events.HINT_USED);
        App.Tracker.track($"{Events.HINT_USED}_{player.LifetimeHints}");
        player.HintsUsedOnCurrentChapter++;
    }

    void TellWhere(Cell cell)
    {
        var place = cell.Object.WorldPosition;
        onHintUsedAtLocation.Raise(listener => listener(place));
    }

    /// <summary>
    /// The particles need the templates' layer; the sound plays without it.
    /// </summary>
    void ShowHintEffect(Cell cell)
    {
        if (LetterTemplates.instance is { textFlyTransform: var layer })
            hintEffect?.PlayOn(layer, layer.FromScreen(cell.Object.ScreenPosition));
        AudioController.Sounds?.PlayGeneralSound(GeneralClip.UseHint);
    }

    static void CountHint() => Prefs.AddToNumHint(Prefs.currentWorld, Prefs.currentChapter, Prefs.currentLevel);
}
