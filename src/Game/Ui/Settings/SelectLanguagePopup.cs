using Engine;

namespace Game;

/// <summary>The languages that the game speaks. It speaks a tapped one at once, and keeps the one that the player leaves with.</summary>
public sealed class SelectLanguagePopup : Window
{
    readonly Dictionary<string, KitButton> _buttons = [];
    LocalizationService _languages;

    public override string WindowType => "SelectLanguage";
    public override bool Temporary => true;

    void Construct(LocalizationService languages) => _languages = languages;

    protected override Node Build(Kit kit)
    {
        Node[] choices = [.. LocalizationService.AvailableLanguages.Select(code => Choice(kit, code))];
        return kit.Popup("language_title", HeaderLook.Blue, kit.Grid(Math.Min(2, choices.Length), 490, 130, choices), kit.Paragraph("language_hint"))
            .ClosedByBackdrop();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _languages.CacheLangCode();
        MarkCurrent();
    }

    protected override void OnClosed() => _languages.TryReloadGame();

    /// <summary>Each language says its own name.</summary>
    Node Choice(Kit kit, string code)
    {
        var button = _buttons[code] = kit.Button(Look.Blue, Texts.NameOf(code) ?? code);
        button.Clicked += () =>
        {
            _languages.ChangeLanguage(code);
            MarkCurrent();
        };
        return button.With(kit.DoneMark());
    }

    void MarkCurrent()
    {
        foreach (var (code, button) in _buttons)
        {
            var isCurrent = code == _languages.CurrentLangCode;
            button.Look = isCurrent ? Look.Green : Look.Blue;
            button.Node.Children[^1].ActiveSelf = isCurrent;
        }
    }
}
