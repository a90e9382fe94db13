/*
 * Makes a pet on the screen answer a tap. Allow gives it a touch area and a button, whose click
 * runs the caller's reaction, plays a sound chosen by kind and sends up hearts that remove
 * themselves.
 */
using Animals;
using Game;
using static Animals.PellixType;

namespace Ferrix;

/// <summary>Whoever can be reached may be stroked: the pet is glad, says so in the voice of its kind, and hearts rise.</summary>
static class Petting
{
    const int Hearts = 3;
    const float Rise = 170, Seconds = 0.8f;

    public static void Allow(SceneObject pet, Pellix kind, Action beGlad)
    {
        pet.Add(new TouchArea());
        pet.Add(new Button
        {
            Clicked = () =>
            {
                beGlad();
                Speak(kind);
                ShowLove(pet);
            },
        });
    }

    public static void Speak(Pellix pet) => AudioController.Sounds?.PlayGameSpecificSound(VoiceOf(pet.Type), randomIndex: true);

    /// <summary>
    /// A kind that isn't listed gets the rodent sound, so a new kind of another sort must be added
    /// here.
    /// </summary>
    static string VoiceOf(PellixType kind) => kind switch
    {
        Persian or Coon or Siamese or Ragdoll or Bengal or Sphynx => "FerrixCat",
        Golden or Frenchie or Yorkie or Husky or Corgie or ShibaInu or Komondor or RedFox => "FerrixDog",
        Parakeet or Cockatiel or AfricanGrey or Macaw => "FerrixBird",
        Turtle or Iguana or Gecko or Frog or Boa or GlassTreeFrog => "FerrixFrog",
        Goldfish or Koi => "FerrixFish",
        _ => "FerrixRodent",
    };

    static void ShowLove(SceneObject pet)
    {
        // The hearts grow and fan out with i: sizes 44, 56 and 68, at -46, 0 and 46 across,
        // starting 0.09 seconds apart.
        for (var i = 0; i < Hearts; i++)
        {
            var heart = Look.Icon("heart", 44 + i * 12).Object;
            pet.Add(heart.At((i - 1) * 46, -30, Anchors.Top));
            heart.Scale = Vector2.Zero;
            heart.ScaleTo(1, 0.2f).Ease(Ease.OutBack).After(i * 0.09f);
            heart.MoveBy(new((i - 1) * 34, Rise + i * 20), Seconds).Ease(Ease.OutSine).After(i * 0.09f);
            // Fading starts 0.6 seconds after the heart's own start and lasts 0.3, so the last is
            // gone after 0.18 + 0.9 = 1.08 seconds. Destroying it keeps hearts from piling up on
            // the pet.
            heart.FadeTo(0, 0.3f).After(Seconds - 0.2f + i * 0.09f).Then(heart.Destroy);
        }
    }
}
