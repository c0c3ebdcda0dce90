using R3;

namespace Events;

/// <summary>Billboards in the given states, one for each event.</summary>
sealed class SampleDetours(IReadOnlyList<LevelEvent> events, IReadOnlyList<DetourState> states) : IDetours
{
    static readonly Reward[] Prizes = [new(RewardId.ChestEpic, RewardType.Chest, 2), new(RewardId.CurrencyGem, RewardType.Currency, 450), new(RewardId.ChestRare, RewardType.Chest, 5)];

    public DateTime Now { get; } = new(2026, 5, 1);
    public Observable<Unit> Changed => Observable.Empty<Unit>();

    /// <summary>The player takes part in the event that is on.</summary>
    public bool IsJoined { get; init; } = states.Contains(DetourState.Over);

    public IReadOnlyList<Detour> List() => [.. states.Zip(events, (state, one) => new Detour(one, state, Now.AddHours(state == DetourState.Open ? 62.3 : 6.4 + 96 * events.ToList().IndexOf(one)))
    {
        IsJoined = IsJoined, Place = state == DetourState.Over ? 3 : 12, Pass = (310, 500), Prizes = Prizes,
    }).OrderBy(detour => detour.State)];
}
