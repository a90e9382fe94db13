/*
 * Adds equal parabolic hops to the object's position through JoltTween.
 */
namespace Engine;

/// <summary>Hops in place.</summary>
sealed class JumpTween(SceneObject target, float height, float seconds, int count) : JoltTween(target, seconds)
{
    protected override Jolt At(float progress)
    {
        // With two hops, progress 0.75 gives 1.5 % 1 = 0.5, the top.
        var hop = progress * count % 1;
        return new(new(0, 4 * height * hop * (1 - hop)));
    }
}
