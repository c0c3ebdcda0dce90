namespace Game;

/// <summary>Translates a label anew when the language changes, unless its text was replaced directly.</summary>
public sealed class KeyText : Component
{
    string _key = "", _shown = "";
    object[] _values = [];

    internal void Set(string key, object[] values)
    {
        (_key, _values) = (key, values);
        Show();
    }

    protected override void OnEnable()
    {
        Texts.LanguageChanged += Translate;
        Translate();
    }

    protected override void OnDisable() => Texts.LanguageChanged -= Translate;

    void Translate()
    {
        if (Node.Require<Label>().Text == _shown)
            Show();
    }

    void Show()
    {
        _shown = _values.Length == 0 ? _key.LocalizedOrTerm() : _key.LocalizedOrTerm(_values);
        Node.Require<Label>().Text = _shown;
    }
}

public static class LabelTexts
{
    /// <summary>Shows the text of a key, and translates it when the language changes. A text that is no key is shown as it is.</summary>
    /// <param name="values">What takes the places {0}, {1}... in the text.</param>
    public static void SetText(this Label label, string key, params object[] values) => label.Node.GetOrAdd<KeyText>().Set(key, values);
}
