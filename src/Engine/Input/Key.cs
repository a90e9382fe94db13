namespace Engine;

public enum Key
{
    None, Escape, Enter, Tab, Backspace, Delete, Space, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

/// <summary>A key that went down, or repeats while it is held. Command stands for Control, or the command key of a Mac.</summary>
public readonly record struct KeyPress(Key Key, bool Shift = false, bool Command = false);

/// <summary>Takes the keyboard while its object is the <see cref="Selection"/>.</summary>
public interface IKeyInput
{
    void OnKey(KeyPress press);
    void OnText(string text);
}
