using R3;

namespace Shared;

/// <summary>What an operation pays, and the button that begins it. While it rests, a commercial or some gems wake it.</summary>
public abstract class OperationPopup(HeaderLook look) : Window
{
    const int GemsToWake = 45;

    static readonly RewardedPlacement Placement = new("unique_events_timer_reset", AdViewType.TimedOperationReset);

    TimedOperation _operation;
    ClocksService _clocks;
    TipController _tips;
    BalanceProvider _gems;
    Amount _money;
    Label _text;
    KitButton _start, _buy;
    UIRewardedButton _video;
    Node _waking;

    public override string WindowType => "TimedOperationPopup";

    protected abstract TimedOperation Operation { get; }

    void Construct(ClocksService clocks, TipController tips, GameStats stats) => (_clocks, _tips, _gems) = (clocks, tips, stats.Get(RewardId.CurrencyGem));

    protected override Node Build(Kit kit)
    {
        var name = Operation.Plan.Name;
        return kit.PicturePopup($"{name}_title", look, Picture(kit),
            kit.Text($"{name}_line", Letters.Outlined(44, look.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(440, 110),
            _text = kit.Paragraph("", 1000),
            kit.Prize(_money = kit.Sum(Icon.Money)),
            _waking = kit.Row((_video = kit.AdButton()).Button.Sized(420, 170), _buy = kit.PriceButton(Look.Blue, Icon.Gem, $"{GemsToWake}").Sized(420, 170)).Node,
            _start = kit.Button(Look.Green, $"{name}_start").Large()).ClosedByBackdrop();
    }

    /// <summary>In the head of the window.</summary>
    protected abstract Node Picture(Kit kit);

    protected override void OnAwakeInner()
    {
        _operation = Operation;
        _start.Clicked += () =>
        {
            if (_operation.Start())
                CloseByFade();
            else
                _tips.ShowTip("operation_busy", _start.Rect);
        };
        _video.Earned += _operation.Wake;
        _buy.Clicked += () =>
        {
            if (_gems.CurrentAmount < GemsToWake)
                _tips.ShowMissingGems(_buy.Rect);
            else
                PrefsManager.Together(() =>
                {
                    _gems.Spend(GemsToWake, "space_invaders_reset", "space_invaders_reset", "space_invaders_reset");
                    _operation.Wake();
                });
        };
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _video.Initialize(Placement, "operation_wake");
        _money.Text = _operation.MoneyACar.InDollars();
    }

    protected override void SubscribeEvents() => WhileOpen(_clocks.Seconds.AsUnitObservable().Merge(_operation.State.AsUnitObservable()).Subscribe(_ =>
    {
        var (state, name) = (_operation.State.CurrentValue, _operation.Plan.Name);
        (_start.Node.ActiveSelf, _waking.ActiveSelf) = (state != OperationState.Resting, state == OperationState.Resting);
        _start.Look = state == OperationState.Ready ? Look.Green : Look.Quiet;
        if (state == OperationState.Ready)
            _text.SetText($"{name}_text");
        else
            _text.SetText(state == OperationState.Running ? $"{name}_running" : $"{name}_resting", _operation.Left.FormatTimeEV4Max2());
    }));
}
