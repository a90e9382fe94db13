namespace Game;

/// <summary>Lets its object land with a spring each time it appears: a popup's card, while the popup fades in around it.</summary>
public sealed class Landing : Component
{
    const float SmallScale = 0.84f, Drop = 70, Seconds = 0.42f;

    Vector2 place;

    protected override void OnCreated() => place = Object.Position;

    protected override void OnEnabled()
    {
        Object.KillTweens();
        Object.Scale = new(SmallScale);
        Object.Position = place - new Vector2(0, Drop);
        Object.ScaleTo(1, Seconds).Ease(Ease.OutBack);
        Object.MoveTo(place, Seconds).Ease(Ease.OutBack);
    }
}
