/*
 * Hands saving to an EasySaver built around this player; BuildReflectedLists must run before Save
 * or AddHardSaves, which use that saver.
 */
namespace Game;

/// <summary>The player of the crossword titles.</summary>
public class WordPlayer : Player
{
    EasySaver<WordPlayer> mySaver = null!;

    public override void BuildReflectedLists() => mySaver = new(this);

    public override void Save() => mySaver.SoftSave();

    public override void AddHardSaves(ref Dictionary<string, object?> record) => mySaver.AddHardSavesToDictionary(ref record);
}
