namespace Game;

public static class LabelTexts
{
    /// <summary>Sets the object's label; nothing happens without one.</summary>
    public static void SetText(this SceneObject obj, string value) => obj.Get<Label>()?.SetText(value);

    public static void SetText(this Label objText, string value) => objText.Text = value;

    /// <summary>Minutes and seconds behind the prefix; whole hours aren't shown.</summary>
    public static void SetTimeText(this Label text, string preFix, int time) => text.Text = $"{preFix}{time / 60 % 60:D2}:{time % 60:D2}";
}
