/*
 * Builds one hole with its mouse, its sign and its touch area, and plays what happens there. View
 * puts the tree together once, with the item as a component of it, and passes touches to the
 * callback it was given. After that the caller leads: PopUp or Leave sets who lives in the hole
 * for a round, and the other methods only play on that state. The word on the sign is also the
 * record of whether the hole is taken.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.Whack;

/// <summary>A hole in the cheese, and the mouse that looks out of it with a word on its sign; or nobody.</summary>
sealed class WhackItem : Component
{
    /// <summary>
    /// The room is clipped and the mouse stands on its lower edge. At -385 the mouse, 385 high, is
    /// wholly below that edge and unseen; at -48 all but its lowest 48 points show. The 337 that
    /// are left fit into a room of 460, with space for the overshoot of the ease.
    /// </summary>
    const float MouseHeight = 385, Below = 60, Sunk = 48, RoomHeight = 460, SignWidth = 284, SignHeight = 122, PopSeconds = 0.26f, HitSeconds = 0.5f;

    static readonly SKColor mint = Palette.Hex("#8FE3BE"), lip = Palette.Hex("#D8A85A");

    readonly PetFigure mouse = new(Rodents.Mouse with { Tail = null }) { Touchable = false };
    readonly SceneObject sign = new("Sign");
    readonly Shape face = new() { Radius = 32, Lip = new(10, lip), Shadow = new(12, 10, Palette.Hex("#60582A00")) };

    public Label Word { get; } = EvenWords.Word();

    /// <summary>No mouse lives there this time.</summary>
    public bool IsEmpty => Word.Text.Length == 0;

    /// <summary>
    /// Set by PopUp alone. Leave keeps the old value, so it means something only while IsEmpty is
    /// false.
    /// </summary>
    public bool IsOdd { get; private set; }

    public static WhackItem View(int number, Action<WhackItem> hit)
    {
        var item = new WhackItem();
        var room = new SceneObject("Room") { new Clip(), new SceneObject("Mouse") { item.mouse } };
        (room.Size, room.Pivot) = (new(RoomHeight), new(0.5f, 0));
        var mouse = item.mouse.Object;
        (mouse.Size, mouse.Pivot) = (new(MouseHeight), new(0.5f, 0));
        item.sign.Add(item.face);
        item.sign.Add(item.Word);
        foreach (var side in new[] { -1, 1 })
            item.sign.Add(Paw().At(side * 82, 4, Anchors.Top));
        item.sign.Size = new(SignWidth, SignHeight);
        // Larger than the hole and set 80 higher, so that a tap on the mouse or its sign counts as
        // well as one on the hole.
        var reach = Box("reach", 330, 470);
        reach.Add(new TouchArea());
        var view = new SceneObject($"Hole{number}")
        {
            item, new QuickTouch(() => hit(item)), MinigamePictures.View("hole"), room.At(0, -Below), item.sign.At(0, -84),
            reach.At(0, 80),
        };
        view.Size = new(340, 190);
        return item;
    }

    static SceneObject Paw()
    {
        var paw = Box("paw", 48, 36);
        paw.Add(new Shape { Fill = Palette.Hex("#FFB2B8"), IsOval = true, Outline = new(5, Palette.Hex("#4A2030")), Touchable = false });
        return paw;
    }

    public void Leave()
    {
        Word.Text = "";
        mouse.Object.Active = sign.Active = false;
    }

    /// <param name="after">They come up one after the other.</param>
    public void PopUp(string word, bool isOdd, float after)
    {
        (Word.Text, IsOdd) = (word, isOdd);
        // ShowOdd may have left the sign mint in an earlier round.
        face.Fill = MinigameSkin.Instance.Cream;
        mouse.Object.Active = sign.Active = true;
        // Not in step with the others.
        var phase = 4 * (float)Random.Shared.NextDouble();
        mouse.Play(time => PetMotion.Idle(time + phase), float.PositiveInfinity);
        // Tweens of the last round have to end before the start values are set, or they would go
        // on moving mouse and sign away from them.
        mouse.Object.KillTweens();
        sign.KillTweens();
        mouse.Object.At(0, -MouseHeight, Anchors.Bottom);
        (sign.Scale, sign.Rotation) = (Vector2.Zero, 0);
        // With after = 0.3 the mouse rises from 0.3 to 0.56 seconds and the sign grows from 0.34
        // to 0.6. The sound hangs on the start of the tween, so it waits as long as the mouse
        // does.
        mouse.Object.MoveYTo(-Sunk, PopSeconds).Ease(Ease.OutBack).After(after).AtStart(() => MinigameAudioController.Instance?.PlayGameSpecificSound("MousePop", 0, 0.5f));
        sign.ScaleTo(1, PopSeconds).Ease(Ease.OutBack).After(after + 0.04f);
    }

    /// <summary>Flat for a moment, its ears to the sides.</summary>
    public void TakeHit()
    {
        // The stretch stays at -0.3 for 0.3 seconds, then eases off: -0.2 at 0.4 and -0.1 at the
        // end.
        mouse.Play(static time => new PetPose { Shadow = 0, Stretch = -0.3f + MathF.Max(0, time - 0.3f), HeadDown = 14, Eyes = 0, Ears = -30, Mood = 1 }, HitSeconds);
        Object.PunchScale(new Vector2(0.06f, -0.08f), 0.3f, 4);
    }

    /// <summary>It was the one that doesn't belong.</summary>
    public void ShowOdd(bool spins)
    {
        face.Fill = mint;
        if (spins)
            sign.TurnBy(360, 0.55f).Ease(Ease.OutBack);
        else
            sign.PunchScale(0.2f, 0.6f, 3);
    }

    public void BeGlad()
    {
        if (!IsEmpty)
            mouse.AnimateJoy();
    }

    /// <summary>It laughs at the hammer.</summary>
    public void Tease() => mouse.Play(static time => new PetPose { Shadow = 0, Mood = 1, HeadTurn = 9 * MathF.Sin(time * 22), Ears = 14 * MathF.Sin(time * 22), Eyes = time % 0.5f < 0.25f ? 1 : 0.1f }, 1);
}
