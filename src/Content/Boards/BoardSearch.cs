/*
 * Searches for the boards and writes them in the text form that Board.Read parses. For each round
 * and picture, Best lets Fill cover the picture with words from many seeds, has Complete finish
 * the best drafts, and hands one to Add, which proves and records it. The lists made and used then
 * lower the worth of words already placed, so boards must be made one after another; only the Fill
 * calls within one board run in parallel. At the end the rounds are cut into waves and put after
 * the fixed lessons.
 */
using Place = (int X, int Y);

namespace Content.Boards;

/// <summary>
/// Makes the boards from the pictures and their words, for <c>Content boards</c>: words are laid over a picture until each tile has a letter, and of
/// thousands of such boards the one with the best words stays. It takes minutes, and any change to the pictures gives other boards.
/// </summary>
public sealed class BoardSearch
{
    const int Rounds = 10, Tries = 5000, Finalists = 40, FirstMirrored = 3, Orders = 200, Longest = 7, MostWords = 12, MostWays = 8;

    /// <summary>Four tiles each; their letters are fixed.</summary>
    const string Lessons = """
        BUZZ:BUZZ WORD:WORD,ROW EENT:TEEN,TEN,NET AMTH:MATH,HAT,HAM TTAR:RAT,ART,TART
        DCAR:CARD,CAR OTDN:DOT,NOT,NOD WANT:WANT,ANT BNDE:BEND,BED,END RTIP:TRIP,TIP,PIT
        DOOG:GOOD,DOG OGLN:LONG,LOG IBRD:BIRD,RIB TAHN:THAN,ANT,HAT CPEA:CAPE,PACE,PEA,CAP
        """;

    sealed record Draft(Picture Picture, Board Board, double Worth)
    {
        /// <summary>
        /// A quarter of the letters, plus the average over the words of length and bends in the
        /// straightest way, less 2 for the picture's own words. Twelve letters add 3; a four-letter
        /// word with one bend counts 5, or 3 if it is the picture's own.
        /// </summary>
        public double Hardness => Board.Letters.Count / 4.0 + Board.Paths.Average(word => word.Key.Length + word.Value.Min(Bends) - (Picture.Words.Contains(word.Key) ? 2 : 0));

        /// <summary>
        /// A tile lies straight between its neighbours when twice its place is their sum: (0,0),
        /// (1,0), (2,0) has no bend, while (0,0), (1,0), (1,1) has one. A path needs at least two
        /// tiles, or Range throws.
        /// </summary>
        static int Bends(Place[] path) =>
            Enumerable.Range(1, path.Length - 2).Count(at => (path[at].X * 2, path[at].Y * 2) != (path[at - 1].X + path[at + 1].X, path[at - 1].Y + path[at + 1].Y));
    }

    readonly Picture[] pictures;

    /// <summary>What may stand on a board, and what mustn't be read there.</summary>
    readonly string[] words, avoid;

    /// <summary>
    /// Holds one draft for each picture in each round, in the order of the pictures; Make cuts it
    /// back into rounds by that count.
    /// </summary>
    readonly List<Draft> made = [];
    readonly Dictionary<string, int> used = [];

    BoardSearch(string text)
    {
        // Blank lines part the blocks: the first has the general words after its colon, the second
        // the words to avoid, and each further one is a picture.
        var blocks = text.Split("\n\n");
        pictures = [.. blocks[2..].Select(Picture.Read)];
        words = [.. pictures.SelectMany(picture => picture.Words).Concat(Picture.Split(blocks[0].Split(':')[1])).Distinct()];
        avoid = Picture.Split(blocks[1].Split(':')[1]);
        if (Array.Find(pictures, picture => !picture.IsFit) is { } unfit)
            throw new ContentException($"{unfit.Name} is too large or too small");
    }

    public static int Run(string authored)
    {
        var folder = Path.Combine(authored, BoardMaker.Folder);
        var boards = new BoardSearch(File.ReadAllText(Path.Combine(folder, "pictures.txt"))).Make();
        File.WriteAllLines(Path.Combine(folder, BoardMaker.File), boards.Select(board => board.ToString()));
        return 0;
    }

    IEnumerable<Board> Make()
    {
        for (var round = 0; round < Rounds; round++)
            foreach (var picture in pictures)
                Add(Best(round, picture), round);
        // Chunk gives back the rounds, and SelectMany passes each one's index to Waves as its
        // number.
        return FirstBoards().Concat(made.Chunk(pictures.Length).SelectMany(Waves).Select(draft => draft.Board));
    }

