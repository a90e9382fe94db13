/*
 * Lays the sampled poses of one part over the state its object had when the puppet was made.
 * AnimationTween calls Show for each time and Rest to undo it all.
 */
using System.Numerics;

namespace Engine;

/// <summary>An object that an animation moves, and what it was like before.</summary>
sealed class Puppet(SceneObject target, AnimatedPart part)
{
    readonly OpacityGroup? group = part[Channel.Alpha] == null ? null : target.GetOrAdd<OpacityGroup>();
    readonly Image? image = part.Sprites.Count == 0 ? null : target.Get<Image>();
    readonly float alpha = target.Get<OpacityGroup>()?.Alpha ?? 1;
    readonly Sprite? sprite = target.Get<Image>()?.Sprite;
    readonly bool wasActive = target.Active;
    Jolt added;

    public void Show(float time)
    {
        var pose = part.At(time);
        // A jolt's scale is added, not multiplied: at scale 2, a pose scale of 1.5 adds 1.
        Show(new(pose.Offset, pose.Turn, target.Scale * (pose.Scale - Vector2.One)), alpha * pose.Alpha, pose.Active ?? target.Active, part.SpriteAt(time) ?? sprite);
    }

    public void Rest(float seconds)
    {
        // Copied first, since Show replaces it with zero; a second Rest then has nothing left to
        // settle.
        var left = added;
        Show(default, alpha, wasActive, sprite);
        if (left != default && seconds > 0)
            new SettleTween(target, left, seconds, Ease.OutQuad).Advance(0);
    }

    void Show(Jolt jolt, float alpha, bool active, Sprite? sprite)
    {
        if (target.IsDestroyed)
            return;
        // Adds only the difference from the last jolt, so what others put into the sum stays.
        target.Jolt += jolt - added;
        added = jolt;
        if (group != null)
            group.Alpha = alpha;
        if (part[Channel.Active] != null)
            target.Active = active;
        if (image != null)
            image.Sprite = sprite;
    }
}
