using R3;

namespace Features;

/// <summary>What the speed camera pays, and the button that sets it up.</summary>
sealed class FlashTrapPopup : Window
{
    FlashTrapRun _trap;
    Portraits _pictures;
    VaultBuffsService _vault;
    ClocksService _clocks;
    TipController _tips;
    Amount _money;
    Label _text;
    Image _picture;
    KitButton _start;

    public override string WindowType => "TimedOperationPopup";

    public KitButton StartButton => _start;

    void Construct(FlashTrapRun trap, Portraits pictures, VaultBuffsService vault, ClocksService clocks, TipController tips) =>
        (_trap, _pictures, _vault, _clocks, _tips) = (trap, pictures, vault, clocks, tips);

    protected override Node Build(Kit kit) => kit.PicturePopup("FlashTrapVaultCard_Name".Localized().InCapitals(), HeaderLook.Purple, _picture = kit.Icon(Icon.Video, 520),
        kit.Text("flash_trap_line", Letters.Outlined(44, HeaderLook.Purple.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(440, 110),
        _text = kit.Paragraph("", 1000),
        kit.Prize(_money = kit.Sum(Icon.Money)),
        _start = kit.Button(Look.Green, "flash_trap_start").Large()).ClosedByBackdrop();

    protected override void OnAwakeInner() => _start.Clicked += () =>
    {
        if (_trap.Start())
            CloseByFade();
        else
            _tips.ShowTip("flash_trap_busy", _start.Rect);
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        _picture.Sprite = _pictures.Of(_vault[PrefKeys.FlashTrapVaultCard]);
        _money.Text = _trap.MoneyAPhoto.InDollars();
    }

    protected override void SubscribeEvents() => WhileOpen(_clocks.Seconds.AsUnitObservable().Merge(_trap.State.AsUnitObservable()).Subscribe(_ =>
    {
        var state = _trap.State.CurrentValue;
        _start.Look = state == FlashTrapState.Ready ? Look.Green : Look.Quiet;
        if (state == FlashTrapState.Ready)
            _text.SetText("flash_trap_text");
        else
            _text.SetText(state == FlashTrapState.Running ? "flash_trap_running" : "flash_trap_resting", _trap.Left.FormatTimeEV4Max2());
    }));
}
