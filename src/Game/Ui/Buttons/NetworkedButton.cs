namespace Game;

/// <summary>A tap first finds out whether the internet can be reached, and hands the answer on. What "no" means is for its feature to show.</summary>
public class NetworkedButton : MultiGraphicButton
{
    public SceneObject? waitingDisplay;
    public List<SceneObject> hiddenWhileWaiting = [];
    public List<Button> subButtonsToControl = [];

    /// <summary>Told whether the internet was reached.</summary>
    public Action<bool>? OnConnectionClick;

    bool awaitingPing;

    protected override void OnStarted() => Clicked += CheckConnectivity;

    protected override void OnDisabled()
    {
        StopWaiting();
        base.OnDisabled();
    }

    public void WaitingStatus(bool waiting)
    {
        Interactable = !waiting;
        subButtonsToControl.ForEach(button => button.Interactable = !waiting);
        hiddenWhileWaiting.ForEach(part => part.Active = !waiting);
        if (waitingDisplay != null)
            waitingDisplay.Active = waiting;
    }

    /// <summary>A waiting button isn't pale: it is at work.</summary>
    protected override void ShowDisabled(bool disabled, bool instant) => base.ShowDisabled(disabled && !awaitingPing, instant);

    /// <summary>The pinger answers one at a time: while another button waits, a tap does nothing.</summary>
    void CheckConnectivity()
    {
        if (NetworkConnectivityPinger.Instance is not { } pinger)
        {
            OnConnectionClick?.Invoke(false);
            return;
        }
        if (pinger.OnPingDone != null)
            return;
        awaitingPing = true;
        WaitingStatus(waiting: true);
        pinger.OnPingDone = Answer;
        pinger.PingGoogle();
    }

    void Answer(bool isConnected)
    {
        StopWaiting();
        OnConnectionClick?.Invoke(isConnected);
    }

    void StopWaiting()
    {
        if (!awaitingPing)
            return;
        awaitingPing = false;
        if (NetworkConnectivityPinger.Instance is { } pinger)
            pinger.OnPingDone = null;
        WaitingStatus(waiting: false);
    }
}
