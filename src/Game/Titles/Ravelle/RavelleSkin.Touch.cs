/*
 * Touch draws a sheep one time in five and otherwise an apple, lets it jump aside from the touched
 * place and removes it again. Where the picture is missing it leaves before the ground is changed
 * or a note sounds.
 */
namespace Game;

/// <summary>Apples hop out of the lobby's pullover where it is touched, and now and then a sheep.</summary>
public sealed partial class RavelleSkin
{
    public override void Touch(SceneObject ground, Vector2 place)
    {
        const float appleSize = 92, sheepHeight = 130, hop = 170, seconds = 0.75f, widest = 90;
        const int applesToSheep = 5, notes = 6;
        var isSheep = Random.Shared.Next(applesToSheep) == 0;
        if ((isSheep ? Sheep(sheepHeight) : Apple(appleSize)) is not { } found)
            return;
        ground.Add(found);
        // Set after Add, because the jump below starts from the position this gives within the
        // ground.
        found.ScreenPosition = place;
        var aside = (Random.Shared.NextSingle() * 2 - 1) * widest;
        found.Rotation = isSheep ? 0 : aside / 4;
        found.JumpTo(found.Position + new Vector2(aside, 0), hop, seconds, isSheep ? 2 : 1);
        // The fade runs from 0.6 to about 0.79 seconds, just past the landing at 0.75.
        found.FadeTo(0, seconds / 4).After(seconds * 0.8f).Then(found.Destroy);
        AudioController.Sounds?.PlayGameSpecificSound("Harvest", Random.Shared.Next(notes));
    }

    static SceneObject? Apple(float size)
    {
        if (Resources.Sprite("game/Ravelle/apple") is not { } picture)
            return null;
        var apple = new SceneObject("apple") { new Image(picture) { Fit = ImageFit.Contain, Touchable = false } };
        apple.Size = new(size);
        return apple;
    }
}
