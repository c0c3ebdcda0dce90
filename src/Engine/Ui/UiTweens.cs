namespace Engine;

/// <summary>Tweens of what only interfaces have.</summary>
public static class UiTweens
{
    /// <summary>Writes a text letter by letter.</summary>
    public static Tween<int> TypeTo(this Label label, int characters, float duration) =>
        new Tween<int>(label, () => Math.Min(label.ShownCharacters, label.Layout.CharacterCount), value => label.ShownCharacters = value,
            characters, duration).Ease(Ease.Linear);
}
