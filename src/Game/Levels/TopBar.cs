using static Game.Look;

namespace Game;

/// <summary>Over each level: the menu, the buttons of features, and the level's name.</summary>
public sealed class TopBar : Component
{
    const int RulesFromLevel = 25;

    readonly Label name = Pill("", name: "LevelName");
    readonly SceneObject hard = Pill("", 30, name: "HardLevel").Localize("hard_level_upper", "HARD LEVEL").Object;
    Button? rules;

    /// <summary>Small round buttons after the menu.</summary>
    public readonly SceneObject Buttons = new("Buttons") { new Row { Spacing = 22 } };

    public static TopBar? Instance => Scenes.Find<TopBar>();

    /// <summary>Where the name stands.</summary>
    public SceneObject NamePlace { get; private set; } = null!;

    public string LevelName => name.Text;

    public static TopBar View()
    {
        var bar = new TopBar();
        bar.NamePlace = new("NamePlace") { new VisitorPlace(), bar.name };
        bar.hard.Get<Shape>()!.Fill = Tone.Danger.Face;
        bar.Buttons.Add(MenuButton.View(App.Meta.PauseIcon));
        if (Title.Running.CreateRules() != null && App.Meta.PlayerLevel >= RulesFromLevel)
        {
            bar.rules = Disc("HowToPlay", "question-mark", 58);
            bar.rules.Clicked = () => Popups.Open(Title.Running.CreateRules()!);
            bar.Buttons.Add(bar.rules);
        }
        bar.Buttons.Pivot = new(0, 0.5f);
        var view = new SceneObject("TopBar") { bar, bar.Buttons.At(48, 0, Anchors.Left), bar.NamePlace, bar.hard };
        view.Anchors = Anchors.StretchTop;
        view.Pivot = new(0.5f, 1);
        view.Height = 2 * TopLine;
        view.Arrange(bar.Place);
        bar.ShowLevel();
        return bar;
    }

    /// <summary>Names the level that is played now. A long name, such as that of a pack and its level, stands in two small lines.</summary>
    public void ShowLevel()
    {
        const int longest = 14;
        const float size = 44, small = 29;
        var text = PlayMode.Current.LevelName;
        (name.Text, name.Size) = text.Length > longest ? (text.Replace(" - ", "\n"), small) : (text, size);
        name.Object.Active = text.Length > 0;
        hard.Active = PlayMode.Current.IsHard;
    }

    /// <summary>Where features fill the row, the rules are found in the menu's help alone, and the level's name steps aside. More than a few buttons become smaller.</summary>
    public void MakeRoom()
    {
        const int most = 3;
        if (Buttons.Children.Count > most && rules != null)
        {
            rules.Object.Destroy();
            rules = null;
        }
        Place(Screen.IsWide);
    }

    /// <summary>In a wide window the name begins the right half. Below it stands what titles add, and words and messages appear there.</summary>
    void Place(bool isWide)
    {
        const int roomy = 2, most = 3;
        const float aside = 66, crowded = 0.8f, apart = 62;
        Buttons.Scale = new(Buttons.Children.Count > most && !isWide ? crowded : 1);
        name.Object.Pivot = hard.Pivot = new(isWide ? 0 : 0.5f, 0.5f);
        NamePlace.X = hard.X = isWide ? Stage.Margin / 2 : Buttons.Children.Count > roomy ? aside : 0;
        hard.Y = apart;
    }
}
