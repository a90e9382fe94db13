namespace Game;

/// <summary>Counts the levels in a row that the player has finished without a mistake. The longer the run, the prouder its emblem.</summary>
public sealed class FlawlessRun : Feature
{
    static readonly (int From, string Icon)[] ranks =
        [(1, "crown"), (3, "fire"), (6, "rocket"), (10, "rainbow"), (15, "unicorn"), (20, "dragon"), (30, "planet"), (50, "fireworks"), (75, "trophy"), (100, "crown")];

    /// <summary>Levels that are too short to count leave it as it is.</summary>
    [SoftSaved("flawless_levels")] public int Levels;

    public static FlawlessRun? Instance => Features.Get<FlawlessRun>();

    public override void OnLevelReported(PlayedLevel level)
    {
        if (!PlayMode.IsNormal)
            return;
        Levels = BoardMode.HasMistake ? 0 : BoardMode.IsFlawless ? Levels + 1 : Levels;
        Save();
    }

    public override void OnNewPlayer() => Levels = 0;

    /// <summary>What the level's end shows of a level without a mistake.</summary>
    public static LevelResult Emblem
    {
        get
        {
            var (run, text) = (PlayMode.IsNormal ? Instance?.Levels ?? 0 : 0, Localization.Localize("no_mistake", "No mistake"));
            var (from, icon) = ranks.LastOrDefault(rank => rank.From <= run, ranks[0]);
            return new(icon, run > 1 ? $"{text} ×{run}" : text) { Praise = Compliment.For(4), IsFeast = run > 1 && run == from };
        }
    }
}
