namespace Game;

/// <summary>The member goes to the preference store under this key, with high priority also in the frequent light save.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SoftSaved(string serializedName, bool highPrioSave = false) : Attribute
{
    public readonly string serializedName = serializedName;
    public readonly bool highPrioritySave = highPrioSave;

    /// <summary>A stored number beyond these bounds counts as damaged.</summary>
    public double Least = double.NegativeInfinity, Most = double.PositiveInfinity;
}
