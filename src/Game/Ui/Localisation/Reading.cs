namespace Game;

public static class Reading
{
    /// <summary>
    /// Seconds in which a text can be read: three words a second, after a breath. In scripts where a sign is a word by itself, it counts for
    /// several letters.
    /// </summary>
    public static float ReadingTime(this string text) => .9f + text.Sum(letter => letter > '\u2E80' ? 3 : 1) / 17f;
}
