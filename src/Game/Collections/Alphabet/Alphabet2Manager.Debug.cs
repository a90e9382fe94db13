/*
 * Shows the state of the letter tile and lets a tester win or place one, fill the box or complete
 * the collection. The shortcuts go through the same FillBox, Place and Put as normal play, and so
 * change the player's real progress.
 */
namespace Game;

/// <summary>For the debug panel.</summary>
public sealed partial class Alphabet2Manager
{
    internal string DebugTile => $"{letter} : {(letter.Length > 0 ? RarityOf(letter) : "None")}";

    internal Dictionary<string, object> GetLevelTracking => new() { ["level"] = lastLevel, ["rarity"] = lastRarity, ["collected"] = isCollected };

    /// <summary>As if its word had been found.</summary>
    internal void HackGetTile()
    {
        if (tile.Shown != null)
            tile.Win();
    }

    internal void HackAddTile()
    {
        if (HiddenTile.Board == null || tile.Shown != null)
            return;
        Player.ab_nextLevel = Math.Max(1, Player.ab_nextLevel);
        PlaceNew(isExtra: false);
    }

    internal void HackFillBox()
    {
        FillBox(BoxSize);
        Popups.Open(new AlphabetCollectionFlyout());
    }

    internal void HackComplete()
    {
        // Letters that a word already has go through Put as well and add to the collection bonus.
        foreach (var word in Words)
            for (var i = 0; i < word.Length; i++)
                Put(word, i);
        App.Player.SaveState();
    }

    internal int HackSample()
    {
        Progress.Clear();
        Player.ab_currentCollectionBonus = 0;
        var boxes = 0;
        // The limit ends the loop when the words can't be completed, for instance when there are
        // none.
        for (; !IsComplete && boxes < 10_000; boxes++)
        {
            FillBox(BoxSize);
            foreach (var place in Place(areLoose: false))
                Put(place.Word, place.Index);
        }
        // The last letters are already in the words and mustn't be placed again. Progress stays
        // complete, and the bonus from repeated letters remains.
        Player.ab_currentCollectionBox.Clear();
        Log.Warning($"Complete collection after {boxes} draws");
        return boxes;
    }
}
