namespace Shared;

/// <summary>
/// Shows prizes that came while the game was closed: friends of the highway stand before the door with them. It closes by itself after two
/// seconds.
/// </summary>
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

    /// <summary>The player already has the prizes. They only fly to their counters to show him where they are.</summary>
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

/// <summary>Shows prizes that the player got at this start, as the game was closed before he saw them.</summary>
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
