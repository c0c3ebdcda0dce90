namespace Shared;

/// <summary>Prizes that came while nobody was there: whoever brought one stands before the door with it. It goes by itself after two seconds.</summary>
public sealed partial class WhileAway : Window
{
    const float Glimpse = 2;

    readonly List<(Reward Prize, Node Place)> _brought = [];
    RewardService _rewards;
    Visits _visits;
    MoneyFlight _flight;

    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    void Construct(RewardService rewards, Visits visits, MoneyFlight flight) => (_rewards, _visits, _flight) = (rewards, visits, flight);

    protected override void OnAwakeInner() => _tap.Clicked += CloseByFade;

    protected override void OnOpened()
    {
        base.OnOpened();
        _bar.MoveTo(0, Glimpse).Ease(Ease.Linear).Unscaled().OnComplete(CloseByFade);
    }

    /// <summary>The purse has them already. Now the player sees where they are.</summary>
    protected override void OnClosing()
    {
        base.OnClosing();
        foreach (var (prize, place) in _brought)
            if (prize.Type.IsMoney)
                _flight.Play(place);
            else if (prize.Type == RewardType.Currency)
                _flight.Play(place, prize.ID, prize.GetIntAmount());
    }
}

/// <summary>The game was closed over a prize. The player has it, and now he sees it.</summary>
sealed class PrizesWhileAway(RewardService rewards, MUI ui) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.PrizesWhileAway;

    public Task TryShow(GameStart start, CancellationToken token) =>
        start is { IsInvokedFromAwake: true, IsAwakenOnce: false } && rewards.GivenAtStart.AsCards().Count > 0
            ? ui.ShowWindowByFade<WhileAway>(WindowOpenSource.AutoStart).WaitClosed(token) : Task.CompletedTask;
}

sealed class WhileAwayModule : IGameModule
{
    public void Core(ScopeBuilder services) => services.Single<PrizesWhileAway>(typeof(IGameStartEvent));
}
