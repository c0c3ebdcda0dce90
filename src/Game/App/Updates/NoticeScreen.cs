namespace Game;

/// <summary>Something that the player has to know before anything else goes on.</summary>
sealed class NoticeScreen(Func<string, bool> support, string reason) : SceneFader
{
    Label _text;
    KitButton _button;

    /// <summary>Above loading screens, for a notice may come while one is up.</summary>
    protected override int Order => base.Order + 2;
    protected override float FadeInTime => .2f;

    /// <param name="button">The text of its button. Null: the player can only read.</param>
    public void Say(string text, string? button)
    {
        _text.Node.Require<KeyText>().Set(text, []);
        _button.Node.ActiveSelf = button is not null;
        if (button is not null)
            _button.Node.All<KeyText>().Single().Set(button, []);
    }

    public Task NextClick(CancellationToken token) => _button.NextClick(token);

    /// <summary>It comes in the middle of everything, and its button may lie where the player was about to tap something else.</summary>
    protected override void OnStart() => Runtime.Current.Pointers.LetLook();

    protected override IEnumerable<Node> Build(Kit kit)
    {
        _text = kit.Paragraph("", 1000);
        _button = kit.Button(Look.Green, "");
        var popup = kit.Popup("notice_title", HeaderLook.Blue, [_text, _button.Sized(620, 165), kit.SupportButton(support, reason)]);
        popup.CloseButton.Node.ActiveSelf = false;
        return [popup];
    }
}
