using System.Numerics;

namespace Engine;

/// <summary>Tweens of what only interfaces have.</summary>
public static class UiTweens
{
    /// <summary>Counts from the percentage that the label shows to another.</summary>
    public static Tween<int> PercentTo(this Label label, int percent, float duration) =>
        new(label, () => int.Parse(label.Text.Trim('%')), value => label.Text = $"{value}%", percent, duration);

    /// <summary>Writes a text letter by letter.</summary>
    public static Tween<int> TypeTo(this Label label, int characters, float duration) =>
        new Tween<int>(label, () => Math.Min(label.ShownCharacters, label.Layout.CharacterCount), value => label.ShownCharacters = value,
            characters, duration).Ease(Ease.Linear);
}
