using static Game.Look;

namespace Game;

/// <summary>The way out, the level's name and the coins.</summary>
static class TopBar
{
    public static SceneObject View(GameController controller)
    {
        controller.levelNameText = Pill("", name: "LevelName");
        controller.levelNameGroup = new("NamePlace") { new VisitorPlace(), controller.levelNameText };
        controller.levelLabel_hard = Pill("", 30, name: "HardLevel").Localize("hard_level_upper", "HARD LEVEL").Object.At(0, -62);
        controller.levelLabel_hard.Get<Shape>()!.Fill = Tone.Danger.Face;
        var rules = Disc("HowToPlay", "question-mark", 58);
        rules.Clicked = () => Popups.Open(new HowToPlayPopup());
        rules.Object.Add(controller.howToPlayButton = new() { unlockLevel = GameController.HowToPlayFromLevel });
        var buttons = new SceneObject("Buttons") { new Row { Spacing = 22 }, MenuButton.View(), rules };
        buttons.Pivot = new(0, 0.5f);
        var bar = new SceneObject("TopBar")
        {
            buttons.At(48, 0, Anchors.Left),
            controller.levelNameGroup,
            controller.levelLabel_hard,
        };
        bar.Anchors = Anchors.StretchTop;
        bar.Pivot = new(0.5f, 1);
        bar.Height = 2 * TopLine;
        return bar;
    }

    /// <summary>A long one, such as that of a pack and its level, stands in two small lines.</summary>
    public static void ShowName(Label label, string name)
    {
        const int longest = 14;
        const float size = 44, small = 29;
        (label.Text, label.Size) = name.Length > longest ? (name.Replace(" - ", "\n"), small) : (name, size);
    }

    /// <summary>Where features fill the row, the rules are found in the menu's help alone, and the level's name steps aside. More than a few buttons become smaller.</summary>
    public static void MakeRoom(SceneObject buttons, GameController controller)
    {
        const int roomy = 2, most = 3;
        const float aside = 66, crowded = 0.8f;
        var rules = controller.howToPlayButton.OrNone();
        var isHidden = rules != null && App.Meta.PlayerLevel < GameController.HowToPlayFromLevel;
        var count = buttons.Children.Count - (isHidden ? 1 : 0);
        if (count > most && rules != null && !isHidden)
        {
            rules.Object.Destroy();
            controller.howToPlayButton = null;
            count--;
        }
        if (count > most)
            buttons.Scale = new(crowded);
        if (count > roomy)
            controller.levelNameGroup!.X = controller.levelLabel_hard!.X = aside;
    }
}
