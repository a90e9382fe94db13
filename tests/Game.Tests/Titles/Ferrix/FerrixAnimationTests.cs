/*
 * Steps a pet through its fall in the animation tester's scene, and compares the label on the
 * screen with the pet's own IsIdle.
 */
using Animals;
using Engine;
using Ferrix;

namespace Game.Tests;

public sealed class FerrixAnimationTests : FerrixWorld
{
    [Fact]
    public void A_pet_goes_through_its_motions_and_back_to_rest()
    {
        Play("until Play");
        Scenes.Load(FerrixAnimationTester.SceneName);
        Play("until NextAnimation", "wait 0.1");
        var pet = Elements.FindVisible(PetCatalogue.All[0].Name)!.Get<PetFigure>()!;
        Assert.Equal(("IDLE", true), (Shown, pet.IsIdle));
        // After 2.2 seconds the fall is at its squash and not yet over, so the next taps come in
        // the middle of it.
        Play("tap NextAnimation", "wait 2.2");
        Assert.Equal(("FALL/SQUASH", false), (Shown, pet.IsIdle));
        // Its fall doesn't begin again.
        Play("tap NextAnimation", "tap NextAnimation", "wait 3");
        Assert.Equal(("IDLE", true), (Shown, pet.IsIdle));
    }

    static string Shown => Elements.FindVisible("Animation")!.Get<Label>()!.Text;
}
