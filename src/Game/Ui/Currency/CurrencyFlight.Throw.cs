/*
 * Flings the pieces out of one point in a fan, each growing and turning on its way, then goes
 * straight on to Fly without a hand or jumps.
 */
namespace Game;

partial class CurrencyFlight
{
    const float ThrowSeconds = 0.45f, ThrowInterval = 0.014f, FirstSize = 0.4f;

    /// <summary>In degrees, and in points from what bursts.</summary>
    static readonly (float From, float To) fan = (160, 20);
    static readonly float[] reaches = [300, 420, 240, 360];

    void Throw()
    {
        var sequence = new Sequence().On(this);
        for (var i = 0; i < pieces.Length; i++)
        {
            var (piece, start) = (pieces[i], i * ThrowInterval);
            // The half centres each piece in its share of the fan: ten pieces go from 153 to 27
            // degrees, and a single one straight up at 90.
            var angle = float.DegreesToRadians(float.Lerp(fan.From, fan.To, (i + 0.5f) / pieces.Length));
            piece.Object.Scale = new(FirstSize);
            sequence
                .Insert(start, piece.Object.ScaleTo(1, ThrowSeconds / 2).Ease(Ease.OutBack))
                .Insert(start, piece.Object.MoveTo(reaches[i % reaches.Length] * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), ThrowSeconds).Ease(Ease.OutCubic))
                .Insert(start, piece.Object.TurnTo(Random.Shared.Next(-60, 60), ThrowSeconds))
                .Call(2 * start, CoinSounds.Collect);
        }
        sequence.Then(Fly);
    }
}
