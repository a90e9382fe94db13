/*
 * Picks up to numMegaHints hidden letters, charges for them and reveals them together.
 * OnMegaHintPressed chooses the cells, takes the coins unless the hint is free, counts the use and
 * enters each letter on the board. Only then does the FlyIn routine hide the letters again and
 * bring them in one by one, so the animation decides nothing about the result. The board's canHint
 * is false from the reveal until the routine ends, which keeps a second mega hint from starting in
 * between.
 */
using System.Collections;

namespace Game;

/// <summary>Reveals several hidden letters, in different rows as long as there are enough. All of them count at once, so that none that is paid can get lost; then they fly in one after the other.</summary>
public sealed class MegaHintController : Singleton<MegaHintController>
{
    const float Distance = 5, LandingScale = 2, ShakeStrength = 0.05f, DemoPause = 0.6f, DarkSeconds = 0.4f;

    public int numMegaHints = 5;
    public float TimePerAnim = 0.1f, timePerSecondary = 0.1f;

    public void OnMegaHintPressed(bool freeHint)
    {
        // The cells are chosen before the charge, so a board without hidden letters costs nothing.
        if (AnswerBoard.instance is not { canHint: true } board || TutorialManager.IsShowing || Choose(board) is not { Count: > 0 } chosen)
            return;
        if (!freeHint && !Currency.Coins.TryCharge(App.getGameEcon.HintMEGACost, Events.WG_MEGA_HINT))
        {
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Game_HMG_OOC));
            return;
        }
        Count(freeHint);
        Popups.Find<HintMegaDemoPopup>()?.Close();
        board.canHint = false;
        foreach (var (row, cell) in chosen)
        {
            row.ShowHint(cell);
            board.MegaHint(row, cell);
        }
        StartRoutine(FlyIn(board, [.. chosen.Select(pair => pair.Cell)], isDemo: freeHint));
    }

    /// <summary>One letter from each row in turn, in random order.</summary>
    List<(AnswerRow Row, Cell Cell)> Choose(AnswerBoard board)
    {
        var open = board.getLines.Where(row => !row.isShown).ToList();
        var chosen = new List<(AnswerRow, Cell)>();
        // Rows can share a cell where they cross; without this set the same letter could be chosen
        // twice.
        var taken = new HashSet<Cell>();
        while (chosen.Count < numMegaHints && open.Count > 0)
        {
            var row = open[Random.Shared.Next(open.Count)];
            var hidden = row.HiddenCells().FindAll(cell => !taken.Contains(cell));
            if (hidden.Count > 0)
            {
                var cell = hidden[Random.Shared.Next(hidden.Count)];
                taken.Add(cell);
                chosen.Add((row, cell));
            }
            // Rows are dropped while enough others remain. With 5 letters wanted and 8 rows open,
            // 8 > 4 drops the first row after one letter; with 3 rows, 3 > 4 is false and it may
            // be drawn again. A row with no further letter is dropped in either case, which also
            // ends the loop when the board runs out.
            if (hidden.Count <= 1 || open.Count > numMegaHints - chosen.Count)
                open.Remove(row);
        }
        return chosen;
    }

    /// <summary>It counts as two hints of the level.</summary>
    static void Count(bool isFree)
    {
        for (var i = 0; i < 2; i++)
            Prefs.AddToNumHint(Prefs.currentWorld, Prefs.currentChapter, Prefs.currentLevel);
        Prefs.HasUsedHintMega = true;
        GameController.instance?.HintsUsedMega += 1;
        // A free hint has by now been added to the level's hints and marked as used, but it skips
        // the notification, the tracking and the chapter's count.
        if (isFree)
        {
            GameController.instance?.FreeHintsUsed = true;
            return;
        }
        NotificationCenter.DefaultCenter.PostNotification(null, "OnHintUsed");
        App.Tracker.track(Events.WG_MEGA_HINT);
        App.Player.Properties.HintsUsedOnCurrentChapter++;
        App.Player.Properties.Save(writePrefs: true);
    }

    IEnumerator FlyIn(AnswerBoard board, Cell[] cells, bool isDemo)
    {
        // The letters are already revealed, so all are hidden before the first one flies.
        foreach (var cell in cells)
            cell.letterGroup.Active = false;
        var lights = isDemo ? cells.SelectMany(LightUp).ToArray() : [];
        yield return Wait.Seconds(isDemo ? DemoPause : 0);
        foreach (var cell in cells)
        {
            var (letter, angle) = (cell.letterGroup, Random.Shared.NextSingle() * MathF.Tau);
            letter.Active = true;
            // The resting place is read before the letter is shifted, as the flight has to end
            // there. An angle of 0 starts it 5 world units to the right.
            var place = letter.Position;
            letter.WorldPosition += Distance * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            yield return letter.MoveTo(place, TimePerAnim).Ease(Ease.Linear);
            cell.Object.ShakePosition(ShakeStrength * Screen.PointsPerUnit, timePerSecondary);
            // The punch is given as the amount on top of the normal size: 2 - 1 = 1.
            yield return cell.Object.PunchScale(LandingScale - 1, timePerSecondary, vibrato: 1, elasticity: 0);
        }
        yield return Wait.Seconds(isDemo ? DemoPause : 0);
        foreach (var light in lights)
            light.Destroy();
        if (isDemo)
            ScreenOverlay.Instance?.ToggleDarkener(state: false, animated: false, DarkSeconds);
        board.canHint = true;
    }

    /// <summary>Above the darkened screen, with rays behind it.</summary>
    static Component[] LightUp(Cell cell)
    {
        // The canvas and the rays' image are returned so that FlyIn can destroy them after the
        // last letter.
        var rays = Look.Rays(cell.Object.Height * 2.5f, Palette.Gold, 30);
        rays.MoveTo(cell.Object, index: 0);
        return [cell.Object.Add(new Canvas { Order = Depth.Overlay + 1 }), rays.Get<Image>()!];
    }
}
