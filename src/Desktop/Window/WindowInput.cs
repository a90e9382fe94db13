/*
 * Translates SDL's window events into calls to the engine's pointer, keys and loop. Handle takes
 * one event at a time, while OfferKeyboard is called apart from events to bring SDL's text input
 * in line with what the engine wants. The field isPressed remembers a left press not yet ended, so
 * that a release the window missed can be made up for by LetGo.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Passes what the window hears on to the engine.</summary>
sealed unsafe class WindowInput(SDL_Window* window)
{
    bool isPressed;

    public void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Pointer.Move(ToPixels(e.motion.x, e.motion.y));
                // Motion without the left button held, though a press is still open, shows that
                // its release was missed.
                if ((e.motion.state & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) == 0)
                    LetGo();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                isPressed = true;
                Pointer.Press(ToPixels(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                isPressed = false;
                Pointer.Release(ToPixels(e.button.x, e.button.y));
                // SDL reports a touch as a mouse too, but a lifted finger hovers nowhere, so the
                // pointer has to leave after the release.
                if (e.button.which == SDL_TOUCH_MOUSEID)
                    Pointer.Leave();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointer.Scroll(new(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Pointer.Leave();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Keys.Press(KeyMap.ToPress(e.key));
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Keys.Release(KeyMap.ToKey(e.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Keys.Type(Marshal.PtrToStringUTF8((nint)e.text.text) ?? "");
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Keys.LetGo();
                Loop.SetFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Loop.SetFocus(true);
                // The button may have come up over another window, and no motion need follow, so
                // the state is asked for here.
                if ((SDL_GetGlobalMouseState(null, null) & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) == 0)
                    LetGo();
                break;
        }
    }

    /// <summary>Asks the system for typed text, with its own keyboard or input method, while something on the screen takes it.</summary>
    public void OfferKeyboard()
    {
        // Comparing with SDL's own state makes repeated calls cheap: input is started or stopped
        // just when the two differ.
        if (Keys.AreWanted == (bool)SDL_TextInputActive(window))
            return;
        if (Keys.AreWanted)
            SDL_StartTextInput(window);
        else
            SDL_StopTextInput(window);
    }

    /// <summary>The button was released where the window couldn't see it.</summary>
    void LetGo()
    {
        if (!isPressed)
            return;
        isPressed = false;
        // Cancelled, not released, since nobody knows where the button came up.
        Pointer.Cancel();
    }

    /// <summary>
    /// SDL gives positions in window units: at density 2, (100, 50) becomes (200, 100).
    /// </summary>
    Vector2 ToPixels(float x, float y) => new Vector2(x, y) * SDL_GetWindowPixelDensity(window);
}
