namespace Game;

/// <summary>The member goes to the game server under this name.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class HardSaved(string serializedName) : Attribute
{
    public readonly string serializedName = serializedName;
}
