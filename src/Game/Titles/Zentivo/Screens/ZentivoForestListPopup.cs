using Game;
using SkiaSharp;
using static Game.Look;

namespace Zentivo;

/// <summary>The way through all forests, from the first at the foot to the last at the top.</summary>
public sealed class ZentivoForestListPopup : Popup
{
    const float RowHeight = 330, UnlockDelay = 0.9f, LeaveDelay = 2.2f;

    LongList<ZentivoForestData> list = null!;

    /// <summary>Shows how the player's forest, which is new, opens, and then goes.</summary>
    public bool IsUnlocking { get; init; }

    static int Current => ZentivoForestManager.Instance!.CurrentForestID;

    protected override WindowTransitionTween Transition => new() { enterDirection = WindowTransitionTween.Direction.Right };

    protected override SceneObject View()
    {
        list = LongList<ZentivoForestData>.View(RowHeight, () => new Row(IsUnlocking));
        var back = Disc("Back", "back", 58, 1.05f);
        back.Clicked = Close;
        return new SceneObject("forests")
        {
            new Image { Color = Palette.Hex("#1F6244") },
            list.Object.Fill(0, 330),
            back.Object.At(106, -TopLine, Anchors.TopLeft),
            Caption(Localization.Localize("forests_upper", "Forests").ToUpperInvariant(), 96, "Heading").Object.At(0, -236, Anchors.Top),
        }.Fill();
    }

    protected override void OnStarted()
    {
        list.Items = [.. Enumerable.Reverse(ZentivoForestManager.Instance!.ForestDataList)];
        // With a little of what comes next above it.
        list.ScrollTo(Math.Max(0, list.Items.Count - Current - 2));
        if (IsUnlocking)
            After(LeaveDelay, Close);
    }

    sealed class Row(bool isUnlocking) : ListRow<ZentivoForestData>
    {
        const float PictureSize = 250, Aside = 150;

        readonly Label name = Caption(size: 46, name: "name");
        readonly Image picture = new() { Touchable = false };
        readonly SceneObject closed = Icon("lock", 96).Object;
        readonly Shape rim = new() { Radius = 60, Fill = SKColors.Transparent };
        SceneObject card = null!;
        Task<Sprite>? painting;

        protected override SceneObject View()
        {
            (name.Wraps, name.MinSize, name.MaxSize, name.Size) = (true, 30, 46, 0);
            card = new SceneObject("card") { new SceneObject("picture") { new Clip { Radius = 56 }, picture }.Fill(), new SceneObject("rim") { rim }.Fill(), closed };
            card.Size = new(PictureSize);
            name.Object.Size = new(380, 130);
            return new SceneObject("forest") { card, name.Object };
        }

        protected override void Show(ZentivoForestData forest)
        {
            var side = forest.level % 2 == 0 ? 1 : -1;
            var isOpen = forest.level <= Current;
            Object.Name = $"Forest{forest.level}";
            card.At(side * Aside, 0);
            name.Object.At(side * (Aside - 350), 0);
            name.Text = $"{forest.level}. {forest.forestName}";
            name.Alpha = isOpen ? 1 : 0.6f;
            picture.Sprite = null;
            picture.Color = isOpen ? SKColors.White : Palette.Hex("#6E8A7C");
            rim.Outline = forest.level == Current ? new(14, Palette.Gold) : new(6, SKColors.White.Fade(isOpen ? 0.9f : 0.3f));
            closed.Active = !isOpen;
            painting = ForestPainter.Thumbnail(forest.level, (int)PictureSize);
            if (isUnlocking && forest.level == Current)
                Unlock();
        }

        void Unlock()
        {
            closed.Active = true;
            card.Scale = new(0.92f);
            After(UnlockDelay, () =>
            {
                closed.Active = false;
                ParticleEffects.StarBurst.PlayOn(card);
                card.ScaleTo(1.08f, 0.4f).Ease(Ease.OutBack);
            });
        }

        protected override void OnFrame()
        {
            if (painting is not { IsCompleted: true })
                return;
            picture.Sprite = painting.Result;
            painting = null;
        }
    }
}
