/*
 * Adds a click sound to the Button on the same object at start, or disables itself where there is
 * no Button; without a sound controller the click stays silent.
 */
namespace Game;

/// <summary>Makes the button on its object click.</summary>
public sealed class WGButtonSound : Component
{
    protected override void OnStarted()
    {
        if (Get<Button>() is { } button)
            button.Clicked += PlaySound;
        else
            Enabled = false;
    }

    public static void PlaySound() => WGAudioController.Sounds?.PlayButtonSound(WGAudioDefinition.ButtonClip.Default, 1, 1);
}
