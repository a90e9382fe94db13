/*
 * Lets the player chop one tree in another forest. FirstOpponent picks a random forest, and the
 * two buttons may swap it for another through Choose. OnForestShown puts a target on each grown
 * tree; a tap leads to EndAttack, which settles the result, pays and reports it before anything
 * moves. Swing then plays it, calls Chop at the blow and shows the result at the end. The opponent
 * must stay the same from the tap until then.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>One swing of the axe in somebody's forest: a tree falls unless a shield is in the way. The player may look for another forest before.</summary>
public sealed class AttackScreenMain : ForestVisit
{
    enum AttackOpponentType { Random, Revenge, Friend }

    const float TargetSize = 104, AxeSize = 420, LiftSeconds = 0.6f, ChopSeconds = 0.13f, RestSeconds = 1.5f, PulseSeconds = 1.4f;

    /// <summary>
    /// Kept so that OnBegun can point at one and EndAttack can remove them all.
    /// </summary>
    readonly List<SceneObject> targets = [];
    AttackOpponentType opponentType;
    UserForestProfile initialRandomOpponent = null!;
    NetworkedButton revenge = null!, friends = null!;

    protected override string ActionIcon => "axe";
    protected override string Heading => Localization.Localize("znv_attack_upper", "ATTACK");

    /// <summary>
    /// Returned by reference, so a write to Due goes straight into the player's saved count.
    /// </summary>
    private protected override ref int Due => ref ZentivoPlayer.Instance.attacksDue;

    protected override SceneObject Tools()
    {
        revenge = Online("Revenge", Localization.Localize("znv_revenge_upper", "REVENGE"), "axe", OnRevengeButtonClicked);
        friends = Online("Friends", Localization.Localize("friends_upper", "FRIENDS"), "people", OnFriendsButtonClicked);
        return InRow(30, revenge, friends);
    }

    static NetworkedButton Online(string name, string text, string icon, Action clicked)
    {
        var button = Push<NetworkedButton>(name, text, Tone.Quiet, 440, 130, icon);
        // The connection is checked at the tap: without one the player gets a message and no
        // forests are asked for.
        button.OnConnectionClick = isConnected =>
        {
            if (isConnected)
                clicked();
            else
                Popups.Open(Message.InternetRequired());
        };
        return button;
    }

    /// <summary>
    /// Remembered as well as returned, because the revenge list offers this forest again.
    /// </summary>
    protected override UserForestProfile FirstOpponent() => initialRandomOpponent = Manager.GetAttackRandomOpponent();

    protected override void OnForestShown()
    {
        Subtitle = Localization.Localize("znv_choose_tree", "Choose a tree");
        // This just forgets the old targets and destroys nothing.
        targets.Clear();
        foreach (var tree in forestContent.Trees.Where(tree => tree.GrowthState == TreeStatus.Grown))
        {
            var target = forestContent.AddButton(tree.Object, "Tree", Icon("target", TargetSize), () => EndAttack(tree), height: 0.6f);
            // The random delay keeps the targets from pulsing in step.
            target.ScaleTo(0.85f, PulseSeconds).Yoyo().After(Random.Shared.NextSingle());
            targets.Add(target);
        }
    }

    protected override void OnBegun()
    {
        // The count is tested before targets[^1], which would throw on an empty list. Without a
        // target the lesson isn't marked as learnt, so the hint can still come in a later attack.
        if (ZentivoPlayer.Instance.Knows(TutorialId.Attack) || targets.Count == 0 || !targets[^1].Exists())
            return;
        ZentivoPlayer.Instance.Learn(TutorialId.Attack);
        DynamicToolTip.Announce(targets[^1].Get<PushButton>()!, Localization.Localize("znv_attack_hint", "Chop one tree. A shield may stop you!"));
    }

    void EndAttack(ZentivoTree tree)
    {
        // Another forest can't be chosen any more, as the server call and the result text still
        // read the opponent.
        revenge.Interactable = friends.Interactable = false;
        var (econ, isDummy) = (ZentivoGameEcon.Instance, opponent.IsDummyAccount);
        // A dummy is decided by chance: the roll is 0 to 99, and with a rate of 60 the values 1 to
        // 60 win. Against others the attack succeeds when they have no shield.
        var isSuccessful = isDummy ? Random.Shared.Next(100) is var roll && roll >= 1 && roll <= econ.attackSuccessRate : opponent.shields < 1;
        // The reward depends on the player's own forest, not the opponent's, and a blocked attack
        // has one too.
        var (blocked, success) = econ.AttackRewardAcorns.GetValueOrDefault(ZentivoPlayer.Instance.currentForestID);
        Earn(isSuccessful ? success : blocked);
        if (!opponent.isDummyAccount)
            Manager.ServerAPI.ResolveAttack(opponent.serverId, tree.Index, isDummy ? isSuccessful : null);
        // Comes after Earn, as the amount is read from AcornsEarned.
        App.Player.TrackNonCoinReward("Attack", "", "Golden Currency", AcornsEarned.ToString());
        var tracked = Tracked("Attacked Opponent ID");
        (tracked["Attack Successful"], tracked["Type"]) = (isSuccessful, opponentType.ToString());
        App.Tracker.track("Attack Complete", tracked);
        // With the targets gone, no second tree can be tapped during the swing.
        foreach (var target in targets)
            target.Destroy();
        Swing(tree, isSuccessful);
    }

    void Swing(ZentivoTree tree, bool isSuccessful)
    {
        var axe = Icon("axe", AxeSize).Object;
        (axe.Pivot, axe.Anchors) = (new(0.9f, 0.1f), Anchors.Center);
        Object.Add(axe);
        // The axe is added to the screen and not to the forest, so it has to take on the forest's
        // scale itself.
        axe.Scale = new(ForestStage.Scale);
        axe.ScreenPosition = tree.Object.ScreenPosition + new Vector2(AxeSize * 0.7f * ForestStage.Scale, tree.Object.Height * 0.2f);
        // Chop runs when the fast stroke ends, 0.73 seconds in, so that the tree reacts to the
        // blow. With the way back, the fade and the rest, the result appears after about 2.8
        // seconds. The opponent's name is escaped so that markup in it isn't applied.
        new Sequence()
            .Append(axe.TurnTo(-40, LiftSeconds).Ease(Ease.InOutQuad))
            .Append(axe.TurnTo(31, ChopSeconds))
            .Call(() => Chop(tree, isSuccessful))
            .Append(axe.TurnTo(0, 0.35f).Ease(Ease.OutBack))
            .Append(axe.FadeTo(0, 0.2f))
            .Wait(RestSeconds)
            .On(axe).Then(() => ShowResult(string.Format(
                isSuccessful ? Localization.Localize("znv_attacked_#_won_#", "You attacked {0}'s forest and won {1} Acorns.") : Localization.Localize("znv_#_blocked_won_#", "{0} blocked your attack. You won {1} Acorns."),
                RichText.Escape(opponent.name), AcornsEarned)));
    }

    /// <summary>
    /// Leaves and dust fly in both cases; the result was settled before and is merely shown here.
    /// </summary>
    void Chop(ZentivoTree tree, bool isSuccessful)
    {
        ParticleEffects.Leaves.PlayOn(tree.Object);
        ParticleEffects.Puff.PlayOn(tree.Object);
        if (isSuccessful)
        {
            tree.SetGrowthState(TreeStatus.Damaged, instant: true);
            return;
        }
        // As tall as the tree and its child, the shield starts at nothing and springs up over it.
        var shield = Icon("shield", tree.Object.Height).Object.At(0, 0);
        tree.Object.Add(shield);
        shield.Scale = Vector2.Zero;
        shield.ScaleTo(1, 0.2f).Ease(Ease.OutBack);
    }

    /// <summary>
    /// The popup opens once the forests have arrived. Picking the first random opponent here counts
    /// as Random again, not as Revenge.
    /// </summary>
    void OnRevengeButtonClicked() => Manager.GetRevengeOpponentPool(forests => Popups.Open(new ZentivoRevengePopup
    {
        RandomForest = initialRandomOpponent, Forests = forests, Chosen = forest => Choose(forest, forest == initialRandomOpponent ? AttackOpponentType.Random : AttackOpponentType.Revenge),
    }));

    void OnFriendsButtonClicked() => Manager.GetFriendsOpponentPool(forests => Popups.Open(new ZentivoAttackFriendsPopup { Forests = forests, Chosen = forest => Choose(forest, AttackOpponentType.Friend) }));

    /// <summary>
    /// The kind is kept for the tracking in EndAttack, so the last choice before the tap counts.
    /// Without a choice it stays Random, the enum's zero value.
    /// </summary>
    void Choose(UserForestProfile forest, AttackOpponentType type)
    {
        opponentType = type;
        ChangeForest(forest);
    }
}
