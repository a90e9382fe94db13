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

    const float WordTop = 295, StacksTop = 372, MattressWidth = 1060, MattressHeight = 150, SubmitRadius = 84;

    /// <summary>In which pets and balloons move that have left their columns.</summary>
    public SceneObject Stage { get; } = new SceneObject("Stage") { new Canvas { Order = 5 } }.Fill();

    /// <summary>Where pets land.</summary>
    public SceneObject Floor { get; } = new("Floor");

    public SceneObject Stacks { get; } = new("Stacks");
    public SceneObject Top { get; } = new SceneObject("Top").Fill();
    public SceneObject Helpers { get; } = new("Helpers");
    public SceneObject SecondLevel { get; private set; } = null!;
    public OpacityGroup Main { get; } = new();
    public FerrixWordDisplay Word { get; } = FerrixWordDisplay.View();
    public FerrixMessageBanner Banner { get; } = FerrixMessageBanner.View();
    public FerrixGameUIResizer Resizer { get; } = new();
    public FerrixProgress Progress { get; }
    public PushButton Submit { get; }
    public PushButton Hint { get; }
    public PushButton Shuffle { get; }
    public PushButton NewColumn { get; }
    public PushButton Retry { get; }

    bool isSubmitShown;

    static FerrixGameUIController Board => FerrixGameUIController.Instance!;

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

    public SceneObject View()
    {
        var mattress = new SceneObject("Mattress") { Pictures.Image("mattress") };
        mattress.Size = new(MattressWidth, MattressHeight);
        SecondLevel = Pill(Localization.Localize("ferrix_second_level", "Make words to bring the pets down!"), 40, name: "SecondLevel").Object;
        SecondLevel.Active = false;
        Stacks.Add(Resizer);
        Stacks.Fill(20, StacksTop, 20, FloorHeight + 22);
        Helpers.Add(new Row { Spacing = 34 });
        Helpers.Add(new[] { Hint.Object, Shuffle.Object, NewColumn.Object });
        return new SceneObject("Board")
        {
            Main,
            FerrixBackground.View(FloorHeight + 24),
            mattress.At(0, FloorHeight - MattressHeight / 2 + 10, Anchors.Bottom),
            Floor.At(0, FloorHeight, Anchors.Bottom),
            Stacks,
            Top,
            Progress.Object.At(16, -TopLine, Anchors.Top),
            Word.Object.At(-90, -WordTop, Anchors.Top),
            Submit.Object.At(-104, -WordTop, Anchors.TopRight),
            SecondLevel.At(0, -WordTop, Anchors.Top),
            Helpers.At(0, HelpersHeight, Anchors.Bottom),
            Stage,
            Banner.Object.At(0, -WordTop - 60, Anchors.Top),
        }.Fill();
    }

    /// <summary>Only a word can be sent.</summary>
    public void ShowSubmit(bool isShown)
    {
        var button = Submit.Object;
        if (isSubmitShown == isShown)
            return;
        isSubmitShown = isShown;
        button.KillTweens();
        if (isShown)
        {
            button.Active = true;
            button.Scale = new(0.4f);
            button.ScaleTo(1, 0.28f).Ease(Ease.OutBackBy(3));
            SecondLevel.Active = false;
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

        static void Show(PushButton helper, decimal price, string free)
        {
            helper.Object.Find("content/coin")!.Active = price > 0;
            helper.Object.Find("content/price")!.Get<Label>()!.Text = price > 0 ? LocalNumbers.Show(price) : free;
        }
    }

    /// <summary>The joy of the last pet, on the board itself.</summary>
    public void Celebrate()
    {
        const float pause = 0.5f;
        var word = new Label(Localization.Localize("home_exclaim_upper", "HOME!")) { Font = Skin.Current.NameFont, Size = 230, Color = SKColors.White, Wraps = false, Outline = new(20, Palette.Accent), Lip = new(12, Pictures.Ink(isChosen: true)), Touchable = false };
        var name = new SceneObject("home") { word };
        var joy = new SceneObject("Joy") { new TouchArea(), new OpacityGroup { Alpha = 0 }, Rays(2400, Palette.Hex("#FFFBE0").Fade(0.7f), 14).At(0, -200), name.At(0, 280) }.Fill();
        Stage.Add(joy);
        joy.SiblingIndex = 0;
        joy.FadeTo(1, 0.3f).After(pause);
        name.Scale = new(0.3f);
        name.ScaleTo(1, 0.5f).Ease(Ease.OutBackBy(2.6f)).After(pause);
        Helpers.FadeTo(0, 0.3f);
        ThrowHearts(joy);
    }

    static void ThrowHearts(SceneObject stage)
    {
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
        const float width = 290, height = 128;
        var price = Heading("", 48, Palette.Ink, "price");
        (price.Wraps, price.Size, price.MaxSize, price.MinSize) = (false, 0, 48, 28);
        var button = new PushButton { Clicked = clicked };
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
        view.Size = new(width, height);
        return button;

        static SceneObject Sized(SceneObject part, float size)
        {
            part.Size = new(size);
            return part;
        }
    }
}
