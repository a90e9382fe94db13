namespace Engine.Tests;

public sealed class PreferencesTests : World
{
    readonly TemporaryFolder folder = new();

    string StoreFile => Path.Combine(folder.Path, "preferences.db");

    public PreferencesTests() => Preferences.Open(folder.Path);

    [Fact]
    public void Entries_outlive_the_process_with_their_types()
    {
        Preferences.SetInt("int", int.MinValue);
        Preferences.SetFloat("float", 0.1f);
        Preferences.SetText("text", "a\0ß 😀");
        Preferences.SetText("12", "12");
        Preferences.SetInt("gone", 1);
        Frame();
        Preferences.Delete("gone");
        Frame();

        Preferences.Open(folder.Path);
        Assert.Equal(int.MinValue, Preferences.GetInt("int"));
        Assert.Equal(0.1f, Preferences.GetFloat("float"));
        Assert.Equal("a\0ß 😀", Preferences.GetText("text"));
        Assert.Equal("12", Preferences.GetText("12"));
        Assert.False(Preferences.Has("gone"));
    }

    [Fact]
    public void An_entry_of_another_type_reads_as_the_default()
    {
        Preferences.SetInt("credits", 5);
        Assert.Equal("none", Preferences.GetText("credits", "none"));
        Assert.Equal(2f, Preferences.GetFloat("credits", 2f));

        Preferences.SetText("credits", "5");
        Assert.Equal(7, Preferences.GetInt("credits", 7));
    }

    [Fact]
    public void Deleting_all_holds_for_the_file_too()
    {
        Preferences.SetInt("old", 1);
        Frame();
        Preferences.DeleteAll();
        Preferences.SetInt("new", 2);
        Frame();

        Preferences.Open(folder.Path);
        Assert.False(Preferences.Has("old"));
        Assert.Equal(2, Preferences.GetInt("new"));
    }

    [Fact]
    public void A_damaged_file_is_set_aside_and_the_store_starts_anew()
    {
        Preferences.Close();
        File.WriteAllText(StoreFile, "no database");

        Preferences.Open(folder.Path);
        Assert.False(Preferences.Has("anything"));
        Assert.Contains("damaged", Assert.Single(Errors).Text);
        Assert.Equal("no database", File.ReadAllText(StoreFile + ".damaged"));

        Preferences.SetInt("new", 1);
        Preferences.Open(folder.Path);
        Assert.Equal(1, Preferences.GetInt("new"));
        Assert.Single(Errors);
    }

    [Fact]
    public void A_folder_that_cant_be_used_leaves_a_store_in_memory()
    {
        Preferences.Open(StoreFile);
        Preferences.SetInt("level", 3);
        Frame(2);
        Assert.Equal(3, Preferences.GetInt("level"));
        Assert.Single(Errors);
    }

    public override void Dispose()
    {
        Preferences.Close();
        folder.Dispose();
        base.Dispose();
    }
}
