namespace Game;

public sealed class TandrelTitle : Title
{
    public override bool IsPlayable => true;
}
