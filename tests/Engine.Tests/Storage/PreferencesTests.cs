/*
 * Runs the static Preferences store on a real temporary folder: entries are set, the store is
 * opened anew, which stands in for a restart, and the values are read back. The store writes two
 * files, preferences.1 and preferences.2, and keeps copies by day in the subfolder "earlier". Many
 * tests harm one or both files between Close and Open and check which state comes back. The
 * constructor opens the store on a folder of the test's own, and Dispose closes it before that
 * folder is deleted.
 */
namespace Engine.Tests;

public sealed class PreferencesTests : World
{
    readonly TemporaryFolder folder = new();

    public PreferencesTests() => Preferences.Open(folder.Path);

    [Fact]
    public void Entries_outlive_the_process_with_their_types()
    {
        // The values are ones that a text format easily loses: the lowest int, a fraction without
        // an exact binary form, a text with a NUL and a surrogate pair, and a text that looks like
        // a number.
        Preferences.SetInt("int", int.MinValue);
        Preferences.SetFloat("float", 0.1f);
        Preferences.SetText("text", "a\0ß 😀");
        Preferences.SetText("12", "12");
        Preferences.SetInt("gone", 1);
        Frame();
        // A frame passes before the deletion, so it has to undo an entry that an earlier frame has
        // already dealt with, and that must still hold after opening anew.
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
        // Nothing is converted: the stored 5 reads neither as "5" nor as 5f, so the caller's
        // default comes back.
        Assert.Equal("none", Preferences.GetText("credits", "none"));
        Assert.Equal(2f, Preferences.GetFloat("credits", 2f));

        // Setting replaces the type along with the value, and the text "5" isn't parsed as a
        // number.
        Preferences.SetText("credits", "5");
        Assert.Equal(7, Preferences.GetInt("credits", 7));
    }

    [Fact]
    public void Deleting_all_holds_for_the_file_too()
    {
        Preferences.SetInt("old", 1);
        Frame();
        // Both calls fall into one frame, so their order counts: "new" has to outlive the deletion
        // that came just before it.
        Preferences.DeleteAll();
        Preferences.SetInt("new", 2);
        Frame();

        Preferences.Open(folder.Path);
        Assert.False(Preferences.Has("old"));
        Assert.Equal(2, Preferences.GetInt("new"));
    }

    [Theory]
    [InlineData("gone")]
    [InlineData("empty")]
    [InlineData("cut short")]
    [InlineData("overwritten")]
    [InlineData("without its first line")]
    [InlineData("of an earlier day")]
    [InlineData("a folder")]
    public void Damage_to_one_file_costs_nothing(string damage)
    {
        // Each of the two files takes its turn as the damaged one. Fill begins by deleting all
        // entries, so the second round doesn't build on the first.
        foreach (var file in Files)
        {
            // The text of a file before the changes below. Put back later, it is whole but out of
            // date, so the store has to prefer the other file.
            var earlier = Fill();
            Preferences.Open(folder.Path);
            Preferences.Delete("5");
            Preferences.SetText("new", "today");
            Preferences.Close();
            Damage(file, damage, earlier);

            // The next start has mended it, so that the other one can be spared.
            Preferences.Open(folder.Path);
            Preferences.Close();
            // With the spared file gone, what is read next can only come from the file that was
            // damaged and then mended.
            File.Delete(Files.Single(other => other != file));
            Preferences.Open(folder.Path);
            // 99 is the hundred entries of Fill without "5"; "new" lies outside the keys that
            // Count looks at.
            Assert.Equal((false, "today", "text 1", 99), (Preferences.Has("5"), Preferences.GetText("new"), Preferences.GetText("1"), Count()));
            // Damage that the other file makes good isn't reported, neither here nor as an error
            // in the log.
            Assert.False(Preferences.WereDamaged);
        }
        Assert.Empty(Errors);
    }

    [Fact]
    public void An_entry_that_neither_file_still_has_comes_from_an_earlier_day()
    {
        Fill();
        Preferences.Open(folder.Path);
        Preferences.SetText("1", "today");
        Preferences.SetText("2", "today");
        Preferences.Close();
        // Changes the value of "1" in both files by hand. The line still reads well, yet
        // "tomorrow" must not be taken for a stored value.
        foreach (var file in Files)
            File.WriteAllText(file, File.ReadAllText(file).Replace("1\ttoday", "1\ttomorrow"));

        Preferences.Open(folder.Path);
        // Recovery goes entry by entry: "1" falls back to the copy of the earlier day, while the
        // untouched "2" keeps the value of today.
        Assert.Equal(("text 1", "today", 100), (Preferences.GetText("1"), Preferences.GetText("2"), Count()));
        TakeDamage();
    }

