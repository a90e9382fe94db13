/*
 * Puts the lobby scene together from the bottom up: background, stage, then windows and flyouts.
 * House fills the shelter from the list of pets, Ways holds the buttons to the next level and to
 * the shelter screen, and AtHome counts the pets. Two small components act once the scene has
 * started: KeptGift opens a reward that is still waiting, and Hello lets the newest pet greet the
 * player. Without a shelter controller the house is empty and the count is 0.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace Ferrix;

/// <summary>The lobby: the shelter with who came home last at its windows, the next level, and the way in.</summary>
static class FerrixMainScreen
{
    public const float FloorHeight = 520;

    const float WideFloor = 300, HouseWidth = 800;

    [Scene("game/Ferrix/LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new KeptGift());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(FerrixBackground.View(FloorHeight, WideFloor));
        scene.Add(Stage.View("Lobby",
            House().Place(HouseWidth, FloorHeight - 14, WideFloor - 58),
            Beside.View(Skin.Current.Logo(App.Game), Anchors.Top, -404, 190),
            MenuButton.View().At(92, -TopLine, Anchors.TopLeft),
            FerrixLivesDisplayUI.View().At(-20, -TopLine, Anchors.Top),
            CounterView.AtTopRight(Currency.Coins),
            Beside.View(Ways(), Anchors.Bottom, 330, -100),
            Beside.View(AtHome(), Anchors.Bottom, 468, -245),
            FeatureButtons.InOneBar()));
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    /// <summary>Who left before picking a chapter's gift finds it here.</summary>
    sealed class KeptGift : Component
    {
        protected override void OnStarted()
        {
            // The open gift is remembered by the player object, so the popup comes up whenever the
            // lobby starts with it still set.
            if (FerrixPlayer.Instance is { isGiftOpen: true })
                Popups.Open(new FerrixChapterRewardPopup());
        }
    }

    /// <summary>Who moved in last is glad that the player is back.</summary>
    sealed class Hello : Component
    {
        const float Pause = 1.2f;

        /// <summary>
        /// The greeting is a click on the portrait's own button, so it does just what a tap would.
        /// It is dropped if a popup is up when the pause ends.
        /// </summary>
        protected override void OnStarted() => After(Pause, () =>
        {
            if (!Popups.AreShown)
                Get<Button>()?.Click();
        });
    }

    static ShelterHouse House()
    {
        var house = ShelterHouse.View();
        // The list is turned round to begin with its last entries. Five windows and two places
        // outside make seven pets at most.
        var pets = FerrixShelterController.Instance?.PetDataList.Reverse().Take(ShelterHouse.Windows + 2).ToList() ?? [];
        foreach (var (index, pet) in pets.Take(ShelterHouse.Windows).Index())
        {
            var resident = house.Welcome(index, FerrixShelterController.GetPet(pet.type), isLit: false);
            // Index 0 is the last entry of the list, and only that pet greets.
            if (index == 0)
                resident.Add(new Hello());
        }
        // Counting starts again at 0 here: the sixth pet stands at the left corner and the seventh
        // at the right.
        foreach (var (index, pet) in pets.Skip(ShelterHouse.Windows).Index())
        {
            var figure = new PetFigure(FerrixShelterController.GetPet(pet.type)) { Touchable = false };
            var outside = new SceneObject("Outside") { Pivot = new(0.5f, 0), Content = { figure } };
            outside.Size = new(230);
            Petting.Allow(outside, figure.Pet, () => figure.AnimateJoy());
            figure.Flip(index == 0);
            // Added to the house itself, so that the pets outside move and scale with it.
            house.Object.Add(outside.At(index == 0 ? 60 : -60, -34, index == 0 ? Anchors.BottomLeft : Anchors.BottomRight));
        }
        return house;
    }

    static SceneObject Ways()
    {
        var play = Push<ButtonPlayGame>("Play", "", Tone.Action, 590, 186);
        play.Object.Add(Gleam.View(56));
        var shelter = Push("Shelter", Localization.Localize("shelter_upper", "SHELTER"), Tone.Quiet, () => FeatureScreens.Open(new FerrixShelterScreen()), 330, 186, "paw");
        // The width is the sum of its parts, 590 + 30 + 330 = 950, and has to change with them.
        return new SceneObject("Ways") { Width = 950, Height = 186, Content = { InRow(30, new SceneObject("PlayPlace") { new Beckoning(), new Column(), play }, shelter) } };
    }

    static SceneObject AtHome() => Pill(string.Format(Localization.Localize("#_of_#_pets_at_home", "{0} of {1} pets at home"), FerrixShelterController.Instance?.PetDataList.Count ?? 0, FerrixShelterController.petCatalogue.Count), 34, name: "AtHome").Object;
}
