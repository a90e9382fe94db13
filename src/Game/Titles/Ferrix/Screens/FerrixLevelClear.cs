/*
 * Celebrates a cleared level and leads on to the next one. View builds the scene but keeps the
 * pets back as actions in arrivals, and Line fills lamps. OnStarted then plays one sequence:
 * title, arrivals one by one through LetIn, names, LightLamp, and the buttons last. The chapter
 * figures are worked out from the player's level whenever they are read, so they move if that
 * level changes while the popup is open. Continue goes on through GoOn, at the end of a chapter
 * only after the reward popup has closed.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace Ferrix;

/// <summary>Evening: the windows light up one after the other as the pets come in. The lamps on the line are the chapter's levels.</summary>
public sealed class FerrixLevelClear : Popup
{
    const float FloorHeight = 500, HouseWidth = 850, Appear = 0.45f, BetweenPets = 0.28f, LampSeconds = 0.4f, PetOutside = 230;

    public IReadOnlyList<Rescued> Rescued { get; init; } = [];

    /// <summary>
    /// Filled by View and run by OnStarted, so a pet is not in the scene before its turn.
    /// </summary>
    readonly List<Action> arrivals = [];
    readonly Label progressText = Caption(size: 44, name: "ChapterProgress");
    SceneObject buttons = null!, title = null!, names = null!;
    SceneObject[] lamps = [];

    static FerrixGameEcon Econ => FerrixGameEcon.Instance;

    /// <summary>The player is on the next level already.</summary>
    static int Completed => App.Meta.PlayerLevel - 1;

    static int Chapter => Econ.GetCurrentChapter(Completed);
    /// <summary>
    /// The place of the cleared level within its chapter, counted from 1. With ten levels to a
    /// chapter that ends at level 20, clearing level 13 gives 10 - (20 - 13) = 3.
    /// </summary>
    static int Done => Econ.LevelsPerChapter - (Econ.GetLastLevelInChapter(Chapter) - Completed);
    static bool IsChapterDone => Completed > 0 && Econ.IsLastLevelInChapter(Completed);

    public override WindowBackgroundType Backdrop => WindowBackgroundType.EXCLUSIVE;
    protected override bool HasSound => false;

    public static FerrixLevelClear Example() => new() { Rescued = [new(PellixType.Corgie, true), new(PellixType.Bunny, false), new(PellixType.Frog, false)] };

    protected override SceneObject View()
    {
        var house = ShelterHouse.View(isDusk: true);
        house.Open(true);
        progressText.Color = SKColors.White;
        title = Beside.View(Title(), Anchors.Top, -330, 300);
        names = Beside.View(Names(), Anchors.Top, -450, 180);
        buttons = Beside.View(Buttons(), Anchors.Bottom, 186, -230);
        progressText.Object.Size = new(800, 60);
        var place = house.Place(HouseWidth, FloorHeight - 8);
        // The position in the list decides the window, so the order of Rescued is the order in
        // which the windows fill.
        foreach (var (index, pet) in Rescued.Index())
            arrivals.Add(() => LetIn(place, house, index, pet));
        return new SceneObject("Evening")
        {
            new Yard(FloorHeight, isDusk: true),
            Stage.View("Parts",
                Pill($"{Localization.Localize("level_upper", "LEVEL")} {Completed}", 46, name: "Level").Object.At(190, -TopLine, Anchors.TopLeft),
                title,
                names,
                place,
                Beside.View(Line(), Anchors.Bottom, 440, 50),
                Beside.View(progressText.Object, Anchors.Bottom, 330, -60),
                buttons),
        }.Fill();
    }

    SceneObject Title()
    {
        var text = Heading(string.Format(Localization.Localize("pets_home_upper", "{0} {1} HOME!"), Rescued.Count, FerrixGameUIController.PetsWord(Rescued.Count).ToUpperInvariant()), 170, SKColors.White, "Title");
        (text.Wraps, text.Outline, text.Lip) = (false, new(15, Palette.Hex("#8E2C5C")), new(10, Palette.Hex("#5A1A4A")));
        text.Object.Size = new(960, 200);
        return text.Object;
    }

    /// <summary>Who they are.</summary>
    SceneObject Names()
    {
        // Two pets of a kind share a name, which is then listed once, while the title still counts
        // both.
        var names = Caption(string.Join("  ·  ", Rescued.Select(pet => FerrixShelterController.GetPet(pet.Kind).Name).Distinct()), 56, "Names");
        (names.Color, names.Wraps) = (SKColors.White, false);
        names.Object.Size = new(900, 70);
        names.FitLine(56, 26);
        return names.Object;
    }

    /// <summary>Who finds no window free stands before the house.</summary>
    static void LetIn(SceneObject ground, ShelterHouse house, int index, Rescued pet)
    {
        var look = FerrixShelterController.GetPet(pet.Kind);
        if (index < ShelterHouse.Windows)
        {
            // Welcome puts the portrait at its final spot. It is lowered by 170 and moved up by
            // the same amount, so both numbers must stay equal for it to end there.
            var portrait = house.Welcome(index, look, isLit: true, pet.IsNew);
            portrait.Position -= new Vector2(0, 170);
            portrait.MoveBy(new(0, 170), 0.4f).Ease(Ease.OutBack);
        }
        else
        {
            // Counted from 0 among those without a window. Even ones stand left and odd ones
            // right, and each further pair is 150 closer to the middle: -430, 430, -280, 280.
            var place = index - ShelterHouse.Windows;
            var figure = new PetFigure(look) { Touchable = false };
            var outside = new SceneObject(look.Name) { Pivot = new(0.5f, 0), Content = { figure } };
            outside.Size = new(PetOutside);
            ground.Add(outside.At((place % 2 == 0 ? -1 : 1) * (430 - place / 2 * 150), -52, Anchors.Bottom));
            figure.Flip(place % 2 == 0);
            figure.AnimateJoy();
            Petting.Allow(outside, look, () => figure.AnimateJoy());
        }
        Petting.Speak(look);
    }

    /// <summary>Ten lamps between two trees.</summary>
    SceneObject Line()
    {
        const float step = 101, sag = 46, size = 140;
        var line = new SceneObject("Lamps");
        var rope = new SceneObject("rope") { new Polyline { Color = Palette.Hex("#3A1438"), Width = 7 } };
        line.Add(rope);
        lamps = [.. Enumerable.Range(0, Econ.LevelsPerChapter).Select(i =>
        {
            // The lamp of the level just cleared stays dark here for LightLamp to light. With Done
            // at 3, lamps 0 and 1 are lit and lamp 2 waits.
            var lamp = new SceneObject("lamp") { Pictures.Image(i < Done - 1 ? "lamp-lit" : "lamp") };
            lamp.Size = new(size);
            // Lamps are centred on the line: ten of them run from x -454.5 to 454.5. Their height
            // comes from the same curve as the rope, less 26, so they follow it if the sag
            // changes.
            line.Add(lamp.At((i - (Econ.LevelsPerChapter - 1) / 2f) * step, Sag((i - (Econ.LevelsPerChapter - 1) / 2f) * step) - 26));
            return lamp;
        })];
        // 25 points, 50 apart, draw the rope from x -600 to 600.
        rope.Get<Polyline>()!.SetPoints([.. Enumerable.Range(0, 25).Select(i => new Vector2((i - 12) * 50, Sag((i - 12) * 50)))]);
        line.Size = new(Screen.DesignWidth, size);
        return line;

        // A parabola that is 0 in the middle and has risen by 46 at 540 to either side.
        static float Sag(float x) => x * x / (540 * 540) * sag;
    }

    SceneObject Buttons()
    {
        var shelter = FerrixShelterController.Instance;
        // After the last level of a chapter the button promises the reward, otherwise it names the
        // level that comes next.
        var next = Push("Continue", IsChapterDone ? Localization.Localize("collect_upper", "COLLECT") : $"{Localization.Localize("level_upper", "LEVEL")} {App.Meta.PlayerLevel}", Tone.Action, OnContinueButtonClicked, 600, 186);
        var journal = Push("Journal", $"{shelter?.PetDataList.Count}/{FerrixShelterController.petCatalogue.Count}", Tone.Quiet, OnJournalButtonClicked, 290, 186, "paw");
        return new SceneObject("Buttons") { Width = 924, Height = 186, Content = { InRow(34, next, journal) } };
    }

    /// <summary>The windows, the newest lamp, and then the way on.</summary>
    protected override void OnStarted()
    {
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
        AudioController.Instance?.music?.Play(MusicType.Gameplay, FerrixGameUIController.EveningMusic);
        // Starts one level short, so that the text goes up together with the lamp.
        progressText.Text = Progress(Done - 1);
        // These three begin at nothing because the sequence below grows them to full size.
        foreach (var part in new[] { title, names, buttons })
            part.Scale = Vector2.Zero;
        var steps = new Sequence().Append(title.ScaleTo(1, Appear).Ease(Ease.OutBack));
        foreach (var arrival in arrivals)
            steps.Call(arrival).Wait(BetweenPets);
        // The buttons come last, so they can't be seen until the pets are in and the lamp has had
        // its time.
        steps.Append(names.ScaleTo(1, 0.3f).Ease(Ease.OutBack)).Call(LightLamp).Wait(LampSeconds).Append(buttons.ScaleTo(1, 0.3f).Ease(Ease.OutBack)).On(this);
    }

    void LightLamp()
    {
        // Without a lamp for this level there is nothing to light, and the text keeps the value it
        // began with.
        if (Done < 1 || Done > lamps.Length)
            return;
        var lamp = lamps[Done - 1];
        lamp.Get<Image>()!.Sprite = Resources.Sprite(Pictures.Path("lamp-lit"));
        lamp.PunchScale(0.5f, 0.6f, vibrato: 4);
        Tweens.Count(Done - 1, Done, LampSeconds, levels => progressText.Text = Progress(levels)).On(this);
    }

    /// <summary>
    /// Multiplying before dividing keeps the whole-number percentage from dropping to 0: 3 of 10
    /// levels give 300 / 10 = 30. Fractions are cut off.
    /// </summary>
    static string Progress(int levels) => $"{string.Format(Localization.Localize("chapter_upper_#", "CHAPTER {0}"), Chapter)}: {levels * 100 / Econ.LevelsPerChapter}%";

    /// <summary>A tap anywhere finishes what still moves.</summary>
    protected override void OnFrame()
    {
        if (Pointer.WasPressed)
            Tweens.CompleteBelow(Object);
    }

    protected internal override void OnBackKey() => App.Meta.OnClickHome();

    void OnContinueButtonClicked()
    {
        // A second tap while the popup is closing must not ask for the next level again.
        if (IsClosing)
            return;
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.SelectLevel);
        // The reward comes first, and the next level is started by its Closed callback instead of
        // here.
        if (IsChapterDone)
            Popups.OpenNext(new FerrixChapterRewardPopup { Closed = GoOn });
        else
            GoOn();
        Close();
    }

    static void GoOn() => FerrixController.Instance?.currentGame.NextLevel();

    /// <summary>
    /// This popup isn't closed, so the player comes back to it from the journal.
    /// </summary>
    void OnJournalButtonClicked() => Popups.Open(new FerrixPetJournalPopup { IsInFront = true });
}
