namespace Game;

/// <summary>The dialog for notices, confirmations and small rewards. It is opened like any popup and filled right after.</summary>
public partial class MessagePopup : Component
{
    public Label title = null!, message = null!;
    public Button close_button = null!;
    public Button[] response_buttons = [];
    public Label[] response_buttons_text = [];
    public MessageReward reward = null!;

    Func<bool>?[]? current_button_callbacks;
    int dialogClickedIndex = -1;

    /// <param name="shownButtons">Like the next two, at least as long as there are buttons.</param>
    /// <param name="buttonCallbacks">Each answers whether the popup closes; a button without one just closes it.</param>
    /// <param name="collectAmount">Flies into its counter before the popup closes; -1 for none. The caller has paid it.</param>
    /// <param name="collectType">"credits", "gems", "pets_food" or "pets_potions".</param>
    public void SetupMessage(string titleTxt, string messageTxt, bool[] shownButtons, string[] buttonTexts, bool showClose,
        Func<bool>?[]? buttonCallbacks, decimal collectAmount, string collectType)
    {
        title.Text = titleTxt;
        title.Object.Active = titleTxt.Length > 0;
        message.Text = messageTxt;
        current_button_callbacks = buttonCallbacks;
        for (var i = 0; i < response_buttons.Length; i++)
        {
            response_buttons[i].Object.Active = shownButtons[i];
            response_buttons_text[i].Text = buttonTexts[i];
        }
        close_button.Object.Active = showClose;
        reward.Promise(collectAmount, collectType);
        if (Get<Window>() is { } window)
            window.BackAction = reward.IsPromised ? null : HandleBackPressed;
        Arrange();
    }

    public void SetupInternetRequired(Func<bool>?[]? buttonCallbacks) => SetupMessage(
        Localization.Localize("internet_required_upper", "INTERNET REQUIRED"),
        Localization.Localize("connection_required_explanation", "Sorry, internet connection required.\n\nPlease make sure you are connected to the internet and try again!"),
        [true, false], [Localization.Localize("ok_upper", "OK"), "NULL"], false, buttonCallbacks, -1, MessageReward.Coins);

    public void OnDialogClick(int index)
    {
        dialogClickedIndex = index;
        if (reward.IsPromised)
            reward.Collect(DoCloseCallbacks);
        else
            DoCloseCallbacks();
    }

    /// <summary>Without asking a callback.</summary>
    public void Close()
    {
        if (Object.Exists())
            Window.CloseWindow(Object);
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < response_buttons.Length; i++)
        {
            var index = i;
            response_buttons[i].Clicked += () => OnDialogClick(index);
        }
        close_button.Clicked += Close;
    }

    protected override void OnDisabled()
    {
        current_button_callbacks = null;
        dialogClickedIndex = -1;
    }

    /// <summary>Runs the answer that was chosen, once: a second click during the reward's flight answers at once.</summary>
    void DoCloseCallbacks()
    {
        var index = dialogClickedIndex;
        dialogClickedIndex = -1;
        if (index >= 0 && (current_button_callbacks?.ElementAtOrDefault(index)?.Invoke() ?? true))
            Close();
    }

    void HandleBackPressed()
    {
        if (close_button.Object.Active)
        {
            Close();
            return;
        }
        dialogClickedIndex = 0;
        DoCloseCallbacks();
    }
}
