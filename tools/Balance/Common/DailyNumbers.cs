using Game;

namespace Balance;

/// <summary>The rewards for looking in every day: a first month, and a second that repeats for good.</summary>
static class DailyNumbers
{
    const int Month = 30, Week = 7;

    public static object ToDocument()
    {
        var days = Enumerable.Range(1, 2 * Month).ToList();
        return new
        {
            _r = days.Select(day => Of(day).Reward),
            _s = days.Where(IsSpecial),
            _p = days.Select(day => Of(day).Gems),
        };
    }

    static int DayOfMonth(int day) => (day - 1) % Month + 1;
    static bool IsSpecial(int day) => DayOfMonth(day) % Week == 0 || DayOfMonth(day) == Month;

    /// <summary>Each week ends with something rare, and is a little richer than the one before.</summary>
    static Gift Of(int day)
    {
        var size = 4 + (DayOfMonth(day) - 1) / Week + 2 * ((day - 1) / Month);
        return (DayOfMonth(day) % Week) switch
        {
            _ when day == Week => new(RewardId.ManagerEpicEntertainment, RewardType.Manager, 1, Gems: 50),
            _ when DayOfMonth(day) == Month => new(RewardId.ChestEpic, RewardType.Chest, 1, Gems: 250),
            0 => new(RewardId.ChestRare, RewardType.Chest, 1, Gems: 80),
            1 => new(RewardId.CurrencyGem, RewardType.Currency, 5 * (size / 2), Gems: 5 * (size / 2)),
            2 => new(RewardId.CurrencyBourbon, RewardType.Currency, 10 * size, Gems: 7 * size / 5),
            3 => new(RewardId.InvestorMoney, RewardType.InvestorMoney, size, Gems: 6 * size / 5),
            4 => new(RewardId.CurrencyHammer, RewardType.Currency, size + 1, Gems: 3 * (size + 1) / 2),
            5 => new(RewardId.CurrencyGem, RewardType.Currency, 5 * size, Gems: 5 * size),
            _ => new(RewardId.ManagerRandomRare, RewardType.ManagerRandom, size / 4, Gems: 20 * (size / 4)),
        };
    }

    /// <param name="Gems">What the gift is worth.</param>
    sealed record Gift(RewardId Id, RewardType Type, int Amount, int Gems)
    {
        public object Reward => Rewards.Of(Id, Type, $"{Amount}");
    }
}
