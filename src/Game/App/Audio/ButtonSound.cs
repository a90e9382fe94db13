/*
 * Plays the chosen click through AudioController whenever the button beside it is clicked; without
 * a button on the object the component turns itself off.
 */
namespace Game;

/// <summary>Makes the button on its object click.</summary>
public sealed class ButtonSound : Component
{
    public AudioDefinition.ButtonClip Clip;

    protected override void OnStarted()
    {
        if (Get<Button>() is { } button)
            button.Clicked += () => PlaySound(Clip);
        else
            Enabled = false;
    }

    public static void PlaySound(AudioDefinition.ButtonClip clip = AudioDefinition.ButtonClip.Default) => AudioController.Sounds?.PlayButtonSound(clip, 1, 1);
}
