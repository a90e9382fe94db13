/*
 * Runs in one of two modes, fixed when the view is built: opening chests if enough keys are held,
 * or else showing locked chests with an offer. In the first, a tap goes to Open, which has the
 * event take a key and pay, then plays the flight; when the keys run out more are offered, and End
 * reveals the rest and closes. In the second, a purchase replaces the popup with a new one. The
 * event handler owns the keys, and the key row is rebuilt from its count after each change.
 */
using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>Nine chests. With three keys the player opens some of them, one for each key; until then it tells where keys come from, and sells the missing ones.</summary>
public sealed class KeyToRichesPopup : Popup
{
    const float Width = 960, KeySize = 92, OfferDelay = 1.2f, LookSeconds = 2.6f, ButtonWidth = 400, ButtonHeight = 130;
    const int Columns = 3, MostInPack = 3, MostKeysShown = 8;

    /// <summary>The keys were bought right here.</summary>
    public bool IsBought;

    readonly List<KeyToRichesChest> chests = [];
    SceneObject keys = null!, actions = null!;
    Label explanation = null!;
    bool isOpening, isEnding;

    static KeyToRichesEventHandler Event => Features.Get<KeyToRichesEventHandler>()!;

    protected override SceneObject View()
    {
        // Kept for the popup's whole life: spending the keys must not turn an opening popup into
        // an offering one halfway.
        isOpening = Event.IsReady;
        var grid = new SceneObject("chests") { new Grid { Columns = Columns, CellSize = new(230, 206), Spacing = new(14, 10) } };
        foreach (var reward in Event.DrawChests(IsBought))
        {
            var chest = KeyToRichesChest.View(chests.Count + 1, reward, Open);
            chests.Add(chest.Get<KeyToRichesChest>()!);
            grid.Add(new SceneObject("place") { chest });
        }
        explanation = Paragraph(isOpening ? Localization.Localize("key_riches_tap_chest", "Each Key opens a Chest. Choose!") : Event.Explanation, 42);
        keys = new SceneObject("keys") { new Row { Spacing = 12, Align = Align.Center } };
        actions = new SceneObject("actions") { new Row { Spacing = 24, Align = Align.Center }, new LayoutItem { MinHeight = ButtonHeight } };
        ShowKeys();
        // With one key held, two are missing and the pack of two is offered.
        if (!isOpening)
            ShowOffer(KeyToRichesEventHandler.KeysForChests - Event.KeyCount);
        return Card(Width,
            Heading(Event.Title, 76),
            Event.Run is { } run ? Countdown.View(() => run.timeEnd, EndInTime, 40) : null,
            explanation, grid, keys, actions,
            Closer(Close));
    }

    /// <summary>
    /// Outside the opening mode the chests are only there to be looked at.
    /// </summary>
    protected override void OnStarted() => chests.ForEach(chest => chest.Interactable = isOpening);

    /// <summary>Who is opening chests may go on.</summary>
    void EndInTime()
    {
        if (!isOpening)
            Close();
    }

    void ShowKeys()
    {
        keys.DestroyChildren();
        var held = Math.Min(Event.KeyCount, MostKeysShown);
        // While opening, at least one key is drawn even when none is held, so the row never
        // becomes empty and Open finds a last child. Before that, three places are drawn: with one
        // key held, one is full and two are pale.
        for (var i = 0; i < Math.Max(held, isOpening ? 1 : KeyToRichesEventHandler.KeysForChests); i++)
        {
            var key = Icon("key", KeySize).Object.Named($"key{i + 1}");
            if (i >= held)
                key.Add(new OpacityGroup { Alpha = 0.3f, Saturation = 0 });
            keys.Add(key);
        }
    }

