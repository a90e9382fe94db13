using Game;

namespace CrosswordCreator.Crossword;

/// <summary>Lays words out across and down so that they hang together. Each run comes out differently and may fail: run it again.</summary>
public sealed class CrosswordGenerator(Random? random = null)
{
    readonly Random random = random ?? Random.Shared;
    Crossword _board = new(1, 1);

    /// <summary>Whether the last run placed every word.</summary>
    public bool usedAllWords => droppedWords.Count == 0;

    public List<string> droppedWords { get; } = [];

    public Crossword GetBoard() => _board;

    /// <param name="words">Comes back shuffled.</param>
    public void Generate(List<string> words, int maxWidth, int maxHeight)
    {
        _board = new(maxWidth, maxHeight, random);
        words.Shuffle(random);
        GenCrossword(new(words));
        _board.Trim();
    }

    /// <summary>A word that fits nowhere waits until all others had their turn; the first to fail again ends the run.</summary>
    void GenCrossword(Queue<string> order)
    {
        droppedWords.Clear();
        var failures = 0;
        while (order.Count > 0 && droppedWords.Count == 0 && _board.HasAvailableCrosspoints())
        {
            var word = order.Dequeue();
            if (_board.AddWord(word))
                failures = 0;
            else if (order.Count < failures)
                droppedWords.Add(word);
            else
            {
                order.Enqueue(word);
                failures++;
            }
        }
        droppedWords.AddRange(order);
    }
}
