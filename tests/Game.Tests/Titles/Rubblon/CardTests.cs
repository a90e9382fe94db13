/*
 * Checks Rubblon's cards from the player's side and then its payout form. A card is made for a
 * type and a random source, Init spreads a prize over its cells, and Worth adds the cells up again
 * by the printed rules without looking at the Pays flags. The two sums must agree. Further tests
 * cover blank cards, cards rebuilt from a kept key, and the first missing field of the form.
 */
using Game.Tests;

namespace Rubblon.Tests;

/// <summary>What a card shows is what it pays, by the rule that is printed on it.</summary>
public sealed class CardTests : TitleWorld
{
    protected override GameNames Title => GameNames.Rubblon;

    [Theory]
    [InlineData(RubblonGameType.PathToRiches)]
    [InlineData(RubblonGameType.HotCash)]
    [InlineData(RubblonGameType.BigMoney)]
    [InlineData(RubblonGameType.GoldMine)]
    [InlineData(RubblonGameType.DevilDollars)]
    public void Cells_add_up_to_the_prize(RubblonGameType type)
    {
        // The fixed seed makes the same 20,000 cards in each run, so a failure can be repeated.
        var random = new Random(5);
        for (var i = 0; i < 20_000; i++)
        {
            // Every small prize, where there is little to share out, and any up to the greatest.
            var prize = i < 200 ? i : random.Next(4) == 0 ? 0 : random.Next(1, 6300);
            var card = RubblonGameMode.Of(type, random);
            card.Init(prize);
            Assert.True(prize == Worth(card), $"{type} for {prize} shows {Worth(card)}: {card.Sum}");
            Assert.Equal(prize > 0, card.Cells.Any(cell => cell.Pays));
            // A paying cell must show an amount, except for a cross or a gem, which only multiply
            // what others bring.
            Assert.DoesNotContain(card.Cells, cell => cell is { Pays: true, Cents: 0, Sign: not (CellSign.Cross or CellSign.Gem) });
        }
    }

    /// <summary>As a player reads it, who doesn't know which cells are meant to pay.</summary>
    static int Worth(RubblonGameMode card)
    {
        // On a card with a bonus the last cell is the bonus. It is split off so that its amount
        // can't complete a triple or be counted twice.
        var (cells, bonus) = card.HasBonus ? (card.Cells[..^1], card.Cells[^1].Cents) : (card.Cells, 0);
        // An amount that stands on three or more plain cells pays once, not once per cell: three
        // cells of 200 are worth 200.
        var triple = cells.Where(cell => cell.Sign == CellSign.None).GroupBy(cell => cell.Cents).Where(equal => equal.Count() >= 3).Sum(equal => equal.Key);
        var crosses = cells.Count(cell => cell.Sign == CellSign.Cross);
        // In BigMoney one cross doubles the triple, two make it fourfold and three sixfold, and
        // the bonus is added unmultiplied. In GoldMine a gem triples the cells with open numbers,
        // and more gems add nothing. In the last case a 6 pays its amount and a 666 six times
        // that, again plus the bonus.
        return card.Type switch
        {
            RubblonGameType.PathToRiches => triple,
            RubblonGameType.HotCash => cells.Sum(cell => cell.Sign switch { CellSign.Note => cell.Cents, CellSign.Burning => 2 * cell.Cents, _ => 0 }),
            RubblonGameType.BigMoney => triple * (crosses == 0 ? 1 : 2 * crosses) + bonus,
            RubblonGameType.GoldMine => cells.Where(cell => card.OpenNumbers.Contains(cell.Number ?? 0)).Sum(cell => cell.Cents) * (cells.Any(cell => cell.Sign == CellSign.Gem) ? 3 : 1),
            _ => cells.Sum(cell => cell.Number switch { 6 => cell.Cents, 666 => 6 * cell.Cents, _ => 0 }) + bonus,
        };
    }

    [Fact]
    public void A_blank_card_never_looks_like_almost()
    {
        // These are the two types that pay for equal amounts. On a blank card all amounts must
        // differ, so not even a pair hints at a near win.
        foreach (var type in new[] { RubblonGameType.PathToRiches, RubblonGameType.BigMoney })
            for (var seed = 0; seed < 1000; seed++)
            {
                var card = RubblonGameMode.Of(type, new(seed));
                card.Init(0);
                Assert.Equal(card.Cells.Length, card.Cells.Select(cell => cell.Cents).Distinct().Count());
            }
    }

    [Fact]
    public void The_same_card_comes_back()
    {
        var kept = new KeptCard("0123456789abcdef", RubblonGameType.GoldMine, 100);
        // Random() is called anew for each card, so both start from the same point; one shared
        // source would give the second card other numbers.
        var cards = new[] { 0, 1 }.Select(_ => RubblonGameMode.Of(kept.Type, kept.Random())).ToArray();
        foreach (var card in cards)
            card.Init(250);
        Assert.Equal(cards[0].Cells, cards[1].Cells);
    }

    [Theory]
    [InlineData("email", "anna..b@example.org", "email")]
    [InlineData("email", "anna@example", "email")]
    [InlineData("zip", "1234", "zip")]
    [InlineData("address_two", "  ", "address_two")]
    [InlineData("phone", "212555012", "phone")]
    [InlineData("method", "", "method")]
    [InlineData("email", " anna.b@example.org ", null)]
    [InlineData("birthdate", "02/30/99", null)]
    public void The_form_says_what_is_missing(string field, string text, string? missing)
    {
        var form = new IdentityForm();
        foreach (var (name, value) in new (string, string)[]
        {
            ("first_name", "Anna"), ("last_name", "Berg"), ("email", "anna@example.org"), ("address_one", "Main Street 1"), ("address_two", "2nd floor"), ("city", "Springfield"),
            ("state", "IL"), ("zip", "62701"), ("birthdate", "03/02/99"), ("method", "check"),
        })
            form.Set(name, value);
        form.Set("phone", field == "phone" ? text : "2125550123");
        // Set last, so it replaces the good value and is the only field in doubt. Nine digits of a
        // phone number, four of a zip code or blanks alone count as missing, while blanks around a
        // good e-mail address do not matter.
        form.Set(field, text);
        Assert.Equal(missing, form.Missing());
    }
}
