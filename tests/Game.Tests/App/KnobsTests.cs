/*
 * Checks how the knobs built into Resources combine with those from a server's answer. The
 * constructor writes a knobs.json to a temporary folder and points Resources.Root at it. Answer
 * hands a reply to one StorageManager and Load reads through a new one, so a change is seen only
 * if it was stored.
 */
using System.Collections;
using Engine;
using varnholt.storage;

namespace Game.Tests;

public sealed class KnobsTests : GameWorld
{
    /// <summary>
    /// Field initializers run before the constructor's body, so root holds the earlier value that
    /// Dispose puts back.
    /// </summary>
    readonly string root = Resources.Root, folder = Directory.CreateTempSubdirectory().FullName;

    public KnobsTests()
    {
        Directory.CreateDirectory(folder + "/data/a/b");
        File.WriteAllText(folder + "/data/a/b/knobs.json", """{ "version": 3, "gameplay": { "a": 5, "b": 6 }, "sales_logic": { "x": 1 }, "extra": { "enabled": false } }""");
        Resources.Root = folder;
    }

    static KnobsModel Load(string path = "a/b")
    {
        var storage = new StorageManager(path);
        storage.initialize(new() { ["knobs"] = typeof(KnobsModel) });
        return storage.getKnobs();
    }

    /// <summary>
    /// A JSON array is no IDictionary, so for "[]" the cast hands over null.
    /// </summary>
    static void Answer(string json) => new StorageManager("").OnDataUpdate(Json.Read(json) as IDictionary);

    [Fact]
    public void The_servers_copy_of_a_knob_replaces_the_built_in_one_whole_and_stays()
    {
        Assert.Equal((3, 5), (Load().version, Load().getGameplayKnobs()!.getInt("a", 0)));
        Answer("""{ "meta": { "versions": {} }, "data": { "knobs": { "gameplay": { "a": 1 }, "extra": { "enabled": true } } } }""");
        Answer("""{ "meta": { "versions": {} }, "data": { "knobs": { "word_gameplay": [] } } }""");

        var knobs = Load();
        // The server's gameplay has no b, and the built-in 6 isn't mixed in, so the default 0
        // comes back. The second answer leaves gameplay as the first one set it.
        Assert.Equal((1, 0), (knobs.getGameplayKnobs()!.getInt("a", 0), knobs.getGameplayKnobs()!.getInt("b", 0)));
        Assert.Empty(knobs.getWordGameplayKnobs()!.getData());
        // No answer named sales_logic, so the built-in one stays.
        Assert.Equal(1, new JsonDictionary(knobs.getSalesLogic()).getInt("x", 0));
        // The answer said true, but for this knob the built-in false still holds.
        Assert.False(knobs.isFeatureEnabled("extra"));
        Assert.Null(knobs.getInstallRecapture());
    }

    /// <summary>
    /// In turn: no versions in meta, meta not an object, knobs not an object, and no object at all.
    /// The built-in 5 must survive each.
    /// </summary>
    [Theory]
    [InlineData("""{ "meta": {}, "data": { "knobs": { "gameplay": { "a": 1 } } } }""")]
    [InlineData("""{ "meta": 1, "data": { "knobs": { "gameplay": { "a": 1 } } } }""")]
    [InlineData("""{ "meta": { "versions": {} }, "data": { "knobs": 7 } }""")]
    [InlineData("[]")]
    public void Other_answers_change_nothing(string json)
    {
        Answer(json);
        Assert.Equal(5, Load().getGameplayKnobs()!.getInt("a", 0));
    }

    [Fact]
    public void Without_built_in_knobs_only_the_update_prompt_is_found()
    {
        Answer("""{ "meta": { "versions": {} }, "data": { "knobs": { "gameplay": { "a": 1 }, "update_prompt": { "a": 2 } } } }""");
        // No file lies under this path, so the gameplay from the answer isn't found either and the
        // version is 0.
        var knobs = Load("nowhere");
        Assert.Null(knobs.getGameplayKnobs());
        Assert.Equal((2, 0), (knobs.getUpdatePromptConfiguration()!.getInt("a", 0), knobs.version));
    }

    public override void Dispose()
    {
        // Root is static, so later tests would otherwise look in a deleted folder.
        Resources.Root = root;
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }
}
