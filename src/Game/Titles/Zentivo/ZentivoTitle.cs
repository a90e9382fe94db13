/*
 * Puts the title together by giving the shared game its own subclass for each role, from skin and
 * economy to player and debug tools. The skin is made once with the title, while each Create
 * method makes a new object per call. The two small classes at the end tie in the debug page and
 * the popup after a level.
 */
using Game;

namespace Zentivo;

/// <summary>Words earn acorns, and acorns grow forests, which others may visit.</summary>
public sealed class ZentivoTitle : CrosswordTitle
{
    public override GoldenKind Golden => GoldenKind.Acorns;
    public override Skin Skin { get; } = new ZentivoSkin();
    public override PlayMode CreateProgression() => new ZentivoProgression();
    public override MetaGameBehavior CreateMetaGameBehavior() => new ZentivoMetaGameBehavior();
    public override GameEcon CreateEconomy() => new ZentivoGameEcon();
    public override Player CreatePlayer() => new ZentivoPlayer();
    public override HackBehavior CreateHackBehavior() => new ZentivoHackBehavior();

    /// <summary>
    /// The whole list is built at each call, so a second call would make a second set of managers.
    /// </summary>
    public override IEnumerable<Feature> CreateFeatures() =>
    [
        new ZentivoForestManager(),
        new RaidAttackManager(),
        new ZentivoManagerGameplay(),
        new ZentivoWordStreak(),
        new ZentivoWordChestManager(),
        new ZentivoMysteryChestManager(),
        .. CrosswordFeatures.CreateHelp(),
        .. CrosswordFeatures.CreateDays(),
        .. SharedFeatures.Create(),
    ];
}

sealed class ZentivoHackBehavior : TandrelHackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_Zentivo.Instance;

    /// <summary>
    /// Resets the forest on the server, through the raid manager; without that manager nothing
    /// happens.
    /// </summary>
    public override void ResetPlayer() => RaidAttackManager.Instance?.ServerAPI.ResetForest();
}

sealed class ZentivoProgression : NormalProgression
{
    /// <summary>
    /// The same popup that the meta game gives to modes that stand apart, so both kinds of level
    /// end alike.
    /// </summary>
    public override Popup ClearPopup() => new ZentivoLevelCompletePopup();
    public override bool PaysExtraWords => false;
}
