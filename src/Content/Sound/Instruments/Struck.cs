namespace Content.Sound;

/// <summary>Bars, tongues, bells, wood and drums: a few partials of their own.</summary>
public sealed record Struck : Resonant
{
    const double Reference = 440;

    public required Partial[] Body { get; init; }

    /// <summary>Small bodies ring shorter than large ones.</summary>
    protected override IEnumerable<Partial> Partials(double frequency) =>
        Body.Select(partial => partial with { Ring = partial.Ring * Math.Sqrt(Reference / frequency) });
}
