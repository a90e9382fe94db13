using Game;

namespace Ferrix;

/// <summary>Ten levels to a chapter, whose end has a gift of its own.</summary>
public sealed class FerrixProgression() : ChapterProgression(levels: 10)
{
    /// <summary>Who came home in the level that was just won.</summary>
    public IReadOnlyList<Rescued> Rescued { get; set; } = [];

    /// <summary>The way home takes its place.</summary>
    public override string LevelName => "";

    public override bool PaysChapter => false;

    public override void Complete()
    {
        if (FerrixGameEcon.Instance.IsLastLevelInChapter(App.Meta.PlayerLevel))
            FerrixPlayer.Instance!.isGiftOpen = true;
        base.Complete();
    }

    public override Popup ClearPopup() => new FerrixLevelClear { Rescued = Rescued };
}
