namespace Game;

/// <summary>The box, and how its letters come into the words. What a word has is kept as the word, followed by a 1 or 0 for each of its letters.</summary>
public sealed partial class Alphabet2Manager
{
    public const int BoxSize = 5;

    /// <summary>Of letters bought together: there is no room for more on the screen, the others come after them.</summary>
    const int MostLoose = 2 * BoxSize;

    /// <summary>Of a letter whose place was taken, by rarity.</summary>
    static readonly decimal[] rewards = [1, 3, 5, 15];

    static readonly string[] rarityTypes = ["Alphabet Tile Common", "Alphabet Tile Uncommon", "Alphabet Tile Rare", "Alphabet Tile SuperRare"];

    /// <summary>Bought and won letters that haven't found their places yet.</summary>
    [SoftSaved("ab_loose")] public List<string> Loose = [];

    public IReadOnlyList<string> Box => Player.ab_currentCollectionBox;
    public bool IsBoxFull => Box.Count >= BoxSize;

    public Rarity RarityOf(string letter) => Data.RarityOf(letter);
    public static decimal RewardFor(Rarity rarity) => rewards[(int)rarity];

    /// <summary>What it costs to draw other letters in place of those in the box.</summary>
    public static decimal RedrawCost => Econ.ab_redrawCoinCost;

    static List<string> Progress => Player.ab_currentCollectionProgress;

    static string? EntryOf(string word) => Progress.Find(entry => entry.Length == 2 * word.Length && entry.StartsWith(word, StringComparison.Ordinal));

    /// <summary>A 1 for each letter that the word has, and a 0 for each that it lacks.</summary>
    public static string ProgressOf(string word) => EntryOf(word)?[word.Length..] ?? new('0', word.Length);

    public static bool HasLetter(string word, int place) => ProgressOf(word)[place] == '1';
    public bool IsComplete => Words.Count > 0 && Words.All(word => !ProgressOf(word).Contains('0'));

    /// <summary>No word has a letter yet.</summary>
    public static bool HasNone => Progress.Count == 0;

    /// <summary>Of those in the box, or of the bought ones. Letters that no word can use, such as those of another language, become others.</summary>
    public List<LetterPlace> Place(bool areLoose)
    {
        var letters = areLoose ? Loose : Player.ab_currentCollectionBox;
        letters.RemoveAll(letter => letter.Length == 0);
        for (var i = 0; i < letters.Count; i++)
            if (!Words.Any(word => word.Contains(letters[i])) && Data.Draw(Words) is { Length: > 0 } other)
                letters[i] = other;
        return Place(areLoose ? [.. letters.Take(MostLoose)] : letters);
    }

    /// <summary>The letters from the most usual to the rarest, each with its place in a word. The same letters always find the same places.</summary>
    public List<LetterPlace> Place(IReadOnlyList<string> letters)
    {
        var random = new Random(-letters.Sum(letter => letter[0]));
        var places = new List<LetterPlace>();
        foreach (var letter in letters.OrderBy(RarityOf))
        {
            var words = Words.Where(word => word.Contains(letter)).ToArray();
            if (words.Length == 0)
                continue;
            var word = words[random.Next(words.Length)];
            var at = Enumerable.Range(0, word.Length).Where(i => word[i] == letter[0]).ToArray();
            places.Add(new(letter, word, at[random.Next(at.Length)]));
        }
        return places;
    }

    /// <summary>The letters that the player has seen find their places are theirs now.</summary>
    public void Keep(IEnumerable<LetterPlace> places, bool areLoose)
    {
        if (areLoose)
            Loose.RemoveRange(0, Math.Min(MostLoose, Loose.Count));
        else
            Player.ab_currentCollectionBox.Clear();
        foreach (var place in places)
            Put(place.Word, place.Index);
        Save();
        App.Player.SaveState();
    }

    /// <summary>A place that is taken brings coins for the collection instead.</summary>
    void Put(string word, int place)
    {
        var had = ProgressOf(word);
        if (had[place] == '1')
        {
            Player.ab_currentCollectionBonus += RewardFor(RarityOf(word[place..(place + 1)]));
            return;
        }
        if (EntryOf(word) is { } old)
            Progress.Remove(old);
        Progress.Add(word + had[..place] + '1' + had[(place + 1)..]);
    }

    /// <summary>Other letters for coins, as many as there were; bought ones stay as rare as they are. False with too few coins.</summary>
    public bool TryRedraw(bool areLoose)
    {
        if (!Currency.Coins.TryCharge(RedrawCost, "Alphabet Tile Redraw"))
            return false;
        if (areLoose)
            Loose = [.. Loose.Take(MostLoose).SelectMany(letter => Data.Draw(Words, RarityOf(letter), 1)), .. Loose.Skip(MostLoose)];
        else
            FillBox(Box.Count);
        Player.ab_lifeftime_redraws++;
        Save();
        App.Player.SaveState();
        return true;
    }

    void FillBox(int count)
    {
        Player.ab_currentCollectionBox.Clear();
        for (var i = 0; i < count; i++)
            Add(Data.Draw(Words));
    }

    static void Add(string letter)
    {
        if (letter.Length > 0)
            Player.ab_currentCollectionBox.Add(letter);
    }

    /// <summary>Pays for the complete collection and begins the next. Returns the coins; none where a feature has something better.</summary>
    public decimal Collect()
    {
        if (!IsComplete)
            return 0;
        var coins = 0m;
        if (Prize is { } prize)
            prize.Take();
        else
            Currency.Coins.Pay(coins = Reward, Events.WG_ALPHABET_COLLECTION);
        Player.ab_currentCollectionBox.Clear();
        Progress.Clear();
        Player.ab_currentCollectionBonus = 0;
        Forget();
        Player.ab_currentCollectionIndex = (Player.ab_currentCollectionIndex + 1) % Math.Max(1, Data.Count);
        Player.ab_totalCollectionsComplete++;
        Save();
        App.Player.SaveState();
        return coins;
    }

    public static AlphabetPrize? Prize => Features.Ask(feature => feature.AlphabetPrize);

    public override bool DeliversLetters => IsAvailable;

    public override void OnPurchased(PurchaseModel purchase)
    {
        foreach (var (rarity, count) in PackagesManager.GetPackageById(purchase.InternalId)?.Letters ?? [])
            Add(Enum.Parse<Rarity>(rarity), count);
    }

    /// <summary>Letters beside those of the box. They find their places as soon as the player is free to watch.</summary>
    /// <param name="source">What gives them, for analytics.</param>
    public void Give(Rarity rarity, int count, string source)
    {
        Add(rarity, count);
        App.Player.TrackNonCoinReward(source, "", rarityTypes[(int)rarity], $"{count}");
    }

    void Add(Rarity rarity, int count)
    {
        Loose.AddRange(Data.Draw(Words, rarity, count));
        Save();
    }
}

/// <summary>Where a letter belongs.</summary>
public sealed record LetterPlace(string Letter, string Word, int Index);
