/*
 * Shows all forests as a winding way of cards, the player's own marked in gold and later ones
 * locked. View builds the list, and OnStarted fills it and scrolls to the current forest. Each Row
 * receives its forest through Show, which sets up the card and asks for a thumbnail; OnFrame puts
 * the picture in when the painting is done. With IsUnlocking set, the current row plays the
 * opening of its lock and the popup closes by itself.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace Zentivo;

/// <summary>The way through all forests, from the first at the foot to the last at the top.</summary>
public sealed class ZentivoForestListPopup : Popup
{
    /// <summary>
    /// The lock opens after 0.9 seconds and the card grows for 0.4 more, so the popup must stay
    /// longer than 1.3 seconds for this to be seen.
    /// </summary>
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
        back.Object.Find("back")!.Get<Image>()!.Color = Palette.Ink;
        var info = Disc("Info", "question-mark", 58, 1.05f);
        info.Clicked = () => Popups.Open(new ZentivoForestInfoPopup { IsInFront = true });
        var heading = Caption(Localization.Localize("forests_upper", "Forests").ToUpperInvariant(), 96, "Heading").Object;
        return new SceneObject("forests")
        {
            new Image { Color = Palette.Hex("#1F6244") },
            Stage.View("Way",
                list.Object.Arrange(isWide => list.Object.Fill(0, isWide ? 190 : 330)),
                back.Object.At(106, -TopLine, Anchors.TopLeft),
                info.Object.At(-106, -TopLine, Anchors.TopRight),
                heading.Arrange(isWide => heading.At(0, isWide ? -TopLine : -236, Anchors.Top))),
        }.Fill();
    }

    protected override void OnStarted()
    {
        // Reversed, so the last forest is row 0. Of 50 forests, number 10 is at index 40, and the
        // scroll goes to 50 - 10 - 2 = 38, two rows above it. For the last two forests the result
        // would be below 0, hence the Math.Max.
        list.Items = [.. Enumerable.Reverse(ZentivoForestManager.Instance!.ForestDataList)];
        // With a little of what comes next above it.
        list.ScrollTo(Math.Max(0, list.Items.Count - Current - 2));
        if (IsUnlocking)
            After(LeaveDelay, Close);
    }

    sealed class Row(bool isUnlocking) : ListRow<ZentivoForestData>
    {
        const float PictureSize = 250, Aside = 150;
        const int Steps = 4;

        readonly Label name = Caption(size: 46, name: "name");
        readonly Image picture = new() { Touchable = false };
        readonly SceneObject closed = Icon("lock", 96).Object;
        readonly Shape rim = new() { Radius = 60, Fill = SKColors.Transparent };
        readonly SceneObject steps = new("steps");
        SceneObject card = null!;
        /// <summary>
        /// The thumbnail this row still waits for, or null when there is nothing to pick up.
        /// </summary>
        Task<Sprite>? painting;

        protected override SceneObject View()
        {
            (name.Wraps, name.MinSize, name.MaxSize, name.Size) = (true, 30, 46, 0);
            card = new SceneObject("card")
            {
                new Shape { Fill = Palette.Hex("#2F7A58"), Radius = 60, Shadow = Shade(16) },
                new SceneObject("opening") { new Clip { Radius = 56 }, new SceneObject("picture") { picture }.Fill() }.Fill(),
                new SceneObject("rim") { rim }.Fill(),
                closed,
            };
            card.Size = new(PictureSize);
            name.Object.Size = new(380, 130);
            return new SceneObject("forest") { steps, card, name.Object };
        }

        /// <summary>From this forest down to the one before.</summary>
        void ShowWay(int side, bool isOpen)
        {
            // Show can run again on the same row, so the steps of the forest shown before have to
            // go first.
            foreach (var old in steps.Children.ToArray())
                old.Destroy();
            for (var i = 0; i < Steps; i++)
            {
                // Runs through 0.2, 0.4, 0.6 and 0.8. For a card on the right the steps go from x
                // = 90, y = -141 to x = -90, y = -189, which leads across the gap to the next card
                // below on the other side.
                var along = (i + 1f) / (Steps + 1);
                var step = new SceneObject("step") { new Shape { IsOval = true, Fill = isOpen ? Palette.Cream : Palette.Deep.Fade(0.35f) } };
                step.Size = new(34, 22);
                steps.Add(step.At(side * Aside * (1 - 2 * along), -PictureSize / 2 - (RowHeight - PictureSize) * along));
            }
        }

        protected override void Show(ZentivoForestData forest)
        {
            // Even levels stand on the right and odd ones on the left, so neighbours alternate;
            // the name takes the opposite side, 200 from the middle.
            var side = forest.level % 2 == 0 ? 1 : -1;
            var isOpen = forest.level <= Current;
            Object.Name = $"Forest{forest.level}";
            card.At(side * Aside, 0);
            name.Object.At(side * (Aside - 350), 0);
            name.Text = $"{forest.level}. {forest.Title}";
            name.Alpha = isOpen ? 1 : 0.6f;
            // The first forest has none before it, so no way leads down from it.
            steps.Active = forest.level > 1;
            ShowWay(side, isOpen);
            (picture.Sprite, picture.Object.Active) = (null, false);
            picture.Color = isOpen ? SKColors.White : Palette.Hex("#6E8A7C");
            rim.Outline = forest.level == Current ? new(14, Palette.Gold) : new(6, SKColors.White.Fade(isOpen ? 0.9f : 0.3f));
            closed.Active = !isOpen;
            // Replaces a painting that may still be under way for the row's former forest, so that
            // its late result can't appear on this card.
            painting = ForestPainter.Thumbnail(forest.level);
            if (isUnlocking && forest.level == Current)
                Unlock();
        }

        void Unlock()
        {
            // The new forest already counts as open by its level, so Show has just hidden the
            // lock. It is put back here to be seen opening.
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
            // Checked each frame so that the scene never waits for the painter; Result is read
            // only after completion. Setting painting to null afterwards makes this happen once
            // for each request.
            if (painting is not { IsCompleted: true })
                return;
            (picture.Sprite, picture.Object.Active) = (painting.Result, true);
            painting = null;
        }
    }
}
