using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>The pass of the saucers: thirty steps, with a free reward each and two that are bought.</summary>
static class SaucerPass
{
    const int Steps = 30, Points = 100, PriceOfStep = 100;

    /// <summary>The steps that give the event's own card.</summary>
    static readonly int[] Cards = [5, 15, 25];

    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("space_invaders_pass", new
        {
            _version = 1,
            _codeVersion = 0,
            _tiers = new[]
            {
                Row(step => Cards.Contains(step) ? Of(RewardId.VaultCardSpaceInvaders, RewardType.VaultCard, "1") : EventRewards.Free(step, Steps, hasCells: true)),
                Row(step => EventRewards.Paid(step, Steps, 3, hasCells: true)),
                Row(step => EventRewards.Paid(step, Steps, 5, hasCells: true)),
            },
        }),
    ];

    static object Row(Func<int, object> reward) => new { TierPrice = Points, GemCost = PriceOfStep, Rewards = Enumerable.Range(1, Steps).Select(reward) };
}
