/*
 * Runs a raid on somebody's forest: a cross lies on each dig spot, and taps dig them up until
 * three digs are spent. OnForestShown lays the crosses in the order of the dig spots, so one index
 * serves both the list and Manager.Dig. Dig books the acorns at once, while Unearth plays the find
 * afterwards. The counter picks shuts out further digs and also tells Leave whether a begun raid
 * has yet to be concluded, so Conclude runs once, either at the third dig or on leaving early.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>Three digs in somebody's forest, in four places.</summary>
public sealed class RaidScreenMain : ForestVisit
{
    const int MAX_PICK_CHANCES = 3;
    const float DigSeconds = 0.7f, ShowSeconds = 0.3f, RestSeconds = 1.2f;

    readonly SceneObject[] shovels = [.. Enumerable.Range(0, MAX_PICK_CHANCES).Select(_ => Icon("shovel", 120).Object)];
    readonly List<SceneObject> spots = [];
    int picks;
    /// <summary>
    /// Starts true and is cleared by the first dig that brings 0 acorns; later finds can't restore
    /// it.
    /// </summary>
    bool isPerfectRaid = true;

    protected override string ActionIcon => "shovel";
    protected override string Heading => Localization.Localize("znv_raid_upper", "RAID");

    /// <summary>
    /// Handed out by reference, so whatever is written to Due lands in the player's own raidsDue.
    /// </summary>
    private protected override ref int Due => ref ZentivoPlayer.Instance.raidsDue;

    protected override bool HasDigSpots => true;

    protected override SceneObject Tools() => InRow(24, shovels);

    protected override UserForestProfile FirstOpponent()
    {
        var opponent = Manager.GetRaidRandomOpponent();
        Manager.InitializeRaid(opponent);
        return opponent;
    }

    protected override void OnForestShown()
    {
        RefreshSubtitle();
        foreach (var (index, place) in forestContent.DigSpots.Index())
            spots.Add(forestContent.AddButton(place, $"Dig{index + 1}", Cross(), () => Dig(index)));
    }

    /// <summary>Loose earth with a cross on it.</summary>
    static SceneObject Cross()
    {
        var earth = new SceneObject("cross") { new Shape { IsOval = true, Fill = Palette.Hex("#7A4A28"), Outline = new(6, Palette.Cream), Shadow = Shade(8), Touchable = false }, Icon("close", 74, Palette.Cream) };
        earth.Size = new(128, 88);
        return earth;
    }

    protected override void OnBegun()
    {
        // The hint points at the first cross, so OnForestShown must have laid at least one before
        // this runs for a player who has yet to learn about raids.
        if (ZentivoPlayer.Instance.Knows(TutorialId.Raid) || spots[0].Get<PushButton>() is not { } first)
            return;
        ZentivoPlayer.Instance.Learn(TutorialId.Raid);
        DynamicToolTip.Announce(first, Localization.Localize("znv_dig_hint", "Dig at three crosses. One hides nothing!"));
    }

    void RefreshSubtitle() => Subtitle = string.Format(Localization.Localize("znv_you_stole_#", "You stole: {0}"), AcornsEarned);

    void Dig(int place)
    {
        if (picks >= MAX_PICK_CHANCES)
            return;
        var acorns = Manager.Dig(place);
        Earn(acorns);
        isPerfectRaid &= acorns > 0;
        // Raises picks as it chooses the shovel: the first dig hides index 2, then 1, then 0.
        shovels[MAX_PICK_CHANCES - ++picks].ScaleTo(0, 0.2f).Ease(Ease.InBack);
        // Concluded right away and not with the result popup, so leaving during the animation
        // loses nothing.
        if (picks == MAX_PICK_CHANCES)
            Conclude();
        Unearth(spots[place], acorns);
        if (picks < MAX_PICK_CHANCES)
            return;
        // Spots that were dug have lost their button already, hence the null check.
        foreach (var spot in spots)
            spot.Get<PushButton>()?.Destroy();
        // Waits 0.7 + 0.3 + 1.2 = 2.2 seconds, so that the last find has appeared and can be read.
        // The name is escaped because it goes into rich text.
        After(DigSeconds + ShowSeconds + RestSeconds, () => ShowResult(
            string.Format(Localization.Localize("znv_stole_#_from_#", "You stole {0} Acorns from {1}!"), AcornsEarned, RichText.Escape(opponent.name)),
            isPerfectRaid ? Localization.Localize("znv_perfect_raid_upper", "PERFECT RAID!") : null));
    }

    void Unearth(SceneObject spot, int acorns)
    {
        // Goes first, so that the same spot can't be dug twice.
        spot.Get<PushButton>()!.Destroy();
        // Walks over a copy, since destroying a child changes the collection.
        foreach (var cross in spot.Children.ToArray())
            cross.Destroy();
        var shovel = Icon("shovel", 130).Object.At(40, 60);
        spot.Add(shovel);
        shovel.ShakeRotation(35, DigSeconds);
        ParticleEffects.Puff.PlayOn(spot);
        After(DigSeconds, () =>
        {
            shovel.Destroy();
            var text = Caption(acorns > 0 ? $"+{acorns}" : "0", 76);
            text.Outline = new(9, Palette.Deep);
            var found = InRow(6, Icon(acorns > 0 ? "acorn" : "rock", 96).Object, text).At(0, 50);
            if (acorns > 0)
                ParticleEffects.StarBurst.PlayOn(spot);
            spot.Add(found);
            found.Scale = Vector2.Zero;
            found.ScaleTo(1, ShowSeconds).Ease(Ease.OutBack);
            AudioController.Sounds?.PlayGameSpecificSound("ZentivoAcorn", randomIndex: true);
            // The total is shown only now; earlier it would give away the find while the shovel
            // still digs.
            RefreshSubtitle();
        });
    }

    /// <summary>Who leaves before has dug less.</summary>
    public override void Leave()
    {
        // Only one or two digs count as a raid broken off. Without a dig nothing is concluded, and
        // after three it has been done.
        if (picks is > 0 and < MAX_PICK_CHANCES)
        {
            picks = MAX_PICK_CHANCES;
            Conclude();
        }
        base.Leave();
    }

    void Conclude()
    {
        Manager.ConcludeRaid();
        App.Player.TrackNonCoinReward("Raid", "", "Golden Currency", AcornsEarned.ToString());
        App.Tracker.track("Raid Complete", Tracked("Raided Opponent ID"));
    }
}
