namespace Game;

/// <summary>What a button does, on the same object as the button itself. A subclass gives the action and calls the base for the click sound.</summary>
public class MyButton : Component
{
    /// <summary>The subclass plays a sound of its own.</summary>
    public bool useCustomSound;

    protected Button? button;

    protected override void OnStarted()
    {
        button = Get<Button>();
        if (button != null)
            button.Clicked += OnButtonClick;
    }

    public virtual void OnButtonClick()
    {
        if (!useCustomSound)
            ButtonSound.PlaySound();
    }
}
