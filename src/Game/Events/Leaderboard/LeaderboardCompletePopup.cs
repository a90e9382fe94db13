/*
 * Tells the final rank and lets the player leave in one of two ways. With coins to collect, it
 * shows a trophy, the amount and the collect button; without, a ribbon and a button that has the
 * event accept the defeat before the popup closes.
 */
using static Game.Look;

namespace Game;

/// <summary>Where the player has ended, and the coins for it.</summary>
public sealed class LeaderboardCompletePopup : Popup
{
    const float Width = 900;

    public required LeaderboardEventHandler Board;

    /// <summary>
    /// The player has to leave by the button, since that is what collects the coins or accepts the
    /// defeat.
    /// </summary>
    public override bool HearsBackKey => false;

    public static LeaderboardCompletePopup Example() => new() { Board = new() };

    protected override SceneObject View()
    {
        var coins = Board.Reward?.Coins ?? 0;
        return Card(Width,
            Shining(coins > 0 ? "trophy" : "ribbon", 230),
            Heading(Board.Title, 72),
            Paragraph(Localization.Localize("leaderboard_final_rank", "Your final rank:")),
            Heading($"#{Board.RankText}", 130, name: "rank"),
            coins > 0 ? InRow(16, Icon(Currency.Coins.Icon, 90), Heading(LocalNumbers.Show(coins), 72, name: "coins")) : null,
            coins > 0 ? EventLook.CollectButton(this, Board) : Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, GoOn));
    }

    protected override void OnCreated()
    {
        if (Board.Reward != null)
            ThrowConfetti(Object);
    }

    void GoOn()
    {
        Board.AcceptDefeat();
        Close();
    }
}
