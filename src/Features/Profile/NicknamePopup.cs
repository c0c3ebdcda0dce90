using LiveOps;

namespace Features;

/// <summary>The player writes his name on his license. The clerk writes in ink, so he does it once.</summary>
public sealed class NicknamePopup : Window
{
    UserProfileService _profile;
    NameGift _gift;
    MAnalytics _analytics;
    MUI _ui;
    MAudio _audio;
    TextInput _name;
    Label _rule;
    KitButton _sign;
    bool _isSigned;

    public override string WindowType => "Nickname";
    public override bool Temporary => true;

    void Construct(UserProfileService profile, NameGift gift, MAnalytics analytics, MUI ui, MAudio audio) =>
        (_profile, _gift, _analytics, _ui, _audio) = (profile, gift, analytics, ui, audio);

    /// <summary>The window has opened by itself, so the player may want to leave it without a name.</summary>
    bool IsAsked => OpenSource == WindowOpenSource.AutoTrigger;

    protected override Node Build(Kit kit)
    {
        Node[] pay = _gift.IsWaiting.CurrentValue ? [kit.Amount(Icon.Gem, $"+{NameGift.Gems}", style: Letters.Outlined(51))] : [];
        return kit.PicturePopup("nickname_title", HeaderLook.Blue, kit.Person(Cast.Mabel, "Explain"),
            kit.Text("nickname_line", Letters.Outlined(44, HeaderLook.Blue.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(520, 120),
            _name = kit.TextField(maxLength: 16, width: 1000),
            _rule = kit.Text("nickname_rule", Letters.Caption(42, Letters.LightBrown)).Sized(1000, 60),
            _sign = kit.Button(Look.Green, "nickname_sign", pay).Large());
    }

    protected override void OnAwakeInner()
    {
        _sign.Clicked += () => Sign().Detach();
        // Whoever taps the grey button wants to write.
        _sign.Released += () => _name.IsFocused |= !_sign.Interactable;
        _name.Entered += _ =>
        {
            _name.IsFocused = !_sign.Interactable;
            _sign.Click();
        };
        _name.Changed += _ =>
        {
            Say("nickname_rule", Letters.LightBrown);
            AllowSigning();
        };
        AllowSigning();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _name.IsFocused = true;
        _gift.Counter = _sign;
    }

    /// <summary>Whoever has signed waits for the answer: the gems depend on it.</summary>
    protected override void CloseClicked()
    {
        if (_name.Editable)
            base.CloseClicked();
    }

    /// <summary>Whoever presses Escape while he types only wants to type something else.</summary>
    internal override void GoBack()
    {
        if (_name.IsFocused)
            _name.IsFocused = false;
        else
            base.GoBack();
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        _gift.Counter = null;
        if (IsAsked && !_isSigned)
            Report("skip");
    }

    async Task Sign()
    {
        _sign.Interactable = _name.Editable = false;
        var answer = await _ui.Ask(_profile.ChangeNickAsync(_name.Text), answer => answer.Result == ResponseError.NotAvailable, OpenToken);
        if (answer.IsSuccess)
        {
            _audio.Play(Effects.Thanks);
            _isSigned = true;
            Report("apply");
            CloseByFade();
            return;
        }
        _name.Editable = true;
        if (answer.Result == ResponseError.HasAlreadyChanged)
            _name.Text = _profile.Nick.CurrentValue;
        AllowSigning();
        Say(Explain(answer.Result), Letters.Red, answer.Detail);
        _name.IsFocused = true;
    }

    /// <summary>There is nothing to sign with before the player has written something.</summary>
    void AllowSigning() => _sign.Interactable = !string.IsNullOrWhiteSpace(_name.Text);

    void Report(string action) => _analytics.Send("customize_profile", ("type", "name"), ("action", action), ("id", IsAsked ? "name_entry_window" : "profile"));

    void Say(string key, uint color, params object[] values)
    {
        _rule.Style = Letters.Caption(42, color);
        _rule.SetText(key, values);
    }

    static string Explain(ResponseError error) => error switch
    {
        ResponseError.MustBeNotEmpty or ResponseError.InvalidLength => "invalid_length",
        ResponseError.InvalidCharacters => "use_only_chars_and_numbers",
        ResponseError.Duplicate => "duplicated_nick",
        ResponseError.HasAlreadyChanged => "already_changed_nick",
        ResponseError.NotAvailable => "not_connected",
        _ => "nick_unexpected_error",
    };
}
