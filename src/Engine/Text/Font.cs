namespace Engine;

/// <summary>A font by family name and weight: 400 is regular, 700 bold, 800 extra bold.</summary>
public sealed record Font(string Family, int Weight = 400, bool Italic = false)
{
    /// <summary>For labels that name none.</summary>
    public static Font Default { get; set; } = new("Nunito", 800);
}
