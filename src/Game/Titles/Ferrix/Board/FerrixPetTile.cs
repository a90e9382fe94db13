using Animals;
using System.Collections;
using Game;

namespace Ferrix;

/// <summary>A pet on top of its column. It answers to what the player does, and it can come home or be carried off.</summary>
public sealed class FerrixPetTile : FerrixGameTile
{
    const float FigureShare = 1.24f, SinkIn = 0.06f, TrotSeconds = 1.25f, FirstSteps = 0.35f, DoorWidth = 0.27f, DoorHeight = 0.18f, PawEvery = 0.11f, PawSeconds = 1.1f, GoneSeconds = 4;

    PetFigure figure = null!;

    internal Pellix myPet => figure.Pet;

    /// <summary>How many moves it would stay. Nothing counts them down.</summary>
    public int myMoveTime { get; private set; }

    public override bool IsLetter => false;

    internal static FerrixPetTile View(Pellix pet)
    {
        var tile = new FerrixPetTile { figure = new PetFigure(pet) { Touchable = false } };
        var view = new SceneObject("Pet") { tile, new SceneObject(pet.Name) { tile.figure } };
        Petting.Allow(view, pet, tile.BeStroked);
        return tile;
    }

    /// <summary>It is on record as the column's pet.</summary>
    /// <param name="moveCounter">Below 0 its rarity decides.</param>
    public void DisplayPet(int moveCounter)
    {
        myMoveTime = moveCounter < 0 ? FerrixShelterController.GetMovesBeforeEscape(myPet.Rarity) : moveCounter;
        var record = column!.myData;
        (record.initialPet, record.petType, record.petTimerCount) = (true, (int)myPet.Type, myMoveTime);
    }

    public override void SetDimension(Vector2 size)
    {
        base.SetDimension(size);
        var body = figure.Object;
        (body.Size, body.Pivot) = (new(size.Y * FigureShare), new(0.5f, 0));
        body.At(0, -size.Y * SinkIn, Anchors.Bottom);
    }

    /// <summary>It faces the middle of the board.</summary>
    public void Face(bool right) => figure.Flip(right);

    public void LookAt(SceneObject thing) => figure.LookAt(thing.ScreenPosition);

    /// <summary>A small hop.</summary>
    public void Hop(float delay) => figure.Object.Jump(Object.Height * 0.22f, 0.34f).After(delay);

    public void BeGlad() => figure.AnimateJoy();
    public void BeSad() => figure.AnimateSad();
    public void BeCalm() => figure.AnimateIdle();

    /// <summary>It lands on the mattress, bounces and trots home, while the game goes on.</summary>
    /// <param name="floor">Where it lands, in the coordinates of its parent.</param>
    /// <param name="arrived">It is at the door.</param>
    public IEnumerator AnimateCapture(float floor, SceneObject home, Action arrived)
    {
        Leave();
        figure.AnimateFall();
        floor += Object.Height / 2;
        yield return Object.MoveYTo(floor, MathF.Abs(Object.Y - floor) / myPet.FallSpeed).Ease(Ease.InSine);
        Cry();
        figure.AnimateSquash();
        yield return Wait.Seconds(PetFigure.LandingDelay);
        (ParticleEffects.StarBurst with { Burst = 8 }).PlayOn(Object.Parent!, Object.Position);
        Trot(home, arrived);
        yield return Wait.Seconds(FirstSteps);
    }

    /// <summary>Up and away on its cushion, which hangs from a balloon, surprised but unhurt.</summary>
    public IEnumerator FlyAway(SceneObject cushion)
    {
        const float catchUp = 0.3f, balloonHeight = 1.3f, balloonShape = 0.63f;
        Leave();
        cushion.MoveTo(Object, keepWorldPlace: true, index: 0);
        cushion.MoveYTo(-(Object.Height + cushion.Height) / 2, catchUp).Ease(Ease.OutBack);
        var balloon = new SceneObject("balloon") { Pictures.Image("balloon") };
        balloon.Size = new Vector2(balloonShape, 1) * Object.Height * balloonHeight;
        Object.Add(balloon.At(0, Object.Height * balloonHeight * 0.72f));
        balloon.SiblingIndex = 0;
        balloon.Scale = Vector2.Zero;
        balloon.ScaleTo(1, catchUp).Ease(Ease.OutBack);
        figure.AnimateFall();
        var top = Object.Parent!.Box.Max.Y + Object.Height;
        var seconds = MathF.Abs(top - Object.Y) / (myPet.FallSpeed * 0.5f);
        Object.TurnTo(9, 0.7f).Ease(Ease.InOutSine).Yoyo();
        yield return Object.MoveYTo(top, seconds).Ease(Ease.InQuad);
        yield return null;
    }

    void Cry()
    {
        AudioController.Sounds?.PlayGameSpecificSound("FerrixPetHome", 0);
        Petting.Speak(myPet);
    }

    /// <summary>Unless it has something else to do.</summary>
    void BeStroked()
    {
        if (figure.IsIdle)
            BeGlad();
    }

    void Leave()
    {
        Object.KillTweens();
        StopAllRoutines();
        Object.GetOrAdd<OpacityGroup>().Alpha = 1;
        column?.myData.ClearPet();
    }

    void Trot(SceneObject home, Action arrived)
    {
        var (start, house) = (Object.ScreenPosition, home.ScreenBox);
        var end = new Vector2(house.Center.X, house.Min.Y + house.Height * DoorHeight);
        figure.Flip(end.X >= start.X);
        figure.AnimateRun();
        var side = MathF.Sign(end.X - start.X is 0 ? 1 : end.X - start.X);
        Vector2[] way = [start, start + new Vector2(side * 170, 130), Vector2.Lerp(start, end, 0.6f) + new Vector2(side * 150, 0), end];
        Object.MoveAlong(way, TrotSeconds, space: Space.Screen).Ease(Ease.InOutSine).Then(() =>
        {
            Object.Active = false;
            arrived();
        });
        Object.ScaleTo(house.Width * DoorWidth / Object.ScreenBox.Width, TrotSeconds).Ease(Ease.InOutSine);
        for (var i = 1; i * PawEvery < TrotSeconds; i++)
            After(i * PawEvery, LeavePaws);
        Object.Destroy(GoneSeconds);
    }

    void LeavePaws()
    {
        if (!Object.IsActive)
            return;
        var paw = Look.Icon("paw", Object.Height * 0.4f * Object.Scale.X, Palette.Ink.Fade(0.6f)).Object;
        Object.Parent!.Add(paw);
        paw.SiblingIndex = 0;
        paw.Position = Object.Position - new Vector2(0, Object.Height * 0.4f * Object.Scale.Y);
        paw.FadeTo(0, PawSeconds).Ease(Ease.InQuad).Then(paw.Destroy);
    }
}
