using System.Globalization;

namespace Game;

/// <summary>
/// The device's notifications as far as a computer has them. They are kept over restarts. When one is due the desktop shows it to a player who is elsewhere;
/// else it waits for the player in the game's own window.
/// </summary>
public sealed class Reminders : INativePlugin
{
    const string Saved = "pending_notifications";

    /// <summary>Between two, so that several that fall due together don't come at once.</summary>
    static readonly TimeSpan pause = TimeSpan.FromMinutes(10);

    /// <summary>A gift that nobody took comes again, but not for ever.</summary>
    static readonly TimeSpan missedGift = TimeSpan.FromMinutes(30);
    const int MostMissed = 3;

    List<Reminder>? pending;
    DateTime lastShown;
    bool isAway;

    static DateTime Now => DateTimeCheat.UtcNow;

    List<Reminder> Pending => pending ??=
        Json.Read<List<Reminder>>(Preferences.GetText(Saved))?.FindAll(kept => kept is { Title: not null, Message: not null, ExtraData: not null, Image: not null }) ?? [];

    public object? Call(string method, params object?[] arguments)
    {
        switch (method, arguments.Select(argument => argument as string ?? "").ToArray())
        {
            case ("initLocText", _):
                Scenes.Kept.Add(new SceneObject(nameof(Reminders)) { new ReminderWatch(this) });
                Loop.Resting += Check;
                Return();
                break;
            case ("postNotification", [var type, var title, var message, var seconds, _, var interval, var data, var image, _]):
                Add(new(Enum.Parse<NotificationType>(type), title, message, Now.AddSeconds(long.Parse(seconds)), long.Parse(interval), data, image));
                break;
            case ("cancelNotification", [var type, ..]):
                Remove(reminder => reminder.Type == Enum.Parse<NotificationType>(type));
                break;
            case ("disableNotifications", _):
                Remove(_ => true);
                break;
            case ("enableNotifications", _):
                break;
            case ("showNext", _):
                return ShowNext();
            case ("dueTimes", _):
                return Pending.ToLookup(reminder => reminder.Type, reminder => reminder.Due);
            case ("moveDue", [var type, var due]):
                Move(Enum.Parse<NotificationType>(type), DateTime.Parse(due, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind));
                break;
            case ("listPending", _):
                return string.Join("\n\n", Pending.OrderBy(reminder => reminder.Due).Select(reminder => $"{reminder.Due:yyyy-MM-dd HH:mm} UTC  {reminder.Type}\n{reminder.Title}: {reminder.Message}"));
            default:
                throw new MissingMethodException(nameof(Reminders), method);
        }
        return null;
    }

    internal void Leave() => isAway = true;

    internal void Return()
    {
        isAway = false;
        Remove(reminder => reminder.IsDoneByReturning(Now));
    }

    /// <summary>Shows what is due. Each is off the list before it is shown, so that none comes twice.</summary>
    internal void Check()
    {
        if (!isAway)
            Remove(reminder => reminder.Due <= Now && reminder.OnlyCallsBack);
        foreach (var late in Pending.FindAll(reminder => reminder.IsTooLate(Now)))
        {
            Remove(reminder => reminder == late);
            Repeat(late);
        }
        if ((Now - lastShown).Duration() < pause || !Pending.Exists(reminder => reminder.Due <= Now)
            || (isAway ? DesktopNotice.Show == null : !ReminderFlyout.HasRoom))
            return;
        var due = Pending.Where(reminder => reminder.Due <= Now).MinBy(reminder => reminder.Due)!;
        Pending.Remove(due);
        if (LocalNotificationsPlugin.OfficeHours(Now) is var morning && morning > Now)
            Pending.Add(due with { Due = morning });
        else
        {
            Repeat(due);
            Show(due);
        }
        Save();
    }

    /// <summary>For the debug panel: the next one of a type.</summary>
    void Move(NotificationType type, DateTime due)
    {
        if (Pending.Where(reminder => reminder.Type == type).MinBy(reminder => reminder.Due) is not { } next)
            return;
        Pending[Pending.IndexOf(next)] = next with { Due = due };
        Save();
    }

    void Repeat(Reminder due)
    {
        if (due.Again(Now) is { } next)
            Add(next);
    }

    /// <summary>For the debug panel: the earliest, whatever the time.</summary>
    bool ShowNext()
    {
        if (Pending.MinBy(reminder => reminder.Due) is not { } next)
            return false;
        Remove(reminder => reminder == next);
        Show(next);
        return true;
    }

    void Show(Reminder due)
    {
        lastShown = Now;
        if (isAway)
            DesktopNotice.Show!(due.Title, due.Message, Tapped);
        else
            Popups.Open(new ReminderFlyout { Shown = due, Tapped = Tapped, Missed = KeepGift });

        void Tapped() => OpenedLinks.Instance.NotificationTapped(due.ExtraData);

        void KeepGift()
        {
            if (due.HasGift && due.Missed + 1 < MostMissed)
                Add(due with { Due = Now + missedGift, Missed = due.Missed + 1 });
        }
    }

    void Add(Reminder reminder)
    {
        Pending.RemoveAll(reminder.Replaces);
        Pending.Add(reminder);
        Save();
    }

    void Remove(Predicate<Reminder> isOver)
    {
        if (Pending.RemoveAll(isOver) > 0)
            Save();
    }

    void Save() => Preferences.SetText(Saved, Json.Write(Pending));
}

/// <summary>Looks at the clock for the reminders, and knows whether the player is there.</summary>
sealed class ReminderWatch(Reminders reminders) : FrameSkipper
{
    protected override void UpdateLogic() => reminders.Check();

    protected override void OnFocus(bool focused) => Change(isHere: focused);
    protected override void OnPause(bool paused) => Change(isHere: !paused);

    void Change(bool isHere)
    {
        if (isHere)
            reminders.Return();
        else
            reminders.Leave();
    }
}
