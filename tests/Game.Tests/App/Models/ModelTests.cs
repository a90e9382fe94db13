/*
 * Checks how marked members travel between objects, JSON and the stored preferences. The models at
 * the top carry a server name and a short local name for each marked field, and the tests push
 * them through `Encode`, `Decode` and `Merge`. `Keeper` does the same for `EasySaver`, which
 * writes to a dictionary or to `Preferences`. The last tests read loosely typed JSON through
 * `JsonDictionary`, built by the `Dictionary` helper at the end.
 */
using System.Collections;
using varnholt.storage;

namespace Game.Tests;

public sealed class ModelTests : GameWorld
{
    class Club : EncodableModel
    {
        [EncodeToSource("club_name", "n")] public string name = "none";
        [EncodeToSource("club_size", "s")] public int size = 1;
        [EncodeToSource("cost", "c")] public decimal cost = 0;
        [EncodeToSource("stages", "t")] public IDictionary? stages = null;
        /// <summary>
        /// Has no attribute, so it must be missing from the keys that `Encode` returns.
        /// </summary>
        public int unmarked = 3;
    }

    sealed class Challenge : EncodableModel
    {
        [EncodeToSource("days", "days")] public List<int> days = [7];
        [EncodeToSource("costs", "costs")] public decimal[] costs = [];
        [EncodeToSource("rows", "rows")] public List<string[]> rows = [];
    }

    /// <summary>
    /// Inherits four marked fields, yet its encoding holds just `rank`: a model encodes the fields
    /// its own class declares.
    /// </summary>
    sealed class OwnClub : Club
    {
        [EncodeToSource("rank", "r")] public int rank = 0;
    }

    sealed class Keeper
    {
        [HardSaved("list"), SoftSaved("soft_list")] readonly List<int> list = [1, 2, 3];
        [SoftSaved("level")] public int Level { get; set; } = 4;
        [SoftSaved("seen"), HardSaved("seen")] public bool seen = true;
        [SoftSaved("speed")] public float speed = 1.5f;
        [SoftSaved("title"), HardSaved("title")] public string? title = null;
        public int Count => list.Count;
    }

    [Fact]
    public void A_model_uses_the_names_of_each_side()
    {
        var club = new Club { name = "Owls", size = 5 };
        Assert.Equal(["club_name", "club_size", "cost", "stages"], club.Encode(EncodableModel.TemplateModel.Server).Keys);
        Assert.Equal("Owls", club.Encode(EncodableModel.TemplateModel.PlayerPrefs)["n"]);
        Assert.Equal(["rank"], new OwnClub().Encode(EncodableModel.TemplateModel.Server).Keys);
    }

    /// <summary>
    /// Numbers may come quoted. A value that doesn't convert leaves the field as it was: "many"
    /// keeps size 1, and the list `[]` is no dictionary, so `stages` stays null. `name` is in none
    /// of the inputs and keeps "none".
    /// </summary>
    [Theory]
    [InlineData("""{ "club_size": 12, "cost": 2.5, "stages": { "a": 1 } }""", 12, "2.5", true)]
    [InlineData("""{ "club_size": "12", "cost": "2.5", "stages": [] }""", 12, "2.5", false)]
    [InlineData("""{ "club_size": "many", "cost": 3 }""", 1, "3", false)]
    public void Decoding_takes_what_fits_and_keeps_the_rest(string json, int size, string cost, bool hasStages)
    {
        var club = new Club();
        club.Decode((IDictionary)Json.Read(json)!, EncodableModel.TemplateModel.Server);
        Assert.Equal(("none", size, decimal.Parse(cost), hasStages), (club.name, club.size, club.cost, club.stages != null));
    }

    [Fact]
    public void Lists_take_the_type_of_their_field()
    {
        var challenge = new Challenge();
        // Each element is converted to the element type of the field: "2" and 3.0 become ints,
        // "1,000" becomes 1000 with its comma read as a thousands separator, and the number 1
        // becomes the text "1".
        challenge.Decode((IDictionary)Json.Read("""{ "days": [1, "2", 3.0], "costs": [2.5, "1,000"], "rows": [["a", 1], []] }""")!, EncodableModel.TemplateModel.Server);
        Assert.Equal([1, 2, 3], challenge.days);
        Assert.Equal([2.5m, 1000], challenge.costs);
        Assert.Equal([["a", "1"], []], challenge.rows);
        // One bad element rejects the whole list, so `days` keeps its three old items instead of
        // shrinking to one. A bare 3 is no list, so `costs` keeps its two.
        challenge.Decode((IDictionary)Json.Read("""{ "days": [1, "many"], "costs": 3 }""")!, EncodableModel.TemplateModel.Server);
        Assert.Equal((3, 2), (challenge.days.Count, challenge.costs.Length));
    }

