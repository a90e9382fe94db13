using Game;

namespace Rubblon;

/// <summary>The way of a card: asked for, paid, scratched, collected. It lives as long as the app, since a card outlives the scenes.</summary>
public sealed class RubblonGameController : SelfMadeSingleton<RubblonGameController>
{
    KeptCard? kept;

    /// <summary>The player waits for the card to come.</summary>
    Action<string?>? waiting;

    /// <summary>The card to be scratched; null between cards.</summary>
    public RubblonGameMode? CurrentMode { get; internal set; }

    /// <summary>A card is paid for, or about to be.</summary>
    public bool HasCard => kept != null;

    /// <summary>The last card has won more than it cost, and nobody has made anything of it yet.</summary>
    public bool HasGained { get; set; }

    /// <summary>Lies on top when the player comes back.</summary>
    public RubblonGameType? LastPlayed { get; set; }

    /// <summary>What the card wins, in dollars: it is on the player's account already, but shows only once it is collected.</summary>
    public decimal Uncollected => CurrentMode is { } card ? card.Prize / 100m : 0;

    public RubblonGameType Type => kept?.Type ?? default;

    public bool IsOpen(int cell) => ((kept?.Opened ?? 0) & 1 << cell) != 0;

    /// <summary>In entries, which are cents.</summary>
    public static int RubblonCardCost(RubblonGameType type) => RubblonEcon.Current.rvkStandardEntryCost * ((int)type + 1);

    protected override void OnCreated()
    {
        Object.Keep();
        kept = KeptCard.Current;
        SweepstakesController.Instance.onRedeemResponse += OnRedeem;
    }

    /// <summary>Goes on with the card that waits, or buys one.</summary>
    /// <param name="failed">Told why there is none; null when the service can't be reached.</param>
    /// <returns>False when the player can't pay for it.</returns>
    public bool EnterGameplay(RubblonGameType chosen, Action<string?> failed)
    {
        if (CurrentMode != null)
        {
            App.Meta.LoadScene(SceneType.Game, immediate: false);
            return true;
        }
        if (kept == null)
        {
            var cost = RubblonCardCost(chosen);
            if (cost <= 0 || SweepstakesController.Instance.Glintmotes < cost)
                return false;
            KeptCard.Current = kept = KeptCard.New(chosen);
        }
        waiting = failed;
        CardPrint.Preload(kept.Type);
        Redeem();
        return true;
    }

    /// <summary>The service is there: a card of which nobody knows whether it was paid for comes now.</summary>
    public void Resume()
    {
        if (kept != null && CurrentMode == null && waiting == null)
            Redeem();
    }

    void Redeem() => SweepstakesController.Instance.Redeem(kept!.Entries, kept.Delivery, reason =>
    {
        // Refused, it was never paid for.
        if (reason != null)
        {
            KeptCard.Current = kept = null;
            SweepstakesController.Instance.Init();
        }
        var told = waiting;
        waiting = null;
        told?.Invoke(reason);
    });

    void OnRedeem(decimal result)
    {
        if (kept == null || CurrentMode != null)
            return;
        CurrentMode = RubblonGameMode.Of(kept.Type, kept.Random());
        CurrentMode.Init((int)decimal.Round(result * 100));
        if (waiting == null)
            return;
        waiting = null;
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    public void NoteOpened(int cell)
    {
        if (kept != null && !IsOpen(cell))
            KeptCard.Current = kept = kept with { Opened = kept.Opened | 1 << cell };
    }

    /// <summary>The prize goes to the bank, and the card is done with.</summary>
    public void Collect()
    {
        HasGained = kept != null && CurrentMode?.Prize > kept.Entries;
        Forget();
        SweepstakesController.Instance.OnCardScratched();
    }

    public void Forget()
    {
        KeptCard.Current = kept = null;
        CurrentMode = null;
    }

    public static void ExitGameplay() => App.Meta.LoadScene(SceneType.Lobby, immediate: false);
}
