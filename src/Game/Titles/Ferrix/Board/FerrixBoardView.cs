/*
 * Builds the Ferrix board's view and arranges it for tall and wide windows, while the rules stay
 * with FerrixGameUIController. The constructor makes the buttons, whose clicks go to the
 * controller, and View then assembles the containers into one tree and gives them their places for
 * either window shape. Afterwards the Show methods bring home, submit button and prices up to
 * date, and Celebrate plays the ending on Stage.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace Ferrix;

/// <summary>What stands around the stacks: the word above them, the helpers below, and the way home on top.</summary>
public sealed class FerrixBoardView
{
    /// <summary>From the screen's lower edge: the mattress, and the middle of the helpers.</summary>
    public const float FloorHeight = 336, HelpersHeight = 140;

    /// <summary>From the last pet's landing to the evening.</summary>
    public const float JoySeconds = 2.6f;

    const float StacksTop = 372, MattressHeight = 150, SubmitRadius = 84, HelperWidth = 290, HelperHeight = 128;

    /// <summary>In a wide window.</summary>
    const float WideFloor = 104, WideStacksTop = 150;

    /// <summary>In which pets and balloons move that have left their columns.</summary>
    public SceneObject Stage { get; } = new SceneObject("Stage") { new Canvas { Order = 5 } }.Fill();

    /// <summary>Where pets land.</summary>
    public SceneObject Floor { get; } = new("Floor");

    public SceneObject Stacks { get; } = new("Stacks");

    /// <summary>The word and its button, below the bar.</summary>
    public SceneObject Words { get; } = new("Words");
    public SceneObject Top { get; } = new SceneObject("Top").Fill();
    public SceneObject Helpers { get; } = new("Helpers");
    /// <summary>
    /// Null until View has run.
    /// </summary>
    public SceneObject SecondLevel { get; private set; } = null!;
    /// <summary>
    /// Sits on the board's root object, so its opacity covers everything that View assembles.
    /// </summary>
    public OpacityGroup Main { get; } = new();
    public FerrixWordDisplay Word { get; } = FerrixWordDisplay.View();
    public FerrixMessageBanner Banner { get; } = FerrixMessageBanner.View();
    public FerrixGameUIResizer Resizer { get; } = new();
    public FerrixProgress Progress { get; }

    /// <summary>In a wide window there is room for the house itself.</summary>
    public ShelterHouse House { get; } = ShelterHouse.View();
    public PushButton Submit { get; }
    public PushButton Hint { get; }
    public PushButton Shuffle { get; }
    public PushButton NewColumn { get; }
    public PushButton Retry { get; }

    /// <summary>
    /// The state last asked for, not what is on screen: the button stays active while it shrinks
    /// away.
    /// </summary>
    bool isSubmitShown;

    /// <summary>
    /// Read at each click and not in the constructor, because the scene creates this view before
    /// the controller that it is handed to.
    /// </summary>
    static FerrixGameUIController Board => FerrixGameUIController.Instance!;

    /// <summary>Where pets trot to.</summary>
    public SceneObject Home => Screen.IsWide ? House.Object : Progress.House;

    public FerrixBoardView()
    {
        Progress = FerrixProgress.View(() => Board.OnLevelProgressClicked());
        Submit = SubmitButton();
        Hint = Helper("Hint", "bulb", () => Board.OnHintClicked());
        Shuffle = Helper("Shuffle", "shuffle", () => Board.OnRefreshHintClicked());
        NewColumn = Helper("AddColumn", Pictures.Path("cushion"), () => Board.OnAddColumnClicked());
        Retry = Pictures.InkDisc("Retry", "replay", 58);
        Retry.Clicked = () => Board.OnVoluntaryRetryClicked();
    }

    /// <summary>
    /// To be called once, since it fills the shared containers and a second call would add to them
    /// again.
    /// </summary>
    public SceneObject View()
    {
        SecondLevel = Pill(Localization.Localize("ferrix_second_level", "Make words to bring the pets down!"), 40, name: "SecondLevel").Object;
        SecondLevel.Active = false;
        Stacks.Add(Resizer);
        Words.Add(new[] { Word.Object.At(-90, -100, Anchors.Top), Submit.Object.At(-104, -100, Anchors.TopRight), SecondLevel.At(0, -100, Anchors.Top) });
        Helpers.Add(new[] { Hint.Object, Shuffle.Object, NewColumn.Object });
        return new SceneObject("Board")
        {
            Main,
            HousePlace(),
            Mattress(),
            Floor.Arrange(isWide => Floor.At(0, isWide ? WideFloor : FloorHeight, Anchors.At(isWide ? 0.75f : 0.5f, 0))),
            Stacks.Arrange(isWide =>
            {
                // A wide window gives the stacks its right side; a tall one gives them the full
                // width between the word and the mattress. Both leave 22 above the floor line.
                if (isWide)
                    Engine.Stage.PutRight(Stacks, WideStacksTop, WideFloor + 22);
                else
                    Stacks.Fill(20, StacksTop, 20, FloorHeight + 22);
            }),
            Top,
            Progress.Object.Arrange(isWide => Progress.Object.At(isWide ? 190 : 16, -TopLine, Anchors.Top)),
            Words.Arrange(isWide =>
            {
                if (isWide)
                    Engine.Stage.PutLeft(Words, bottom: 0);
                else
                    Words.Fill(0, 195);
            }),
            Helpers.Arrange(PlaceHelpers),
            Stage,
            Banner.Object.At(0, -355, Anchors.Top),
        }.Fill();
    }

    static SceneObject Mattress()
    {
        var mattress = new SceneObject("Mattress") { Pictures.Image("mattress") };
        return mattress.Arrange(isWide =>
        {
            // PutRight or Fill settles the sides first. The anchors are then flattened onto the
            // lower edge, keeping the left one, so that height and Y count from there: Y is 336 -
            // 75 + 10 = 271 in a tall window and 104 - 75 + 10 = 39 in a wide one.
            if (isWide)
                Engine.Stage.PutRight(mattress);
            else
                mattress.Fill(10, 0, 10);
            (mattress.Anchors, mattress.Height, mattress.Y) = (new(new(mattress.Anchors.Min.X, 0), new(1, 0)), MattressHeight, (isWide ? WideFloor : FloorHeight) - MattressHeight / 2 + 10);
        });
    }

    SceneObject HousePlace()
    {
        var room = Fitting.View(House.Object.At(0, 0, Anchors.Bottom));
        var place = new SceneObject("HousePlace") { room };
        return place.Arrange(isWide =>
        {
            // The house shows in a wide window only. Its place loses 290 in width and moves 145 to
            // the right, which frees a strip on the left for the helpers while the right edge
            // stays put.
            room.Active = isWide;
            Engine.Stage.PutLeft(place, top: 400);
            place.SizeDelta -= new Vector2(HelperWidth, 0);
            place.X += HelperWidth / 2;
        });
    }

    /// <summary>Side by side below the stacks, or one below the other beside the house.</summary>
    void PlaceHelpers(bool isWide)
    {
        // The middle helper sits at 0, which suits exactly three. Tall windows put them at x -324,
        // 0 and 324, wide ones at y 174, 0 and -174, the first on top.
        foreach (var (index, helper) in Helpers.Children.Index())
            _ = isWide ? helper.At(0, (1 - index) * (HelperHeight + 46)) : helper.At((index - 1) * (HelperWidth + 34), 0);
        _ = isWide ? Helpers.At(Engine.Stage.Margin + HelperWidth / 2, 346, Anchors.BottomLeft) : Helpers.At(0, HelpersHeight, Anchors.Bottom);
    }

    /// <summary>Who is home by now.</summary>
    public void ShowHome(IReadOnlyList<PellixType> pets, int all, bool isMore, bool skipAnimation = false)
    {
        // The house is told as well while a tall window hides it, so it is up to date when the
        // window widens.
        Progress.Show(pets.Count, all, isMore, skipAnimation);
        House.Show(pets);
    }

    /// <summary>Only a word can be sent.</summary>
    public void ShowSubmit(bool isShown)
    {
        var button = Submit.Object;
        // A repeated request must not start the animation over.
        if (isSubmitShown == isShown)
            return;
        isSubmitShown = isShown;
        // Stops a shrink that is still running; otherwise its end could switch off a button that
        // was shown again within 0.12 s.
        button.KillTweens();
        if (isShown)
        {
            button.Active = true;
            button.Scale = new(0.4f);
            button.ScaleTo(1, 0.28f).Ease(Ease.OutBackBy(3));
        }
        else
            button.ScaleTo(0, 0.12f).Then(() => button.Active = false);
    }

    public void ShowPrices(FerrixGameUIController board)
    {
        var economy = FerrixGameEcon.Instance;
        Show(Hint, economy.PowerupCostWordHint, Localization.Localize("hint_upper", "HINT"));
        Show(Shuffle, economy.PowerupCostRefresh, Localization.Localize("refresh_upper", "REFRESH"));
        Show(NewColumn, economy.PowerupCostAddColumn, Localization.Localize("free_upper", "FREE"));

        // A price of zero or less hides the coin and puts the given word in place of the number.
        // The paths must match the names that Helper gives its parts, as a part not found would
        // throw here.
        static void Show(PushButton helper, decimal price, string free)
        {
            helper.Object.Find("content/coin")!.Active = price > 0;
            helper.Object.Find("content/price")!.Get<Label>()!.Text = price > 0 ? LocalNumbers.Show(price) : free;
        }
    }

    /// <summary>The joy of the last pet, on the board itself. A tap is enough of it.</summary>
    public void Celebrate()
    {
        // The stacks fade from 0.2 to 0.5 s, so they are gone when the joy begins to appear. The
        // word fades from 2.3 to 2.6 s and so ends with JoySeconds.
        const float pause = 0.5f, fade = 0.3f;
        var word = new Label(Localization.Localize("home_exclaim_upper", "HOME!")) { Font = Skin.Current.NameFont, Size = 230, Color = SKColors.White, Wraps = false, Outline = new(20, Palette.Accent), Lip = new(12, Pictures.Ink(isChosen: true)), Touchable = false };
        var name = new SceneObject("home") { word };
        var joy = new SceneObject("Joy") { new TouchArea(), new Button { Clicked = LevelFlow.SkipJoy }, new OpacityGroup { Alpha = 0 }, Rays(2400, Palette.Hex("#FFFBE0").Fade(0.7f), 14).At(0, -200), name.At(0, Screen.IsWide ? 160 : 280) }.Fill();
        Stage.Add(joy);
        // First among its siblings, so pets and balloons still on the stage are drawn over it.
        joy.SiblingIndex = 0;
        joy.FadeTo(1, 0.3f).After(pause);
        name.Scale = new(0.3f);
        name.ScaleTo(1, 0.5f).Ease(Ease.OutBackBy(2.6f)).After(pause);
        name.FadeTo(0, fade).After(JoySeconds - fade);
        foreach (var stack in Stacks.Children)
            stack.FadeTo(0, fade).After(pause - fade);
        Helpers.FadeTo(0, 0.3f);
        ThrowHearts(joy);
    }

    static void ThrowHearts(SceneObject stage)
    {
        // Remainders scatter the hearts without chance, so each celebration looks alike. Heart 1
        // has size 87, starts at x -277 and y -761 and is turned by 9. All rise by 1500, later
        // ones starting later and climbing more slowly.
        for (var i = 0; i < 12; i++)
        {
            var heart = Icon("heart", 50 + i * 37 % 50).Object;
            stage.Add(heart.At((i * 173 % 900) - 450, -700 - i * 61 % 200));
            heart.Rotation = i * 29 % 40 - 20;
            heart.MoveBy(new(i * 53 % 160 - 80, 1500), 1.8f + i * 0.07f).Ease(Ease.OutSine).After(0.5f + i * 0.05f);
            heart.FadeTo(0, 0.5f).After(2);
        }
    }

    static PushButton SubmitButton()
    {
        // Its view starts inactive, in line with isSubmitShown being false, so a first
        // ShowSubmit(false) rightly has nothing to do. The button is returned and not the view,
        // which stays reachable as its Object.
        var button = new PushButton { Clicked = () => Board.OnSubmitButtonClicked() };
        var view = new SceneObject("Submit")
        {
            Active = false,
            Content = { new Shape { Fill = new(Palette.Hex("#2E9E62"), Palette.Hex("#147044")), IsOval = true, Lip = new(11, Palette.Hex("#0A4428")), Shadow = Shade(18), Gloss = 0.25f }, button, Icon("check", 96, SKColors.White) },
        };
        view.Size = new(SubmitRadius * 2);
        return button;
    }

    /// <summary>A cream key with a picture and its price.</summary>
    static PushButton Helper(string name, string icon, Action clicked)
    {
        var price = Heading("", 48, Palette.Ink, "price");
        (price.Wraps, price.Size, price.MaxSize, price.MinSize) = (false, 0, 48, 28);
        var button = new PushButton { Clicked = clicked };
        // A name with a slash is taken as a full path; a plain one such as bulb becomes
        // icons/bulb.
        var picture = new Image(Resources.Sprite(icon.Contains('/') ? icon : "icons/" + icon)) { Fit = ImageFit.Contain, Touchable = false };
        var view = new SceneObject(name)
        {
            new Shape { Fill = new(Palette.Hex("#FFFDF2"), Palette.Hex("#FFEBC2")), Radius = 52, Lip = new(11, Palette.Hex("#C9823A")), Shadow = Shade(18) },
            button,
            new ButtonSound(),
            new SceneObject("content")
            {
                new Row { Spacing = 10, Align = Align.Center, Padding = new(18, 0) },
                Sized(new SceneObject("icon") { picture }, 88),
                Icon("coin", 52),
                price,
            }.Fill(),
        };
        view.Size = new(HelperWidth, HelperHeight);
        return button;

        static SceneObject Sized(SceneObject part, float size)
        {
            part.Size = new(size);
            return part;
        }
    }
}
