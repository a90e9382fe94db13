using Game;

namespace Tessim;

/// <summary>A tile or a stone in its cell, and how it comes and goes.</summary>
public sealed class Block(string picture) : Component
{
    public const float FallSeconds = 0.09f;

    const float Squash = -0.12f, SquashSeconds = 0.16f;
    const float FlashSeconds = 0.08f, TurnSeconds = 0.08f, GoneSeconds = 0.3f, Drop = 150, Spread = 70;
    const float ShakeStrength = 5, ShakeSeconds = 0.3f;

    readonly Image blockImage = new(Resources.Sprite(picture)) { Touchable = false };

    public static Block CreateColorFillBlock(BlockColorType color) => Create($"Block-{color}", Tile.PathOf(color));
    public static Block CreateStoneBlock(bool isCracked) => Create("Block-Stone", isCracked ? Tile.Cracked : Tile.Stone);

    static Block Create(string name, string picture)
    {
        var block = new Block(picture);
        _ = new SceneObject(name) { block, block.blockImage };
        return block;
    }

    /// <summary>Falls into its cell from where the piece held it.</summary>
    public void Land(Vector2 from)
    {
        Object.ScreenPosition = from;
        Object.MoveTo(Vector2.Zero, FallSeconds).Ease(Ease.InQuad).Then(() => Object.PunchScale(new Vector2(-Squash, Squash), SquashSeconds, vibrato: 6, elasticity: 0.4f));
    }

    /// <summary>A stone loses a corner and stays.</summary>
    public void Crack(float delay) => After(delay, () =>
    {
        blockImage.Sprite = Resources.Sprite(Tile.Cracked);
        Object.ShakePosition(ShakeStrength, ShakeSeconds, vibrato: 30);
        ParticleEffects.Puff.PlayOn(Object);
    });

    /// <summary>Flashes, turns over once and falls away as a glint.</summary>
    /// <param name="above">The layer over the board, so that the cell is free at once.</param>
    public void Break(SceneObject above, float delay)
    {
        // It may still be falling into its cell.
        var place = Object.Parent!.ScreenPosition;
        Object.KillTweens();
        Object.MoveTo(above, keepWorldPlace: true);
        Object.MoveTo(above.FromScreen(place), FallSeconds).Ease(Ease.InQuad);
        var turned = Object.Scale * new Vector2(0, 1);
        new Sequence().Wait(delay)
            .Call(() => ParticleEffects.Sparkle.PlayOn(above, Object.LocalPosition))
            .Append(Object.ScaleTo(Object.Scale * 1.12f, FlashSeconds))
            .Append(Object.ScaleTo(turned, TurnSeconds).Ease(Ease.InSine))
            .Call(() => blockImage.Sprite = Resources.Sprite(Tile.Gold))
            .Append(Object.ScaleTo(Object.Scale, TurnSeconds).Ease(Ease.OutSine))
            .Append(Object.MoveBy(new((Random.Shared.NextSingle() - 0.5f) * Spread, -Drop), GoneSeconds).Ease(Ease.InQuad))
            .Join(Object.ScaleTo(0, GoneSeconds).Ease(Ease.InQuad))
            .Join(Object.TurnBy((Random.Shared.NextSingle() - 0.5f) * 180, GoneSeconds))
            .Then(Object.Destroy)
            .On(this);
    }
}
