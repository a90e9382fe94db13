using SkiaSharp;

namespace Game;

/// <summary>A pack of levels around one theme.</summary>
/// <param name="suffix">Of packs that share a title.</param>
/// <param name="cost">In coins.</param>
public sealed class CategoryPackInfo(int packId, string title, string suffix, decimal cost, string icon, SKColor color, bool isSeasonal = false)
{
    public readonly int packId = packId;
    public readonly decimal cost = cost;
    public readonly string icon = icon;
    public readonly SKColor color = color;

    DateTime availableDate;

    /// <summary>Days.</summary>
    float availableDuration;

    public bool IsTimeLimited { get; private set; } = isSeasonal;

    public string FullTitle => $"{Localization.Localize($"category_{title.ToLowerInvariant().Replace(' ', '_').Replace("'", "")}_upper", title)} {suffix}";

    /// <summary>A season without dates never comes.</summary>
    public DateTime ExpiryDate => availableDate.AddDays(availableDuration);

    public bool IsAvailable => !IsTimeLimited || DateTimeCheat.UtcNow is var now && now >= availableDate && now <= ExpiryDate;

    /// <summary>Makes the pack a seasonal one.</summary>
    public void SetTimeLimited(DateTime start, float days) => (availableDate, availableDuration, IsTimeLimited) = (start, Math.Clamp(days, 0, 3660), true);
}
