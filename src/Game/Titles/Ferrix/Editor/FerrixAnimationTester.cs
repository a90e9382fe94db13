/*
 * Runs a scene in which one pet at a time plays its motions, for looking them over on a device.
 * View builds a figure for each pet in the catalogue, places them under one parent and wires the
 * two buttons to NextPet and Next. OnStarted then gathers the figures into an array. From there
 * two indexes carry the state: tested picks the pet, currentAnim the motion. Idle and run are
 * single calls on the figure, while fall and squash repeat in a routine that has to be stopped
 * before anything else plays.
 */
using Animals;
using System.Collections;
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>A scene for test devices: one pet after the other goes through its motions.</summary>
public sealed class FerrixAnimationTester : Component
{
    internal const string SceneName = "game/Ferrix/Animations";

    const float PetSize = 620, FallSeconds = 2;

    static readonly string[] steps = ["IDLE", "FALL/SQUASH", "RUN"];

    readonly SceneObject allpets = new("Pets"), petTransform = new("Place");
    readonly Label displayText = Heading(steps[0], 90, name: "Animation"), petName = Paragraph("", 50, name: "PetName");
    PetFigure[] pets = [];
    int tested, currentAnim;

    [Scene(SceneName)]
    static void View(Scene scene)
    {
        var tester = new FerrixAnimationTester();
        foreach (var pet in PetCatalogue.All)
        {
            var view = new SceneObject(pet.Name) { Pivot = new(0.5f, 0), Content = { new PetFigure(pet) } };
            view.Size = new(PetSize);
            tester.allpets.Add(view);
        }
        scene.Add(FerrixBackground.View(420));
        scene.Add(new SceneObject("Tester")
        {
            tester,
            tester.petTransform.At(0, -260),
            tester.allpets,
            InColumn(10, tester.displayText, tester.petName).At(0, -300, Anchors.Top),
            Closer(() => App.Meta.LoadScene(SceneType.Lobby, immediate: false)).Object.At(-90, -TopLine, Anchors.TopRight),
            InRow(30, Push("NextPet", "PET", Tone.Quiet, tester.NextPet, 300), Push("NextAnimation", "NEXT", Tone.Action, tester.Next, 300)).At(0, 200, Anchors.Bottom),
        }.Fill());
        scene.Add(WindowManager.View());
    }

    protected override void OnStarted()
    {
        // Gathered before ChangePet, which switches off all but one figure; a later search for
        // active children would find just that one.
        pets = [.. allpets.Children.Where(pet => pet.Active).Select(pet => pet.Get<PetFigure>()!)];
        ChangePet();
    }

    public void NextPet()
    {
        tested = (tested + 1) % pets.Length;
        ChangePet();
    }

    public void ChangePet()
    {
        // The falling loop reads tested anew on each turn, so if left running it would go on to
        // drive the newly chosen pet.
        StopAllRoutines();
        foreach (var pet in pets)
            pet.Object.Active = pet == pets[tested];
        pets[tested].Object.Position = petTransform.Position;
        petName.Text = pets[tested].Pet.Name;
        AnimateIdle();
        currentAnim = 0;
    }

    public void Next()
    {
        currentAnim = (currentAnim + 1) % steps.Length;
        displayText.Text = steps[currentAnim];
        StopAllRoutines();
        // The order here must match that of steps, since one index serves both: 1 shows
        // FALL/SQUASH and starts AnimateFallSquash. After RUN, (2 + 1) % 3 leads back to IDLE.
        new Action[] { AnimateIdle, AnimateFallSquash, AnimateRun }[currentAnim]();
    }

    public void AnimateIdle() => pets[tested].AnimateIdle();
    public void AnimateRun() => pets[tested].AnimateRun();
    public void AnimateFallSquash() => StartRoutine(FallAndSquash());

    IEnumerator FallAndSquash()
    {
        // Has no end of its own; it repeats until StopAllRoutines is called by Next or ChangePet.
        while (true)
        {
            pets[tested].AnimateFall();
            yield return Wait.Seconds(FallSeconds);
            pets[tested].AnimateSquash();
            yield return Wait.Seconds(PetFigure.LandingDelay);
        }
    }
}
