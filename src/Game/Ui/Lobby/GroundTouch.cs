namespace Game;

/// <summary>Where nothing lies on the ground, the title's world itself answers a touch.</summary>
public sealed class GroundTouch : Component
{
    protected override void OnFrame()
    {
        if (Pointer.WasPressed && Hits.Front(Pointer.Position) == null)
            Skin.Current.Touch(Object, Pointer.Position);
    }
}
