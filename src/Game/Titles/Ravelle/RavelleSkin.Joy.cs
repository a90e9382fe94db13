namespace Game;

/// <summary>A sheep hops over the finished words.</summary>
public sealed partial class RavelleSkin
{
    public override SceneObject Joy(Box board)
    {
        const float seconds = 2.2f, height = 110, hop = 44;
        const int hops = 6;
        var picture = Resources.Sprite("game/Ravelle/sheep");
        var sheep = new SceneObject("sheep") { new Image(picture) { Touchable = false } };
        sheep.Size = new(picture == null ? height : height * picture.Size.X / picture.Size.Y, height);
        sheep.Position = new(board.Min.X - sheep.Width, board.Max.Y + height * 0.4f);
        sheep.MoveBy(new(board.Width + 2 * sheep.Width, 0), seconds).Ease(Ease.Linear);
        sheep.Jump(hop, seconds, hops);
        return Show(seconds, sheep);
    }
}