    /// <summary>Keys for money, and the way on without.</summary>
    void ShowOffer(int missing)
    {
        actions.DestroyChildren();
        // Packs hold one to three keys: with six chests still shut the pack of three is offered.
        // If the pack is not found, only the button for going on appears.
        if (PackagesManager.GetPackageById($"id_keyPack{Math.Clamp(missing, 1, MostInPack)}") is { } pack)
        {
            var purchase = new PurchaseModel(pack) { TrackerPurchasePoint = isOpening ? TrackerPurchasePoints.key_to_riches_ook : TrackerPurchasePoints.Key_to_Riches_event_window };
            var text = string.Format(Localization.Localize("key_riches_buy_upper", "+{0} · {1}"), Math.Clamp(missing, 1, MostInPack), purchase.LocalPrice);
            actions.Add(Push("BuyKeys", text, Tone.Calm, () => Buy(purchase), ButtonWidth, ButtonHeight, "key"));
        }
        if (isOpening)
            actions.Add(Push("Done", Localization.Localize("no_thanks_upper", "NO, THANKS"), Tone.Quiet, End, ButtonWidth, ButtonHeight));
        else
            actions.Add(Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, GoOn, ButtonWidth, ButtonHeight));
    }

    void GoOn()
    {
        if (!SceneDictator.IsInGameScene())
        {
            // Going to the game replaces whatever was to follow this popup.
            Closed = null;
            App.Meta.LoadScene(SceneType.Game, immediate: false);
        }
        Close();
    }

    void Buy(PurchaseModel purchase) => PurchaseProxy.Purchase(purchase, _ => OnBought(), message => LeadTo(message, () => new KeyToRichesPopup()));

    void OnBought()
    {
        // The purchase answers later, and the popup may be on its way out by then.
        if (IsClosing)
            return;
        // While opening, the same chests stay and the player goes on with the new keys; only the
        // offer has to go.
        if (isOpening)
        {
            actions.DestroyChildren();
            ShowKeys();
            return;
        }
        // The mode and the chests were fixed in View, so a fresh popup draws them anew as bought.
        // It takes over the Closed callback, which is cleared here so that it does not run twice.
        Popups.OpenNext(new KeyToRichesPopup { IsBought = true, Closed = Closed });
        Closed = null;
        Close();
    }

    void Open(KeyToRichesChest chest)
    {
        // OpenChest comes last because it takes a key and pays; the checks before it must have
        // turned away a wrong tap by then.
        if (!isOpening || isEnding || chest.IsOpen || !Event.OpenChest(chest.Reward))
            return;
        var reward = chest.Reward;
        // The reward is paid already, so the same amount is held back from display until it flies
        // out of the opened chest.
        reward.Currency?.HoldBack(reward.Amount, until: this);
        var key = Icon("key", KeySize).Object;
        Object.Add(key);
        // The place of the last key must be read before ShowKeys rebuilds the row.
        key.ScreenPosition = keys.Children[^1].ScreenPosition;
        ShowKeys();
        chest.Open(key, () => reward.Currency?.Fly(from: chest.Object, amount: reward.Amount));
        if (chests.TrueForAll(one => one.IsOpen))
            End();
        else if (Event.KeyCount == 0)
            After(OfferDelay, () =>
            {
                // Checked again after the delay, as the ending may have begun or keys may have
                // come in since. The number of shut chests is the most keys that could still be
                // used.
                if (!isEnding && Event.KeyCount == 0)
                    ShowOffer(chests.Count(one => !one.IsOpen));
            });
    }

    void End()
    {
        if (isEnding)
            return;
        // Also stops further taps on chests and an offer that is still waiting for its delay.
        isEnding = true;
        actions.DestroyChildren();
        StartRoutine(RevealAndClose());
    }

    IEnumerator RevealAndClose()
    {
        // The last key needs 0.55 seconds to land, so its chest has opened before the others are
        // revealed.
        yield return Wait.Seconds(OfferDelay);
        chests.ForEach(chest => chest.Reveal());
        yield return Wait.Seconds(LookSeconds);
        Close();
    }
}
