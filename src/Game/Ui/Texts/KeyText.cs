using Engine;

namespace Game;

/// <summary>Keeps a label in the player's language.</summary>
public sealed class KeyText : Component
{
    string _key = "";
    object[] _values = [];

    /// <param name="values">What takes the places {0}, {1}... in the text.</param>
    public void Set(string key, params object[] values)
    {
        (_key, _values) = (key, values);
        Show();
    }

    protected override void OnEnable()
    {
        Texts.LanguageChanged += Show;
        Show();
    }

    protected override void OnDisable() => Texts.LanguageChanged -= Show;

    void Show()
    {
        if (Node?.Get<Label>() is { } label)
            label.Text = _values.Length == 0 ? _key.LocalizedOrTerm() : string.Format(_key.LocalizedOrTerm(), _values);
    }
}
