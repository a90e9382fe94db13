using System.Collections;
using SkiaSharp;

namespace Game;

public enum UiLockedState { None = 0, Hidden = 1, Locked = 2, Unlocked = 3 }

/// <summary>
/// A feature's button in the lobby, as the feature stands: hidden, locked with the level that opens it, or open, with a mark where something waits.
/// </summary>
public sealed class UnlockableUIElement : Component
{
    const float TipSeconds = 3.5f;

    /// <summary>Of the largest letters: smaller ones aren't read.</summary>
    const float SmallestNote = 0.84f;

    public required LobbyButton Entrance { get; init; }
    public Button button = null!;
    public Image icon = null!;
    public Label caption = null!;
    public SceneObject lockImage = null!, newsMark = null!;

    DynamicToolTip? currentToolTip;

    Routine? opening;

    /// <summary>The latest one, and whether there is room for it.</summary>
    (string Text, bool Fits) note = ("", false);

    public UiLockedState State { get; private set; }

    /// <summary>The player hasn't been told yet that it is open.</summary>
    public bool IsNew => State == UiLockedState.Unlocked && Entrance.AnnouncedAs is { } key && Preferences.GetInt(key) == 0;

    /// <summary>Once for each install.</summary>
    public void Announce()
    {
        Preferences.SetInt(Entrance.AnnouncedAs!, 1);
        opening = StartRoutine(BreakOpen());
    }

    public void Refresh()
    {
        State = Entrance.StateInLobby;
        var isOpen = State == UiLockedState.Unlocked;
        Object.Active = State != UiLockedState.Hidden;
        newsMark.Active = isOpen && Entrance.HasNews?.Invoke() == true;
        lockImage.Active = State == UiLockedState.Locked || opening is { IsOver: false };
        icon.Sprite = Entrance.Shown;
        icon.Color = isOpen ? SKColors.White : Palette.SoftInk.Fade(0.5f);
        if (!isOpen)
            caption.Text = LevelOf(Entrance);
        else if (Entrance.Note?.Invoke() is not { } text || !TryShow(text))
            caption.Text = Entrance.Title;
    }

    /// <summary>Such as a club's name, where there is room for it.</summary>
    bool TryShow(string text)
    {
        if (text == note.Text && !note.Fits)
            return false;
        caption.Text = text;
        if (text != note.Text)
            note = (text, caption.FittedSize >= SmallestNote * caption.MaxSize);
        return note.Fits;
    }

    /// <summary>What a locked one says in place of its name.</summary>
    public static string LevelOf(LobbyButton entrance) => string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), entrance.UnlockLevel);

    protected override void OnCreated() => button.Clicked += Click;

    void Click()
    {
        Refresh();
        if (State == UiLockedState.Unlocked && Entrance.LacksInternet)
            Popups.Open(Message.InternetRequired());
        else if (State == UiLockedState.Unlocked)
            Entrance.Open();
        else if (State == UiLockedState.Locked && !currentToolTip.Exists())
            ShowTip(string.Format(Localization.Localize("unlock_tooltip", "Unlocks at level {0}"), Entrance.UnlockLevel));
    }

    /// <summary>The lock shakes and bursts before the player's eyes.</summary>
    IEnumerator BreakOpen()
    {
        var (spot, size) = (lockImage.Position, lockImage.Scale);
        lockImage.Active = true;
        yield return lockImage.ScaleTo(1.5f, 0.5f).Ease(Ease.OutBack);
        yield return lockImage.ShakeRotation(50, 0.4f, vibrato: 30);
        yield return Wait.Seconds(0.3);
        var burst = new Particles(ParticleEffects.StarBurst) { EndsObject = true };
        icon.Object.Add(new SceneObject("burst") { burst }.At(spot.X, spot.Y, Anchors.BottomRight));
        burst.Play();
        yield return lockImage.ScaleTo(0, 0.2f).Ease(Ease.InBack);
        (lockImage.Scale, lockImage.Active) = (size, false);
        yield return Wait.For(() => !Popups.AreShown);
        ShowTip(Entrance.Announcement ?? Localization.Localize("new_feature_unlocked_e_upper", "NEW FEATURE UNLOCKED!"));
    }

    /// <summary>Towards the screen's middle, clear of the other buttons.</summary>
    void ShowTip(string text)
    {
        var side = Screen.IsWide || Entrance.Place == LobbyPlace.Bar ? ToolTipSide.Above : Entrance.Place == LobbyPlace.Left ? ToolTipSide.Right : ToolTipSide.Left;
        currentToolTip = DynamicToolTip.Show(button.Object, text, side, TipSeconds);
    }
}