    [Fact]
    public void Only_the_same_class_merges()
    {
        var club = new Club();
        // An `OwnClub` is a `Club` to the compiler, but the merge compares the exact class and
        // takes nothing from it.
        club.Merge(new OwnClub { name = "Other" });
        Assert.Equal("none", club.name);
        club.Merge(new Club { name = "Same" });
        Assert.Equal("Same", club.name);
    }

    [Fact]
    public void Marked_members_go_to_the_server_as_text_and_to_the_store_by_type()
    {
        var saver = new EasySaver<Keeper>(new());
        var record = new Dictionary<string, object?> { ["seen"] = "old" };
        saver.AddHardSavesToDictionary(ref record);
        // The old "seen" is overwritten, null becomes an empty text, and `level` and `speed` are
        // left out because they carry no `HardSaved`.
        Assert.Equal(new() { ["seen"] = "True", ["list"] = "[1,2,3]", ["title"] = "" }, record);

        saver.SoftSave();
        // Int and float keep their type in the store, while bool and list go in as text. The
        // fallback "x" isn't returned for `title`, so null was stored as an empty entry and not
        // skipped.
        Assert.Equal((4, "True", 1.5f, "[1,2,3]", ""), (Preferences.GetInt("level"), Preferences.GetText("seen"), Preferences.GetFloat("speed"), Preferences.GetText("soft_list"), Preferences.GetText("title", "x")));
    }

    /// <summary>
    /// 12.0 counts as whole, but 2.5 gives the default and two log lines. Null gives the default
    /// silently.
    /// </summary>
    [Theory]
    [InlineData("12", 12, 0)]
    [InlineData("\"12\"", 12, 0)]
    [InlineData("12.0", 12, 0)]
    [InlineData("2.5", 7, 2)]
    [InlineData("null", 7, 0)]
    public void A_whole_number_is_read_through_its_text(string json, int expected, int lines)
    {
        var logged = 0;
        void Count(LogEntry entry) => logged++;
        Log.Written += Count;
        Assert.Equal(expected, Dictionary($$"""{ "n": {{json}} }""").getInt("n", 7));
        Log.Written -= Count;
        Assert.Equal(lines, logged);
    }

    [Fact]
    public void Values_of_the_wrong_kind_read_as_defaults()
    {
        var values = Dictionary("""{ "on": "TRUE", "off": 0, "word": "yes", "list": [1], "empty": "", "null": null }""");
        Assert.Equal((true, false, false), (values.getBool("on"), values.getBool("off"), values.getBool("word")));
        // A list read as a JSON dictionary gives an empty one, while an absent key gives null;
        // `getDictionary` gives null for the list too.
        Assert.Equal("{}", values.getJsonDictionary("list")?.ToString());
        Assert.Null(values.getJsonDictionary("absent"));
        Assert.Null(values.getDictionary("list"));
        // `getString` replaces null but lets an empty text through; `getSafeString` replaces the
        // empty text as well.
        Assert.Equal(("x", "x", ""), (values.getString("null", "x"), values.getSafeString("empty", "x"), values.getString("empty", "x")));
        Assert.Equal(1.5m, Dictionary("""{ "n": "1.5" }""").getDecimal("n", 0));
    }

    [Fact]
    public void Seconds_are_cut_toward_zero()
    {
        Assert.Equal(59, JsonDictionary.TotalSeconds(DateTime.UnixEpoch.AddSeconds(59.9)));
        // Rounding down would give -2 here.
        Assert.Equal(-1, JsonDictionary.TotalSeconds(DateTime.UnixEpoch.AddSeconds(-1.9)));
        Assert.Equal(DateTime.UnixEpoch.AddMilliseconds(1500), JsonDictionary.ConvertToUTC(1.5m));
    }

    static JsonDictionary Dictionary(string json) => new((IDictionary)Json.Read(json)!);
}
