using System.Numerics;

namespace Engine;

/// <summary>Tweens of what only interfaces have.</summary>
public static class UiTweens
{
    public static Tween<float> FillTo(this Image image, float fill, float duration) =>
        new(image, () => image.Fill, value => image.Fill = value, fill, duration);

    /// <summary>From 0 to 1, left to right and bottom to top.</summary>
    public static Tween<Vector2> ScrollTo(this ScrollView view, Vector2 position, float duration)
    {
        view.Stop();
        return new(view, () => view.Position, value => view.Position = value, position, duration);
    }

    /// <summary>Counts from the percentage that the label shows to another.</summary>
    public static Tween<int> PercentTo(this Label label, int percent, float duration) =>
        new(label, () => int.Parse(label.Text.Trim('%')), value => label.Text = $"{value}%", percent, duration);

    /// <summary>Writes a text letter by letter.</summary>
    public static Tween<int> TypeTo(this Label label, int characters, float duration) =>
        new Tween<int>(label, () => Math.Min(label.ShownCharacters, label.Layout.CharacterCount), value => label.ShownCharacters = value,
            characters, duration).Ease(Ease.Linear);
}