    void Add(Draft draft, int round)
    {
        draft.Board.Prove(Orders);
        made.Add(draft);
        foreach (var word in draft.Board.Paths.Keys)
            used[word] = used.GetValueOrDefault(word) + 1;
        if (made.Count % pictures.Length == 0)
            Console.WriteLine($"round {round + 1}: {made.TakeLast(pictures.Length).Average(made => made.Board.Paths.Count):0.0} words a board, {used.Count} different words");
    }

    Draft Best(int round, Picture whole)
    {
        // Rounds count from 0, so 3, 5, 7 and 9 use the mirrored picture. One that is the same
        // from both sides gives null and stays as it is.
        var picture = (round >= FirstMirrored && round % 2 == 1 ? whole.Mirrored() : null) ?? whole;
        var worth = Worths(round, picture);
        var byLength = words.ToLookup(word => word.Length);
        // Each round has its own seeds, round 2 those from 10000 to 14999, and each draft its own
        // Random, so the threads' timing can't change a draft. Drafts may arrive in any order,
        // hence the tie-break by text below. Just the finalists go through Complete, which
        // searches the board for many words.
        return Enumerable.Range(round * Tries, Tries).AsParallel().WithDegreeOfParallelism(3).Select(seed => Fill(picture, byLength, worth, new Random(seed))).OfType<Draft>()
            .OrderByDescending(draft => draft.Worth).ThenBy(draft => draft.Board.ToString(), StringComparer.Ordinal).Take(Finalists).ToList()
            .Select(draft => Complete(draft, worth)).OfType<Draft>().MaxBy(draft => draft.Worth)
            ?? throw new ContentException($"No board for {picture.Name}: widen its thin parts");
    }

    /// <summary>The picture's own words are worth most, and words that were not used yet. Short ones suit small pictures, long ones large pictures and later rounds.</summary>
    Dictionary<string, double> Worths(int round, Picture picture)
    {
        // Mirroring keeps the name, so boards of the mirrored picture count here too.
        var before = made.Where(draft => draft.Picture.Name == picture.Name).SelectMany(draft => draft.Board.Paths.Keys).CountBy(word => word).ToDictionary();
        // What each letter adds: -0.8 for 8 tiles in round 0, nothing for 16, and 0.3 from 19
        // tiles on. Later rounds add 0.2, then 0.4.
        var length = Math.Min(0.3, picture.Tiles.Length / 10.0 - 1.6) + Math.Min(round, 2) * 0.2;
        // In round 1, with 20 tiles, an own four-letter word used once before, on this picture, is
        // worth 7 + 4 * 0.5 - 0.35 - 3 = 5.65. From round 3 on, each use elsewhere weighs less,
        // since words must repeat by then.
        return words.ToDictionary(word => word, word =>
            (picture.Words.Contains(word) ? 7 : 3) + word.Length * length - used.GetValueOrDefault(word) * 0.35 * Math.Min(1, 3.0 / (round + 1)) - Math.Min(before.GetValueOrDefault(word), 2) * 3);
    }

    /// <summary>Lays words, each from the open tile that is hardest to reach and through other open tiles where it can; a long one first.</summary>
    static Draft? Fill(Picture picture, ILookup<int, string> words, Dictionary<string, double> worth, Random random)
    {
        const int shortest = 3, patience = 30, fewest = 3, roomy = 12, firstLength = 5;
        var letters = new Dictionary<Place, char>();
        var laid = new List<string>();
        for (var tries = 0; letters.Count < picture.Tiles.Length; tries++)
        {
            // Laid words count as tries too, so a draft gets thirty paths in all before it is
            // given up.
            if (tries == patience)
                return null;
            // The loop's condition guarantees an open tile here. Starting where few open
            // neighbours remain keeps corners from being cut off; the random part makes the seeds
            // differ.
            var path = new List<Place> { picture.Tiles.Where(tile => !letters.ContainsKey(tile)).MinBy(tile => Open(tile) + random.NextDouble() * 2) };
            // Next excludes its upper bound, so lengths run from 3 to 7, or from 5 for the first
            // word on more than 12 tiles. A covered tile weighs as much as an open one with five
            // open neighbours, so paths cross laid words mainly when little else is near. A path
            // with nowhere to go stays short.
            for (var length = random.Next(laid.Count == 0 && picture.Tiles.Length > roomy ? firstLength : shortest, Longest + 1); path.Count < length;)
                if (picture.Near[path[^1]].Except(path).ToList() is { Count: > 0 } next)
                    path.Add(next.MinBy(tile => (letters.ContainsKey(tile) ? 5 : Open(tile)) + random.NextDouble() * 4));
                else
                    break;
            // Lets the tile that is hard to reach be the end of a word as well as its start.
            if (random.Next(2) == 0)
                path.Reverse();
            // Open tiles give the character 0, which Fits takes as free.
            var given = path.Select(tile => letters.GetValueOrDefault(tile)).ToArray();
            // When no word fits, DefaultIfEmpty supplies a pair whose Word is null, and the next
            // try begins with the letters unchanged.
            var best = words[path.Count].Where(word => Fits(word, given) && !laid.Exists(other => AreAlike(word, other)))
                .Select(word => (Word: word, Worth: worth[word] + random.NextDouble() * 5)).DefaultIfEmpty().MaxBy(word => word.Worth).Word;
            if (best == null)
                continue;
            laid.Add(best);
            foreach (var (tile, letter) in path.Zip(best))
                letters[tile] = letter;
        }
        // The empty lists only carry the words; Complete has the ways found. Worth is the plain
        // average here and is reckoned anew there.
        return laid.Count < fewest ? null
            : new(picture, new(picture.Name, picture.Width, picture.Height, letters, laid.ToDictionary(word => word, _ => new List<Place[]>())), laid.Average(word => worth[word]));

        int Open(Place tile) => picture.Near[tile].Count(near => !letters.ContainsKey(near));
    }

