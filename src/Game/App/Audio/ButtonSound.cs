namespace Game;

/// <summary>Makes the button on its object click.</summary>
public sealed class ButtonSound : Component
{
    protected override void OnStarted()
    {
        if (Get<Button>() is { } button)
            button.Clicked += PlaySound;
        else
            Enabled = false;
    }

    public static void PlaySound() => AudioController.Sounds?.PlayButtonSound(AudioDefinition.ButtonClip.Default, 1, 1);
}
