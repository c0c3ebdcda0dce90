namespace Game;

/// <summary>Lets the player choose a language. A tap changes the language at once. It is saved when the window closes.</summary>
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

    /// <summary>A button with a language's own name.</summary>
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
