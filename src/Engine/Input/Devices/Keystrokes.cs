using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Joins what the window library keeps apart: the keys that went down since the last frame, and the letters that they wrote. So keys and
/// letters keep their order even in a slow frame.
/// </summary>
static class Keystrokes
{
    static readonly (Key Key, KeyboardKey[] On)[] Keys = [.. Enum.GetValues<Key>().Select(key => (key, On(key)))];

    /// <param name="struck">Each as often as it went down.</param>
    /// <param name="letters">A key that was held has written several.</param>
    public static void Tell(InputState state, IReadOnlyList<KeyboardKey> struck, IReadOnlyList<Rune> letters)
    {
        if (struck.Count == 0 && letters.Count == 0)
            return;
        var (text, written, writing) = (new StringBuilder(), 0, struck.Count(Writes));
        foreach (var code in struck)
        {
            // Each key has written one letter, and the last key all that are left.
            for (var due = !Writes(code) ? 0 : --writing == 0 ? letters.Count - written : 1; due > 0 && written < letters.Count; due--)
                text.Append(letters[written++]);
            foreach (var (key, on) in Keys)
                if (on.Contains(code))
                {
                    state.Keys[key] = true;
                    state.Strikes.Add(new(key, text.Length));
                }
        }
        while (written < letters.Count)
            text.Append(letters[written++]);
        state.Text = text.ToString();
    }

    /// <summary>Notes the keys that are down now.</summary>
    public static void Hold(InputState state)
    {
        foreach (var (key, on) in Keys)
            foreach (var code in on)
                state.Keys[key] |= Raylib.IsKeyDown(code);
    }

    /// <summary>Letters, digits and signs, also those of the number pad.</summary>
    static bool Writes(KeyboardKey code) => code is >= KeyboardKey.Space and < KeyboardKey.Escape or >= KeyboardKey.Kp0 and <= KeyboardKey.KpEqual and not KeyboardKey.KpEnter;

    static KeyboardKey[] On(Key key) => key switch
    {
        >= Key.Digit0 and <= Key.Digit9 => [KeyboardKey.Zero + (key - Key.Digit0), KeyboardKey.Kp0 + (key - Key.Digit0)],
        Key.Shift => [KeyboardKey.LeftShift, KeyboardKey.RightShift],
        Key.Control => [KeyboardKey.LeftControl, KeyboardKey.RightControl],
        Key.Alt => [KeyboardKey.LeftAlt, KeyboardKey.RightAlt],
        Key.Command => [KeyboardKey.LeftSuper, KeyboardKey.RightSuper],
        Key.Enter => [KeyboardKey.Enter, KeyboardKey.KpEnter],
        Key.Plus => [KeyboardKey.Equal, KeyboardKey.KpAdd],
        Key.Minus => [KeyboardKey.Minus, KeyboardKey.KpSubtract],
        _ => [Enum.Parse<KeyboardKey>(key.ToString())],
    };
}
