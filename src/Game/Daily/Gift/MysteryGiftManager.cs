namespace Game;

/// <summary>A gift for reaching a certain level, once in a player's life. On the way there the player hears of it now and then.</summary>
public sealed class MysteryGiftManager : Feature
{
    public static MysteryGiftManager? Instance => Features.Get<MysteryGiftManager>();

    static GameEcon Econ => App.getGameEcon;
    static PlayerProperties Properties => App.Player.Properties;

    /// <summary>Something else may have had its place on the level itself.</summary>
    const int LevelsToCatchUp = 10;

    public bool IsDue => App.Player.level - Econ.mysteryGiftUnlockLevel is >= 0 and < LevelsToCatchUp && !Properties.MysteryGiftReceived && Econ.mysteryGiftReward > 0;

    public override void OnLevelBegun(PlayedLevel level)
    {
        var (now, interval) = (App.Player.level, Econ.mysteryGiftFlyoutLevelInterval);
        if (!PlayMode.Current.IsApart && now < Econ.mysteryGiftUnlockLevel && interval != 0 && now % interval == 0)
            Notices.Tell(string.Format(Localization.Localize("mystery_gift_reach_level", "Reach Level {0} to receive a Mystery Gift!"), Econ.mysteryGiftUnlockLevel));
    }

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.MysteryGift, StartKind.Due, _ =>
    {
        if (IsDue && !Popups.IsOpen<MysteryGiftPopup>())
            Popups.Open(new MysteryGiftPopup());
    })];

    /// <summary>Paid in the frame in which it is marked as received; 0 when it was before.</summary>
    public static int Collect()
    {
        if (Properties.MysteryGiftReceived)
            return 0;
        Properties.MysteryGiftReceived = true;
        Properties.Save(writePrefs: true);
        Currency.Coins.Pay(Econ.mysteryGiftReward, Events.WG_MYSTERY_GIFT_REWARD);
        return Econ.mysteryGiftReward;
    }
}
