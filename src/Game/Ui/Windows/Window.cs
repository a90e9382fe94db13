namespace Game;

/// <summary>Watches over a popup on the screen: hands it the back key, and notices when others switch it off.</summary>
sealed class Window(Popup popup) : Component
{
    protected override void OnEnabled()
    {
        if (popup.HearsBackKey)
            DeviceKeypressManager.AddBackAction(HandleBackKey);
    }

    protected override void OnDisabled()
    {
        DeviceKeypressManager.RemoveBackAction(HandleBackKey);
        if (!popup.IsClosing && !Object.IsDestroyed)
            Log.Warning($"{Name} was switched off without Close", popup);
        popup.LeaveFamily();
        Object.Destroy();
    }

    /// <summary>Answers for as long as the popup stays open, and swallows the key while it leaves.</summary>
    void HandleBackKey()
    {
        if (popup.IsClosing)
            return;
        popup.OnBackKey();
        if (!popup.IsClosing && IsActive)
            DeviceKeypressManager.AddBackAction(HandleBackKey);
    }
}
