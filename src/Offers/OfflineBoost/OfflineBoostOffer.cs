namespace Offers;

/// <summary>
/// Three packs for the night, while businesses earn and their owner sleeps. Each can be bought once in a run. They hold money, so they are only
/// on sale while money buys something.
/// </summary>
public sealed class OfflineBoostOffer(OfferDesk desk, OfferCalendar calendar, MLevelStats level, ILevelIncome income)
    : CalendarOffer<OfflineBoostRecord>("offline_boost_offer", OfflineBoostKeys.Record, desk, calendar)
{
    readonly PricedGoods[] _packs = desk.Remote.GetRecord<PricedGoods[]>("offline_boost_offer", packs => packs.Length == Enum.GetValues<OfflineBoostPack>().Length);

    public override GameStartEventType Order => GameStartEventType.OfflineBoostOffer;
    public override bool IsDue => !Desk.Collection.IsCars && !IsMoneyIdle && base.IsDue;
    public override bool IsOnSale => base.IsOnSale && !IsMoneyIdle && !IsSoldOut;
    public override IReadOnlyList<Deal> Deals => [.. Enum.GetValues<OfflineBoostPack>().Where(pack => !Has(pack)).Select(GetDeal)];

    public bool IsSoldOut => !Record.ReceivedTypes.Contains(0);

    /// <summary>
    /// The level is complete: money buys nothing more on it, and doesn't come along to the next one. Or it earns nothing yet, and by that the packs'
    /// money is measured.
    /// </summary>
    bool IsMoneyIdle => level.Stats.LevelCompleted.CurrentValue || income.GetIncomePerSecond() == SafeDouble.Zero;

    public bool Has(OfflineBoostPack pack) => Record.ReceivedTypes[(int)pack] == 1;

    public Deal GetDeal(OfflineBoostPack pack) => Sell(_packs[(int)pack].Product, $"{pack}", Pack(_packs[(int)pack].Rewards)) with { Reported = $"{pack}".ToLowerInvariant() };

    protected override string Title => "night_shift_title";

    protected override void OnBought(OfflineBoostRecord record, Deal deal) => record.ReceivedTypes[(int)Enum.Parse<OfflineBoostPack>(deal.Bundle)] = 1;
}

public enum OfflineBoostPack { Min, Mid, Max }

public sealed class OfflineBoostRecord : CalendarRecord
{
    /// <summary>For each pack: 1 when it was bought.</summary>
    public int[] ReceivedTypes = new int[3];
}
