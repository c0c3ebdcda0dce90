using R3;

namespace Shared;

/// <summary>
/// The motel of those who work by the road for some minutes, one for each operation. Guests who work are out, others rest and sleep, and a room
/// is free until the player has the card for its guest. Free rooms come last. One call wakes all who sleep.
/// </summary>
public sealed partial class RestStop : Window
{
    const int GemsToWake = 45;

    static readonly RewardedPlacement Call = new("unique_events_timer_reset", AdViewType.TimedOperationReset);

    TimedOperation[] _operations;
    OperationsButton _way;
    ClocksService _clocks;
    TipController _tips;
    BalanceProvider _gems;
    MUI _ui;

    public override string WindowType => "TimedOperationPopup";
    public override bool IsFullScreen => true;

    void Construct(IEnumerable<TimedOperation> operations, OperationsButton way, ClocksService clocks, TipController tips, GameStats stats, MUI ui) =>
        (_operations, _way, _clocks, _tips, _gems, _ui) = ([.. operations.OrderBy(operation => !operation.IsThere).ThenBy(operation => operation.Plan.Name)], way, clocks, tips, stats.Get(RewardId.CurrencyGem), ui);

    internal override void GoBack() => _close.Click();

    protected override void OnAwakeInner()
    {
        _close.Clicked += CloseByFade;
        _video.Earned += WakeAll;
        _buy.Clicked += () =>
        {
            if (!_gems.TryPay(GemsToWake, new("space_invaders_reset"), WakeAll))
                _tips.ShowMissingGems(_buy.Rect);
        };
        foreach (var room in _rooms)
        {
            room.Sent += Send;
            room.Called += operation => _ui.GetWindow<CallBackPopup>().Ask(operation);
        }
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _video.Initialize(Call);
        // If the call cost nothing, nobody would ever have to rest.
        _video.Node.ActiveSelf = !_video.IsFree;
    }

    protected override void SubscribeEvents() => WhileOpen(Observable.Merge(_operations.Select(operation => operation.State.AsUnitObservable()))
        .Merge(_clocks.Seconds.AsUnitObservable()).Subscribe(_ =>
        {
            foreach (var room in _rooms)
                room.Show();
            ShowParked();
            Open(_operations.Any(operation => operation.State.CurrentValue == OperationState.Resting));
        }));

    void WakeAll()
    {
        foreach (var operation in _operations)
            operation.Wake();
        // The next call is locked until it is paid for again.
        _video.Unlock();
    }

    void Send(TimedOperation operation, KitButton door)
    {
        var isKnown = operation.IsKnownHere;
        if (!operation.Start())
        {
            _tips.ShowTip("operation_busy", door.Rect);
            return;
        }
        CloseByFade();
        // At the first start on a level, the camera shows the operation instead.
        if (isKnown)
            _tips.ShowTip("operation_started".Localized($"{operation.Plan.Name}_title".Localized()), _way.Button.Rect, TipDirection.Sideways);
    }
}
