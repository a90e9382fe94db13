namespace Content.Words;

/// <summary>The words that no player's name may contain.</summary>
public sealed class ObjectionableMaker : Maker
{
    /// <summary>Shorter ones stand inside too many innocent names.</summary>
    const int ShortestWord = 4;

    /// <summary>Words of these lists are likely in names.</summary>
    const int LargestUsualSize = 55;

    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var usual = Lexicon.Of(workspace).Words.Values.Where(word => word.Size <= LargestUsualSize).Select(word => word.Text).ToList();
        var words = new WordChoices(workspace).Offensive.AsParallel()
            .Where(word => word.Length >= ShortestWord && !usual.Exists(innocent => innocent.Contains(word, StringComparison.Ordinal)))
            .Order(StringComparer.Ordinal);
        workspace.Write("data/objectionables.txt", string.Join('\n', words));
    }
}