    [Theory]
    [InlineData("gone")]
    [InlineData("cut short")]
    [InlineData("of an earlier day")]
    public void Without_both_files_the_latest_copy_holds(string damage)
    {
        // Writes the files while the store is still empty, so `first` is a whole file without
        // entries. As the "earlier day" case it must not win over the copy with its hundred
        // entries.
        Preferences.Flush();
        var first = File.ReadAllText(Files[0]);
        Fill();
        Preferences.Open(folder.Path);
        Preferences.SetText("1", "today");
        Preferences.Close();
        // One file is gone altogether and the other is harmed as the case says, so "today" is lost
        // and "text 1" has to come from the copy.
        File.Delete(Files[0]);
        Damage(Files[1], damage, first);

        Preferences.Open(folder.Path);
        Assert.Equal(("text 1", 100), (Preferences.GetText("1"), Count()));
        TakeDamage();
    }

    [Fact]
    public void Copies_of_days_that_a_wrong_clock_told_give_way_to_newer_ones()
    {
        Fill();
        var copies = Path.Combine(folder.Path, "earlier");
        var first = Assert.Single(Directory.GetFiles(copies));
        // Seven copies from the far future take the place of the real one. If the store only kept
        // the latest seven by name, the copy made today would be the one to go.
        for (var day = 1; day <= 7; day++)
            File.Copy(first, Path.Combine(copies, $"2999-01-0{day}"));
        File.Delete(first);

        Preferences.Open(folder.Path);
        Preferences.SetText("1", "today");
        Preferences.Close();
        // Seven from the future and the new one make eight, so one of the future has given way.
        Assert.Equal(7, Directory.GetFiles(copies).Length);
        Assert.True(File.Exists(first));
    }

    [Fact]
    public void What_cant_be_written_is_written_once_that_works()
    {
        // A plain file stands where a folder is needed, so "obstacle/Game" can't be made until the
        // file is deleted.
        var obstacle = Path.Combine(folder.Path, "obstacle");
        File.WriteAllText(obstacle, "");
        Preferences.Open(Path.Combine(obstacle, "Game"));
        Preferences.SetInt("level", 3);
        // Two frames pass but one error is expected: the trouble is logged once, not at each try,
        // and the value can still be read meanwhile.
        Frame(2);
        Assert.Equal(3, Preferences.GetInt("level"));
        Assert.NotNull(Preferences.Trouble);
        Assert.Contains("can't be written now", Assert.Single(Errors).Text);
        Errors.Clear();

        File.Delete(obstacle);
        // Closing tries once more to write what is still waiting; null says that nothing stands in
        // the way any longer.
        Assert.Null(Preferences.Close());
        Preferences.Open(Path.Combine(obstacle, "Game"));
        Assert.Equal(3, Preferences.GetInt("level"));
    }

