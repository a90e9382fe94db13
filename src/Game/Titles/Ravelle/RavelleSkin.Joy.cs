/*
 * Joy stretches a thread just under each word and sends a sheep along above them, handing it all
 * back in one scene object. Words are taken from the highest down and then left to right, each
 * pull starting 0.07 seconds after the one before. If there is no sheep, the threads are returned
 * alone.
 */
namespace Game;

/// <summary>A thread pulls the words tight, one row after the other, and a sheep hops along over them.</summary>
public sealed partial class RavelleSkin
{
    public override SceneObject Joy(IReadOnlyList<Box> words)
    {
        const float between = 0.07f, pull = 0.22f, seconds = 2.1f, height = 170, hop = 70, trot = 1.5f, highest = 330;
        const int hops = 5;
        var joy = Show(seconds);
        foreach (var (row, word) in words.OrderByDescending(word => word.Max.Y).ThenBy(word => word.Min.X).Index())
        {
            var thread = new Image { Color = Accent, Fill = ImageFill.Right, Amount = 0, Touchable = false };
            var stitches = new SceneObject("thread") { thread };
            stitches.Size = new(word.Width + 30, 9);
            joy.Add(stitches.At(word.Center.X, word.Min.Y - 4));
            Tweens.To(() => thread.Amount, value => thread.Amount = value, 1, pull).Ease(Ease.OutCubic).After(between * row).On(thread);
        }
        if (Sheep(height) is not { } sheep)
            return joy;
        // Min and Max throw on an empty list, so a sheep needs at least one word.
        var (left, right, top) = (words.Min(word => word.Min.X), words.Max(word => word.Max.X), words.Max(word => word.Max.Y));
        sheep.Position = new(left - sheep.Width / 2, MathF.Min(top + height * 0.3f, Screen.Points.Y / 2 - highest));
        // It starts half its width left of the words and ends half its width right of them.
        sheep.MoveBy(new(right - left + sheep.Width, 0), trot).Ease(Ease.Linear);
        sheep.Jump(hop, trot, hops);
        joy.Add(sheep);
        return joy;
    }
}