    static bool Fits(string word, char[] given)
    {
        for (var at = 0; at < given.Length; at++)
            if (given[at] != 0 && given[at] != word[at])
                return false;
        return true;
    }

    /// <summary>
    /// The &amp;&amp; binds tighter than ||, and its length checks guard the slices. CARD and CAR
    /// are alike, and so are PLANT and PLANE by their first four letters.
    /// </summary>
    static bool AreAlike(string a, string b) => a.Contains(b) || b.Contains(a) || a.Length > 3 && b.Length > 3 && a[..4] == b[..4];

    /// <summary>Finds all ways to each word, and more good words that hide on the board; none when one can read an ugly word straight on.</summary>
    Draft? Complete(Draft draft, Dictionary<string, double> worth)
    {
        var board = draft.Board;
        // Lines yields at most seven letters from each tile, so an avoided word is noticed at any
        // start but only up to that length.
        if (board.Lines(Longest).Any(line => avoid.Any(line.StartsWith)))
            return null;
        // With builds a new dictionary, so the words added below don't reach the draft's own
        // board.
        board = board.With(board.Paths.Keys);
        // The best words are tried first, until there are two for every five letters, within 3 and
        // 10: 20 letters allow 8 words, 8 letters 3.
        foreach (var word in words.Where(word => worth[word] > 2).OrderByDescending(word => worth[word]))
            if (board.Paths.Count < Math.Clamp(board.Letters.Count * 2 / 5, 3, 10) && !board.Paths.Keys.Any(other => AreAlike(word, other)) && board.Find(word) is { Count: > 0 } found)
                board.Paths[word] = found;
        // Dividing by one more than the count favours boards with more words: two words worth 6
        // give 4, five give 5.
        return board.Paths.Count > MostWords || board.Paths.Values.Any(found => found.Count > MostWays) ? null
            : draft with { Board = board, Worth = board.Paths.Keys.Sum(word => worth[word]) / (board.Paths.Count + 1) };
    }

    /// <summary>Waves of five: a charming picture first, so that it follows the hardest, then ever harder ones. After the first round, simple and fine pictures mix.</summary>
    static IEnumerable<Draft> Waves(Draft[] round, int number)
    {
        const int wave = 5;
        // Both divisions round up. Twelve drafts make 3 waves and a half of 6, so later rounds are
        // ordered 0, 6, 1, 7, 2, 8 and so on.
        var (waves, half) = ((round.Length + wave - 1) / wave, (round.Length + 1) / 2);
        var order = number == 0 ? round : [.. round.Index().OrderBy(draft => draft.Index % half).Select(draft => draft.Item)];
        var charming = order.Where(draft => draft.Picture.IsCharming).ToList();
        // Spreads the openers evenly: of 5 charming drafts, 3 waves take 0, 1 and 3. There must be
        // as many charming ones as waves, or one would open two of them.
        var firsts = Enumerable.Range(0, waves).Select(place => charming[place * charming.Count / waves]).ToList();
        var others = order.Except(firsts).ToList();
        return firsts.SelectMany((first, place) => others.Skip(place * (wave - 1)).Take(wave - 1).OrderBy(draft => draft.Hardness).Prepend(first));
    }

    static IEnumerable<Board> FirstBoards()
    {
        foreach (var lesson in Lessons.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            // The letters fill a square of two by two, row by row, and the words start after the
            // colon. All four tiles touch, so any order of them is a way.
            var letters = new Dictionary<Place, char> { [(0, 0)] = lesson[0], [(1, 0)] = lesson[1], [(0, 1)] = lesson[2], [(1, 1)] = lesson[3] };
            var board = new Board("-", 2, 2, letters, []).With(lesson[5..].Split(','));
            board.Prove(Orders);
            yield return board;
        }
    }
}
