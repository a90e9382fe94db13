/*
 * DisplayMessage creates the display from its template if there is none, then shows the text. One
 * routine at a time does the fading: in, wait, out, or only out when the message is tapped. Begin
 * stops the running one first, which is how a new message takes over from an old one.
 */
using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>A short message over everything, on every device. It makes itself when it is first needed.</summary>
public sealed class DebugMessageDisplay : Singleton<DebugMessageDisplay>
{
    const string Template = "prefabs/DebugMessageDisplay";
    const float FadeSeconds = 0.25f;

    public Label textMessage = null!;
    public OpacityGroup canvasGroup = null!;

    [Template(Template)]
    static SceneObject View(DebugMessageDisplay display)
    {
        display.textMessage = Pill("", 42, 0.9f, "message");
        (display.textMessage.Wraps, display.textMessage.Touchable) = (true, true);
        var message = display.textMessage.Object.At(0, 260, Anchors.Bottom);
        message.Add(display.canvasGroup = new OpacityGroup());
        message.Add(new Button { Clicked = display.OnClick });
        message.Width = 940;
        message.Active = false;
        // One above the other debug views, so the message covers them.
        return new SceneObject { new Canvas { Order = Depth.Debug + 1 }, display, message }.Fill();
    }

    /// <summary>Takes the place of an earlier message.</summary>
    public static void DisplayMessage(string msgTxt, float displayTime)
    {
        // Creating it must come before the call below, which drops the message if there is still
        // no instance.
        if (Instance == null && Templates.Find(Template) is { } template)
            Scenes.Kept.Add(template.Create());
        Instance?.Show(msgTxt, displayTime);
    }

    public void HideMessage() => Begin(Fade(1, 0));
    public void OnClick() => HideMessage();

    void Show(string text, float seconds)
    {
        textMessage.Text = text;
        // Needed before each fade in, since the last fade out switched the object off.
        canvasGroup.Object.Active = true;
        Begin(ShowFor(seconds));
    }

    void Begin(IEnumerator steps)
    {
        // Otherwise the timer of the earlier message would go on and hide the new one too soon.
        StopAllRoutines();
        StartRoutine(steps);
    }

    IEnumerator ShowFor(float seconds)
    {
        yield return Fade(0, 1);
        yield return Wait.Seconds(seconds);
        yield return Fade(1, 0);
    }

    IEnumerator Fade(float from, float to)
    {
        // With frames of 0.05 seconds each step is 0.2, so a fade in shows 0, 0.2, 0.4, 0.6 and
        // 0.8 before the line after the loop sets 1.
        for (float part = 0; part < 1; part += Clock.Delta / FadeSeconds)
        {
            canvasGroup.Alpha = from + (to - from) * part;
            yield return null;
        }
        canvasGroup.Alpha = to;
        // Switched off only after a fade to zero, so the faded message no longer takes taps.
        canvasGroup.Object.Active = to > 0;
    }
}
