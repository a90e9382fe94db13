using Game;

namespace Rubblon;

/// <summary>
/// A card in play. The service has decided what it wins before it is seen; here the prize is laid out over the cells, so that they add up to it under the rule of the
/// card's kind. On a blank card no amount stands twice: nothing looks like almost.
/// </summary>
/// <param name="random">The same one lays out the same card.</param>
public abstract class RubblonGameMode(Random random)
{
    const int HighestFiller = 149;

    protected Random Random => random;

    /// <summary>What the card wins, in cents.</summary>
    public int Prize { get; private set; }

    /// <summary>In their order on the card; a bonus comes last.</summary>
    public CellContent[] Cells { get; private set; } = [];

    /// <summary>Numbers that stand open on the card.</summary>
    public virtual IReadOnlyList<int> OpenNumbers => [];

    /// <summary>The last cell adds its own amount.</summary>
    public virtual bool HasBonus => false;

    public abstract RubblonGameType Type { get; }

    /// <summary>How it wins, for its stub.</summary>
    public abstract string Rule { get; }

    /// <summary>How the prize adds up; on a blank card, what is missing.</summary>
    public string Sum => Prize == 0 ? Missing : Add();

    public static RubblonGameMode Of(RubblonGameType type, Random random) => type switch
    {
        RubblonGameType.PathToRiches => new RubblonModePathToRiches(random),
        RubblonGameType.HotCash => new RubblonModeHotCash(random),
        RubblonGameType.BigMoney => new RubblonModeBigMoney(random),
        RubblonGameType.GoldMine => new RubblonModeGoldMine(random),
        _ => new RubblonModeDevilDollars(random),
    };

    /// <param name="result">The prize in cents.</param>
    public void Init(int result)
    {
        Prize = result;
        Cells = Lay(result);
    }

    protected abstract CellContent[] Lay(int prize);
    protected abstract string Missing { get; }
    protected abstract string Add();

    /// <summary>In dollars, without the sign.</summary>
    public static string Money(int cents) => (cents / 100m).ToString(GameEcon.numberFormatDecimal, LocalNumbers.Format);

    protected string Amounts(Func<CellContent, bool> which) => string.Join(" + ", Cells.Where(cell => cell.Pays && which(cell)).Select(cell => Money(cell.Cents)));

    /// <summary>Splits an amount into so many parts of at least a cent each.</summary>
    protected int[] Share(int amount, int parts)
    {
        var shares = new int[parts];
        for (var i = 0; i < parts; i++)
        {
            var after = parts - 1 - i;
            shares[i] = after == 0 ? amount : random.Next(1, amount - after + 1);
            amount -= shares[i];
        }
        return shares;
    }

    /// <summary>Amounts that pay nothing, all different.</summary>
    /// <param name="taken">One that stands on the card already.</param>
    protected IEnumerable<CellContent> Fillers(int count, int taken = 0) =>
        Shuffled(Enumerable.Range(1, HighestFiller).Where(cents => cents != taken)).Take(count).Select(cents => new CellContent(cents));

    protected T[] Shuffled<T>(IEnumerable<T> ordered)
    {
        var all = ordered.ToArray();
        random.Shuffle(all);
        return all;
    }
}
