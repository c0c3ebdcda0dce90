using LiveOps;

namespace Features;

/// <summary>The player writes his name on his license. The clerk writes in ink, so he does it once.</summary>
public sealed class NicknamePopup : Window
{
    UserProfileService _profile;
    NameGift _gift;
    MAudio _audio;
    TextInput _name;
    Label _trouble;
    KitButton _sign;

    public override string WindowType => "Nickname";
    public override bool Temporary => true;

    void Construct(UserProfileService profile, NameGift gift, MAudio audio) => (_profile, _gift, _audio) = (profile, gift, audio);

    protected override Node Build(Kit kit)
    {
        var popup = kit.PicturePopup("nickname_title", HeaderLook.Blue, kit.Person(Cast.Mabel, "Talk"),
            kit.Text("nickname_line", Letters.Outlined(44, HeaderLook.Blue.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(520, 120),
            _name = kit.TextField(maxLength: 16, width: 1000),
            _trouble = kit.Text("nickname_rule", Letters.Caption(42, Letters.LightBrown)).Sized(1000, 60),
            _sign = kit.Button(Look.Green, "nickname_sign").Large());
        popup.Panel.With(kit.Balance(RewardId.CurrencyGem, canBuy: false, 360).At(Corner.Top, Corner.Bottom, 200, 16).Free());
        return popup;
    }

    protected override void OnAwakeInner()
    {
        _sign.Clicked += () => Sign().Detach();
        _name.Entered += _ => _sign.Click();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _name.IsFocused = true;
        _gift.Counter = _sign;
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        _gift.Counter = null;
    }

    async Task Sign()
    {
        _sign.Interactable = _name.Editable = false;
        var answer = await _profile.ChangeNickAsync(_name.Text);
        if (!IsOpened.CurrentValue || IsClosing)
            return;
        if (answer.IsSuccess)
        {
            _audio.Play(Effects.Thanks);
            CloseByFade();
            return;
        }
        _sign.Interactable = _name.Editable = true;
        _trouble.Style = Letters.Caption(42, Letters.Red);
        _trouble.SetText(Explain(answer.Result), answer.Detail);
        _name.IsFocused = true;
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
