using Gallery;

namespace Events;

/// <summary>The show at an event's end: the first reward, the best one in the middle, and the sum; and the host of each event.</summary>
sealed class HandingOverExhibits : IExhibits
{
    static readonly Reward[] Gifts =
    [
        new(RewardId.CurrencyGem, RewardType.Currency, 60), new(RewardId.CurrencyBourbon, RewardType.Currency, 300), new(RewardId.ChestEpic, RewardType.Chest, 1),
        new(RewardId.CurrencyHammer, RewardType.Currency, 12), new(RewardId.ChestRare, RewardType.Chest, 2),
    ];

    /// <summary>Enough rewards for two rows.</summary>
    static readonly Reward[] Many =
        [.. Gifts, .. from coin in new[] { RewardId.CurrencyDrill, RewardId.CurrencyShovel, RewardId.CurrencyAdTicket } select new Reward(coin, RewardType.Currency, 3)];

    public IEnumerable<Exhibit> List()
    {
        LevelEvent[] events = [.. ILevelEventModule.All];
        foreach (var (name, taken) in new[] { ("first", 0), ("middle", 2), ("sum", Gifts.Length) })
            yield return Show(name, events[0], taken);
        yield return Show("many", events[0], 4, Many);
        yield return Show("many-sum", events[0], Many.Length, Many);
        foreach (var one in events.Skip(1))
        {
            yield return Show(one.Id, one, 2);
            yield return Show($"{one.Id}-sum", one, Gifts.Length);
        }
    }

    static Exhibit Show(string name, LevelEvent one, int taken, Reward[]? gifts = null) => WindowExhibit.Of<HandingOver>((window, _) =>
    {
        window.OpenByFade(new(one, gifts ?? Gifts));
        // The first tap ends the motion, and the second one takes the reward.
        for (var tap = 0; tap < 2 * taken; tap++)
            window.GoOn();
    }, $"event-gifts-{name}");
}
