/*
 * Fills a new Guild through a ClubForm and buys it with coins. Create checks the name, then the
 * balance, and sets isWaiting, which Refresh turns into a locked button until PurchaseGuild has
 * answered.
 */
using static Game.Look;

namespace Game;

/// <summary>The player founds a club.</summary>
sealed class LeaguesUICreateGuildView : ClubSheet
{
    readonly ClubForm form = new(new() { AvatarId = Random.Shared.Next(Avatars.Clubs) });
    PushButton create = null!;
    bool isWaiting;

    protected override SceneObject View()
    {
        create = Push("Create", "", Tone.Action, Create, 620, 140, icon: "coin");
        var card = Card(900, form.View(), create.Object);
        card.Get<Landing>()!.Destroy();
        return new SceneObject("Form") { new ScrollView(), new SceneObject("content") { new Column { Padding = new(0, 20), Align = Align.Top }, card } }.Fill();
    }

    protected override void Refresh()
    {
        LabelOf(create.Object).Text = string.Format(Localization.Localize("create_for", "CREATE  {0}"), LocalNumbers.Show(LeaguesEconomy.CostToCreate));
        create.Interactable = !isWaiting;
    }

    void Create()
    {
        if (form.Club.Name.Trim().Length == 0)
        {
            Popups.Open(new Message { Text = Localization.Localize("club_name_required", "Club requires a name.") });
            return;
        }
        // Too few coins end the attempt here: the features are asked in turn until one makes an
        // offer, and the form keeps its entries for another try.
        if (Currency.Coins.Balance < LeaguesEconomy.CostToCreate)
        {
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Club_Create_OOC));
            return;
        }
        isWaiting = true;
        Refresh();
        // The answer only clears the flag; the button itself follows at the next Refresh.
        Data.PurchaseGuild(form.Club, _ => isWaiting = false);
    }
}
