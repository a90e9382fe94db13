namespace Game;

public static partial class Look
{
    /// <summary>Sheets of which one is seen, with a row of tabs above. The first opens; a sheet is built when it is first seen.</summary>
    public static SceneObject Tabs(float width, params IReadOnlyList<Tab> tabs)
    {
        const float height = 108, gap = 14;
        var row = new SceneObject("tabs") { new Row { Spacing = gap } };
        var sheets = new SceneObject("sheet").Fill(0, height + 30);
        var (buttons, built) = (new List<PushButton>(), new SceneObject?[tabs.Count]);
        foreach (var tab in tabs)
        {
            var push = Push(tab.Name, Localization.Localize(tab.Key, tab.Text), Tone.Dim, (width - gap * (tabs.Count - 1)) / tabs.Count, height);
            var index = buttons.Count;
            push.Clicked = () => Open(index);
            buttons.Add(push);
            row.Add(push);
        }
        WriteAlike([.. buttons]);
        row.Pivot = new(0.5f, 1);
        Open(0);
        return new SceneObject("Tabs") { row.At(0, 0, Anchors.Top), sheets }.Fill();

        void Open(int index)
        {
            if (built[index] == null)
                sheets.Add(built[index] = tabs[index].Sheet());
            for (var i = 0; i < tabs.Count; i++)
            {
                built[i]?.Active = i == index;
                buttons[i].Object.Paint(i == index ? Tone.Action : Tone.Dim);
            }
        }
    }
}

/// <param name="Key">Of the text on it.</param>
public sealed record Tab(string Name, string Key, string Text, Func<SceneObject> Sheet);
