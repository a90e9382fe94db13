namespace Game;

/// <summary>What the device itself would show, such as its share sheet: above everything, in any scene and between two.</summary>
public sealed class SystemWindowManager() : WindowFamily<SystemWindowManager>(rank: 9)
{
    /// <summary>Made when it is first needed.</summary>
    public static SystemWindowManager Ready
    {
        get
        {
            if (Instance == null)
                Scenes.Kept.Add(View());
            return Instance!;
        }
    }

    public override bool IsForPopups => false;
    protected override int Layer => Depth.System;
}
