namespace Game;

/// <summary>The member goes to the preference store under this key.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SoftSaved(string serializedName) : Attribute
{
    public readonly string serializedName = serializedName;

    /// <summary>Nothing is counted so far, and not every kind of number reaches there.</summary>
    const double Far = 1e12;

    /// <summary>A stored number beyond these bounds counts as damaged.</summary>
    public double Least = -Far, Most = Far;
}
