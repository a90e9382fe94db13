/*
 * Shows up to three earned things as a group of emblems, the first one largest, and lets them land
 * one by one. Set builds them invisible and notes which amounts are still to be multiplied; Play
 * then grows them and starts those multiplications. Set therefore has to come before Play and
 * before Main is read. Fit scales the whole group, and runs both when the room changes and when
 * the results do.
 */
using static Game.Look;

namespace Game;

/// <summary>What the player has earned, landing one after the other over a card's upper edge.</summary>
public sealed class Crest : Component
{
    const float MultiplyDelay = 0.45f, TagDrop = 190, TagSeconds = 0.3f;
    const int MostNotes = 6;

    const float First = 0.12f, Between = 0.14f, Seconds = 0.34f, PillSize = 46, PillDrop = 0.4f;

    /// <summary>In the order in which they are taken. More would only cover one another.</summary>
    static readonly (float X, float Y, float Size, float Turn)[] places = [(0, 46, 290, 0), (252, -4, 180, -14), (-252, -4, 180, 14)];

    /// <summary>
    /// Filled by Set and read by Play. The keys are the emblems themselves, so it is cleared
    /// together with them.
    /// </summary>
    readonly Dictionary<SceneObject, Action> multiplications = [];
    float width, room = float.PositiveInfinity;

    /// <summary>How wide it may be.</summary>
    public float Room { set => Fit(room = value); }

    /// <summary>What stands in the middle.</summary>
    public SceneObject Main => Object.Children[0];

    public static SceneObject View(Crest crest) => new SceneObject("crest") { crest, new LayoutItem { Ignored = true } }.At(0, 0, Anchors.Top);

    public void Set(IReadOnlyList<LevelResult> results)
    {
        Object.DestroyChildren();
        multiplications.Clear();
        var taken = places.Take(results.Count).ToArray();
        // Two results reach from -145 to 342: the width is 487 and the middle 98.5, so the emblems
        // move to -98.5 and 153.5 and the pair is centred. An empty list makes Min throw, so at
        // least one result is needed.
        var (left, right) = (taken.Min(place => place.X - place.Size / 2), taken.Max(place => place.X + place.Size / 2));
        var middle = (left + right) / 2;
        width = right - left;
        Fit(room);
        foreach (var (result, (x, y, size, turn)) in results.Zip(taken))
        {
            var icon = Icon(result.Icon, size).Object;
            icon.Rotation = turn;
            var emblem = new SceneObject(result.Icon) { icon };
            if (result.Text.Length > 0)
            {
                // Shows the amount before multiplying, if there is one; Multiply puts the final
                // text in its place.
                var pill = Pill(result.Before ?? result.Text, PillSize, 0.9f);
                emblem.Add(pill.Object.At(0, -size * PillDrop));
                if (result is { Before: not null, Multiplied: { } multiplied })
                    multiplications.Add(emblem, () => Multiply(pill, multiplied.Times, result.Text));
            }
            emblem.Scale = Vector2.Zero;
            Object.Add(emblem.At(x - middle, y));
        }
    }

    /// <summary>
    /// Only ever shrinks: three emblems are 684 wide, so a room of 646 gives a scale of about 0.94.
    /// Before Set the width is 0 and the scale stays 1.
    /// </summary>
    void Fit(float room) => Object.Scale = new(width > room ? room / width : 1);

    public void Play()
    {
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var emblem = Object.Children[i];
            // The emblems start at 0.12, 0.26 and 0.4 s, and each multiplication waits for its own
            // emblem to land.
            emblem.ScaleTo(1, Seconds).Ease(Ease.OutBackBy(2.4f)).After(First + Between * i).Then(() =>
            {
                ParticleEffects.StarBurst.PlayOn(emblem);
                AudioController.Sounds?.PlayGameSpecificSound("Star", 0);
                if (multiplications.TryGetValue(emblem, out var multiply))
                    After(MultiplyDelay, multiply);
            });
        }
    }

    /// <summary>The multiplier falls onto the amount, with a note for each time it pays over.</summary>
    void Multiply(Label amount, float times, string result)
    {
        var tag = Pill($"x {times:0.#}", PillSize, 0.95f, "times");
        tag.Color = Palette.Gold;
        amount.Object.Add(tag.Object.At(0, TagDrop));
        tag.Object.MoveBy(new(0, -TagDrop), TagSeconds).Ease(Ease.InQuad).Then(() =>
        {
            tag.Object.Destroy();
            amount.Text = result;
            amount.Object.PunchScale(0.4f, 0.4f, vibrato: 3);
            ParticleEffects.StarBurst.PlayOn(amount.Object);
            // Times of 1.5 still gives two notes, and 10 gives six.
            for (var i = 0; i < Math.Clamp((int)times, 2, MostNotes); i++)
            {
                // A copy for each round, as the delayed calls would otherwise all read the loop's
                // last value.
                var note = i;
                After(0.09f * i, () => AudioController.Sounds?.PlayGameSpecificSound("Harvest", note));
            }
        });
    }
}