    [Fact]
    public void Files_stay_small_however_much_is_written()
    {
        for (var i = 0; i < 3000; i++)
        {
            // 3000 texts of about 1000 characters are some 3 MB, far above the limit of 1 << 18 =
            // 262,144 bytes checked below, so old values have to be dropped from the files.
            Preferences.SetText("level", new string('x', 1000) + i);
            Preferences.Flush();
        }
        var more = 0;
        // The files needn't have shrunk at once, so small writes go on until both are below the
        // limit, for a minute at most.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Preferences.SetInt("more", ++more);
            Preferences.Flush();
            return Files.All(file => new FileInfo(file).Length < 1 << 18);
        }, 60_000));
        Preferences.Open(folder.Path);
        Assert.EndsWith("x2999", Preferences.GetText("level"));
    }

    [Fact]
    public void On_a_full_disk_the_files_are_begun_anew_in_their_own_room()
    {
        // The device isn't there on every system; without it the test ends early and counts as
        // passed.
        if (!File.Exists(FullDisk))
            return;
        Preferences.SetInt("first", 1);
        Preferences.Flush();
        var i = 0;
        // One is begun anew when the other has reached the disk, which may take its time.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            WriteWithoutRoom(new string('x', 1000) + ++i);
            Assert.Null(Preferences.Trouble);
            // 2000 texts of 1000 characters come to about 2 MB, so a file of at most 1 << 20 bytes
            // must have been begun anew. The lower bound of 1000 makes sure that it holds a text
            // again and wasn't caught empty.
            return i >= 2000 && Files.Min(file => new FileInfo(file).Length) is >= 1000 and <= 1 << 20;
        }, 60_000));
        Preferences.Open(folder.Path);
        Assert.EndsWith($"x{i}", Preferences.GetText("level"));
    }

    [Fact]
    public void On_a_full_disk_the_only_whole_file_is_left_as_it_is()
    {
        if (!File.Exists(FullDisk))
            return;
        Preferences.SetInt("first", 1);
        Preferences.Flush();
        // From here on the second file alone holds the entries. It can't be begun anew in place
        // without risking them, and a new file finds no room, so the store has to report trouble
        // in the end.
        File.Delete(Files[0]);
        var i = 0;
        Assert.True(SpinWait.SpinUntil(() =>
        {
            WriteWithoutRoom(new string('x', 1000) + i++);
            return Preferences.Trouble != null;
        }, 10_000));
        // At least 131,072 bytes are still there, so the file wasn't emptied to make room.
        Assert.InRange(new FileInfo(Files[1]).Length, 1 << 17, long.MaxValue);
        Errors.Clear();
    }

    [Fact]
    public void What_neither_file_could_take_is_never_said_to_be_written()
    {
        if (!File.Exists(FullDisk))
            return;
        Preferences.SetInt("first", 1);
        Preferences.Flush();
        // The files are lost one after the other. After the first the write still reaches the
        // second and Trouble stays null; after the second there is nowhere left to write, and
        // Trouble has to say so.
        foreach (var (file, isWritten) in Files.Zip([true, false]))
        {
            File.Delete(file);
            WriteWithoutRoom(file);
            Assert.Equal(isWritten, Preferences.Trouble == null);
        }
        Errors.Clear();
    }

    const string FullDisk = "/dev/full";

    /// <summary>A new file finds no room.</summary>
    void WriteWithoutRoom(string level)
    {
        // The store writes a new file under the name with ".new" first, and the link leads that to
        // the full device. Links are made only where none is left, since creating one over an
        // existing path throws.
        foreach (var file in Files.Where(file => !Path.Exists(file + ".new")))
            File.CreateSymbolicLink(file + ".new", FullDisk);
        Preferences.SetText("level", level);
        Preferences.Flush();
    }

    [Fact]
    public void The_database_of_earlier_versions_is_taken_over()
    {
        // The two files have to go, so that the database is the only source when the store opens.
        Preferences.Close();
        Array.ForEach(Files, File.Delete);
        SQLitePCL.Batteries_V2.Init();
        SQLitePCL.raw.sqlite3_open(Path.Combine(folder.Path, "preferences.db"), out var database);
        // The value column has no declared type, so SQLite keeps each value as integer, text or
        // real, and the entries can take their types from that.
        SQLitePCL.raw.sqlite3_exec(database, "CREATE TABLE entries (key TEXT PRIMARY KEY, value) WITHOUT ROWID; INSERT INTO entries VALUES ('level', 23), ('name', 'Anna'), ('speed', 0.5)");
        database.Dispose();

        // The second round shows that the entries are still there after the takeover itself.
        for (var i = 0; i < 2; i++)
        {
            Preferences.Open(folder.Path);
            Assert.Equal((23, "Anna", 0.5f), (Preferences.GetInt("level"), Preferences.GetText("name"), Preferences.GetFloat("speed")));
        }
    }

    string[] Files => [Path.Combine(folder.Path, "preferences.1"), Path.Combine(folder.Path, "preferences.2")];

    /// <summary>A hundred entries of an earlier day, whose copy is kept. Gives the text of a file then.</summary>
    string Fill()
    {
        // Needs an open store and leaves it closed, so callers open it again before they go on.
        Preferences.DeleteAll();
        for (var i = 0; i < 100; i++)
            Preferences.SetText($"{i}", $"text {i}");
        Preferences.Open(folder.Path);
        Preferences.Close();
        return File.ReadAllText(Files[0]);
    }

    static int Count() => Enumerable.Range(0, 100).Count(i => Preferences.Has($"{i}"));

    static void Damage(string file, string damage, string earlier)
    {
        // The text is read before the file is deleted, as several kinds of damage are made from
        // it. "overwritten" swaps 64 characters from position 1000 on and keeps the length;
        // "empty" ends in the last arm.
        var text = File.ReadAllText(file);
        File.Delete(file);
        if (damage == "a folder")
            Directory.CreateDirectory(file);
        else if (damage != "gone")
            File.WriteAllText(file, damage switch
            {
                "cut short" => text[..(text.Length / 2)],
                "overwritten" => text.Remove(1000, 64).Insert(1000, new('?', 64)),
                "without its first line" => text[(text.IndexOf('\n') + 1)..],
                "of an earlier day" => earlier,
                _ => "",
            });
    }

    /// <summary>
    /// For tests that expect a loss: it must show in WereDamaged and as exactly one error, which is
    /// then taken off the list.
    /// </summary>
    void TakeDamage()
    {
        Assert.True(Preferences.WereDamaged);
        Assert.Contains("damaged", Assert.Single(Errors).Text);
        Errors.Clear();
    }

    public override void Dispose()
    {
        // The store is static and would otherwise go on using files in a folder that is about to
        // be deleted.
        Preferences.Close();
        folder.Dispose();
        base.Dispose();
    }
}
