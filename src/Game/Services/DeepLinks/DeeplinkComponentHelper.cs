/*
 * Lets opened links take their turns, oldest first. EnqueueAction stores a link under its
 * identifier, and DequeueAction makes the oldest one current and reads its JSON into Current. A
 * link that can't be read, is claimed already or has expired is consumed on the spot and leaves
 * Current empty. For the others the caller acts on Current and then sets Consumed, which drops the
 * link, tells the device and lets the next one be dequeued. Read also caches analytics data, which
 * TrackDeeplinkParsed sends afterwards.
 */
using System.Collections;

namespace Game;

/// <summary>The opened links, each waiting for its turn. One at a time is current until it is consumed.</summary>
public sealed class DeeplinkComponentHelper
{
    /// <summary>Anybody can write an unsigned link with a gift's key: its use mustn't spend the gift.</summary>
    const string ClaimedKeys = "onetimekeys", ClaimedUnsigned = "onetimekeys_unsigned";

    /// <summary>
    /// The current link stays in here until it is consumed, so the same identifier can't be queued
    /// again meanwhile, and HasWaiting counts it too.
    /// </summary>
    readonly OrderedDictionary<string, DeeplinkAction> actionDictionary = [];
    DeeplinkAction? currentDeeplinkAction;
    Dictionary<string, object>? cachedTrackingData;
    bool consumed;

    public DeeplinkPayload Current { get; private set; } = DeeplinkPayload.Nothing;
    public bool HasWaiting => actionDictionary.Count > 0;

    /// <summary>Nothing is left to do for the current link: the device may forget it.</summary>
    public bool Consumed
    {
        get => consumed;
        // Only a change from false to true with a current link ends a turn; a repeated true does
        // nothing.
        set
        {
            if (consumed == value)
                return;
            consumed = value;
            if (!consumed || currentDeeplinkAction is not { Identifier: var identifier })
                return;
            currentDeeplinkAction = null;
            actionDictionary.Remove(identifier);
            DeeplinkPlugin.NotifyActionConsumed(identifier);
        }
    }

    public void EnqueueAction(DeeplinkAction action, DeeplinkSource source)
    {
        if (actionDictionary.TryAdd(action.Identifier, action))
            action.Source = source.ToString();
    }

    /// <summary>Makes the next link current. One whose payload is refused asks for nothing.</summary>
    public bool DequeueAction()
    {
        if (currentDeeplinkAction != null || !HasWaiting)
            return false;
        currentDeeplinkAction = actionDictionary.GetAt(0).Value;
        currentDeeplinkAction.State = DeeplinkActionState.Processing;
        // Must come before Read: a refused link sets Consumed to true there, and the setter would
        // ignore that if the flag were still true from the link before.
        consumed = false;
        Cleanup();
        Read(currentDeeplinkAction);
        // True for a refused link as well; the caller then finds DeeplinkPayload.Nothing in
        // Current.
        return true;
    }

    public void Cleanup() => Current = DeeplinkPayload.Nothing;

    public void TrackDeeplinkParsed()
    {
        if (cachedTrackingData != null)
            App.Tracker.track(Events.DEEPLINK_PARSED, cachedTrackingData);
        cachedTrackingData = null;
    }

    void Read(DeeplinkAction action)
    {
        if (CompanyDevices.CompanyDevice())
            Log.Info("DeeplinkComponentHelper::DeserializeJson data: " + action.DecodedAction);
        var payload = Json.Read(action.DecodedAction) is IDictionary json ? new DeeplinkPayload(json, action.IsTrusted) : null;
        if (payload == null || IsRefused(payload, action))
        {
            Consumed = true;
            return;
        }

        Current = payload;
        // The payload's own "source" wins, then a remote push, known by "rpn", and last the source
        // given when the link was queued.
        cachedTrackingData = new()
        {
            ["encoded"] = action.EncodedAction,
            ["source"] = payload.HasKey("source") ? payload.Text("source") : payload.IsRemotePush ? nameof(DeeplinkSource.RemotePush) : action.Source,
            ["deeplink data"] = action.DecodedAction,
        };
        if (!payload.HasKey("source") && payload.HasKey("campaign_type"))
            cachedTrackingData["campaign_type"] = payload.Text("campaign_type");
    }

    static bool IsRefused(DeeplinkPayload payload, DeeplinkAction action)
    {
        // Trusted and unsigned links claim in separate lists, so the same key can be claimed once
        // in each.
        if (payload.HasOneTimeKey && !Claim(payload.OneTimeKey, action.IsTrusted ? ClaimedKeys : ClaimedUnsigned))
        {
            Log.Warning("DeeplinkComponentHelper: Already claimed");
            return true;
        }
        if (payload.HasExpired)
            Log.Warning($"DeeplinkComponentHelper: {action.EncodedAction} has expired");
        return payload.HasExpired;
    }

    /// <summary>False when this installation has claimed the key before.</summary>
    static bool Claim(string key, string store)
    {
        var claimed = Preferences.GetText(store);
        // The store reads like ",k1,k2". The added comma closes the last key, so that "k1" is
        // found as ",k1," but isn't mistaken for a part of "k12".
        if ((claimed + ",").Contains($",{key},"))
            return false;
        Preferences.SetText(store, $"{claimed},{key}");
        PreferenceSaver.SavePlayerPrefs();
        return true;
    }
}
