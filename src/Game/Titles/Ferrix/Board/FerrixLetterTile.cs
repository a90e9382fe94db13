/*
 * Shows one letter cushion and what lies on it, and passes touches on. View builds the stack of
 * pictures once; after that ShowFlags copies crate, web and balloon from the column's record to
 * the pictures and to the touch area. A press only reports to Touched, and Selected changes
 * nowhere but in ToggleSelection. The flags read the column without a null check, so the tile must
 * stand in a column before ShowFlags or IsSelectable is used.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace Ferrix;

/// <summary>A cushion with a letter, and what may be on it. What that is stands in its column's record, at its present row.</summary>
public sealed class FerrixLetterTile : FerrixGameTile, IPointerDown, IPointerUp
{
    const float Swap = 0.2f, FlagSeconds = 0.3f, FlatSeconds = 0.2f, Puff = 1.15f, LetterShare = 0.68f, GiveWay = 0.92f, Swollen = 1.04f;

    readonly SceneObject body = new SceneObject("body").Fill();
    readonly Image face = Cushion("cushion"), chosen = Cushion("cushion-chosen"), crate = Cushion("crate"), web = Cushion("web");
    readonly Label letter = Caption(name: "letter");
    readonly SceneObject balloon = new("balloon") { new Image(Resources.Sprite(Pictures.Path("balloon"))) { Touchable = false } };
    readonly TouchArea touch = new();
    Canvas? raised;

    /// <summary>Told of every touch.</summary>
    public required Action<FerrixLetterTile> Touched { get; init; }

    /// <summary>It is part of the word.</summary>
    public bool Selected { get; private set; }

    public static FerrixLetterTile View(Action<FerrixLetterTile> touched)
    {
        var tile = new FerrixLetterTile { Touched = touched };
        (tile.letter.Color, tile.letter.Wraps) = (SKColors.White, false);
        tile.letter.Object.Fill();
        // From back to front: the coral cushion can fade in over the plain one, and web and crate
        // cover the letter.
        tile.body.Add(new[] { tile.balloon, tile.face.Object, tile.chosen.Object, tile.letter.Object, tile.web.Object, tile.crate.Object });
        (tile.balloon.Active, tile.chosen.Alpha, tile.crate.Alpha, tile.web.Alpha) = (false, 0, 0, 0);
        _ = new SceneObject("Tile") { tile.touch, tile, tile.body };
        return tile;
    }

    /// <summary>Its picture reaches over its edges by the shadow around it.</summary>
    static Image Cushion(string name)
    {
        var image = new Image(Resources.Sprite(Pictures.Path(name))) { Touchable = false };
        // The anchors are shares of the tile, so the margin grows with it. At 186 by 160 the
        // picture measures 230 by 212, with 22 on either side, 36 below and 16 above.
        _ = new SceneObject(name) { Anchors = new(new(-22 / 186f, -36 / 160f), new(1 + 22 / 186f, 1 + 16 / 160f)), SizeDelta = Vector2.Zero, Content = { image } };
        return image;
    }

    /// <summary>
    /// A balloon is no hindrance; only a crate, a web or a character that is no letter is.
    /// </summary>
    public bool IsSelectable => !HasCrate && !HasSpiderWeb && Letters.IsLetter(myCharacter);

    public bool HasCrate => column!.myData.IsTileCrate(RowIndex);
    public bool HasSpiderWeb => column!.myData.IsTileSpiderweb(RowIndex);
    public bool HasBalloon => column!.myData.IsTileBalloon(RowIndex);

    /// <summary>Shows what the record says is on it now.</summary>
    public void ShowFlags()
    {
        crate.FadeTo(HasCrate ? 1 : 0, FlagSeconds);
        web.FadeTo(HasSpiderWeb ? 1 : 0, FlagSeconds);
        touch.Enabled = IsSelectable;
        // The rest runs only on a change, or each call would start the sway again.
        if (balloon.Active == HasBalloon)
            return;
        balloon.Active = HasBalloon;
        face.Sprite = Resources.Sprite(Pictures.Path(HasBalloon ? "cushion-balloon" : "cushion"));
        if (HasBalloon)
            balloon.TurnTo(7, 1.3f).Ease(Ease.InOutSine).Yoyo();
    }

    public override void SetLetter(char character)
    {
        base.SetLetter(character);
        letter.Text = Letters.IsLetter(character) ? $"{char.ToUpperInvariant(character)}" : "";
    }

    public override void SetDimension(Vector2 size)
    {
        base.SetDimension(size);
        (letter.Size, letter.Lip) = (size.Y * LetterShare, new(size.Y * 0.03f, Pictures.Ink(Selected)));
        balloon.Size = new(size.X * 0.5f, size.X * 0.79f);
        // It is placed by its foot and turns around it.
        balloon.Pivot = new(0.5f, 0);
        balloon.At(size.X * 0.26f, size.Y * -0.08f, Anchors.Center);
        // ShowFlags turns it from here to 7, so the sway goes equally far to both sides.
        balloon.Rotation = -7;
    }

    /// <summary>Swells a little, turns coral and lies over its neighbours.</summary>
    public void ToggleSelection(bool isSelected, bool dontAnimate = false)
    {
        // Set before the animation, since OnPointerUp reads it to choose the size to return to.
        Selected = isSelected;
        var seconds = dontAnimate ? 0 : 0.12f;
        // A fade still under way from the last change would work against the new one.
        chosen.KillTweens();
        chosen.FadeTo(isSelected ? 1 : 0, seconds);
        body.ScaleTo(isSelected ? Swollen : 1, dontAnimate ? 0 : 0.22f).Ease(Ease.OutBackBy(3));
        letter.Lip = new(Object.Height * 0.03f, Pictures.Ink(isSelected));
        OverrideSort(isSelected);
    }

    public void OverrideSort(bool isRaised)
    {
        // One canvas at most: raising a raised tile changes nothing, and lowering one that lies
        // flat does nothing.
        if (isRaised)
            raised ??= body.Add(new Canvas { Order = 1 });
        else
        {
            raised?.Destroy();
            raised = null;
        }
    }

    /// <summary>Another letter in place of this one.</summary>
    public void SwapChar(char character)
    {
        // The base method alone leaves the label as it is, so the old letter stays visible until
        // it has shrunk to nothing. Only then does SetLetter change the text.
        base.SetLetter(character);
        letter.Object.ScaleTo(0, Swap).Then(() =>
        {
            SetLetter(character);
            letter.Object.ScaleTo(1, Swap).Ease(Ease.OutBack);
        });
    }

    /// <summary>It can't be taken now.</summary>
    public void Shake()
    {
        body.ShakePosition(5, 0.5f);
        body.ShakeRotation(3, 0.5f);
    }

    /// <summary>Used up: the air goes out of it.</summary>
    public override void HideTile()
    {
        // The column is told even if the tile isn't active; only the animation is left out then.
        column?.RemoveTile(this);
        if (!Object.IsActive)
            return;
        OverrideSort(false);
        // It takes no more touches in the 0.2 seconds before it is destroyed.
        Object.GetOrAdd<OpacityGroup>().BlocksTouches = false;
        // Played on the parent, so that it doesn't flatten and fade with the tile.
        ParticleEffects.Puff.PlayOn(Object.Parent!, Object.Position);
        body.ScaleTo(new Vector2(Puff, 0.25f), FlatSeconds).Ease(Ease.OutCubic);
        Object.FadeTo(0, FlatSeconds).Ease(Ease.InQuad).Then(Object.Destroy);
    }

    public void OnPointerDown(PointerEvent e)
    {
        // Before Touched, so that a scale started there by ToggleSelection comes after this one.
        body.ScaleTo(GiveWay, 0.06f);
        Touched(this);
    }

    public void OnPointerUp(PointerEvent e) => body.ScaleTo(Selected ? Swollen : 1, 0.22f).Ease(Ease.OutBackBy(3));
}
