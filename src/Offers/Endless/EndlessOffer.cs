using System.Globalization;

namespace Offers;

/// <summary>
/// A chain of steps that never ends: some are free, some cost, and only the next can be taken. Each leaves a sticker on a suitcase, and
/// five open it.
/// </summary>
public sealed class EndlessOffer(OfferDesk desk, OfferCalendar calendar) : CalendarOffer<EndlessRecord>("endless_offer", EndlessKeys.Record, desk, calendar)
{
    public const int Stickers = 5;

    readonly EndlessContents _contents = desk.Remote.GetRecord<EndlessContents>("endless_offer", contents => contents.IsSound);

    public override GameStartEventType Order => GameStartEventType.EndlessOffer;

    /// <summary>The first time, the lesson leads the player to the road.</summary>
    public override bool WantsAttention => PrefsManager.GetBool(EndlessKeys.LessonEnded) && base.WantsAttention;

    public override bool ReturnsLater => PrefsManager.GetBool(EndlessKeys.LessonEnded) && base.ReturnsLater;

    /// <summary>The next step to take. The first is 0.</summary>
    public int Step => Record.OfferId;

    /// <summary>The number of the next step's toll, or 0 where it is free.</summary>
    public int Toll => _contents.NumberAt(Step);

    /// <summary>Stickers on the suitcase that isn't full yet.</summary>
    public int StickersGot => Record.SuitcaseAmount;

    /// <summary>Full suitcases that wait to be opened.</summary>
    public int FullSuitcases => Record.SuitcaseRewardAmount;

    public Reward[] InSuitcase => Pack(_contents.Suitcase);
    public override int Gifts => FullSuitcases + (GetDeal(Step) is null ? 1 : 0);
    public override IReadOnlyList<Deal> Deals => GetDeal(Step) is { } deal ? [deal] : [];

    protected override string Title => "freeway_title";

    /// <summary>What a step gives. What is free grows with the player's levels, as all gifts do.</summary>
    public Reward[] GetGoods(int step) => _contents.TollOf(step) is { } toll ? Pack(toll.Rewards)
        : _contents.Free[_contents.CountFree(step) % _contents.Free.Length].Select(reward => reward.ToReward().WithSource(new(Name))).For(Desk.Collection);

    /// <summary>What a step costs; null for a free one.</summary>
    public Deal? GetDeal(int step) => _contents.TollOf(step) is { } toll ? Sell(toll.Product, step.ToString(CultureInfo.InvariantCulture), GetGoods(step)) : null;

    /// <summary>Takes a free step, if it is the next.</summary>
    public Task TakeStep(int step, params IReadOnlyList<Node> from) => IsOnSale && step == Step && GetDeal(step) is null ? Give(GetGoods(step), from, Advance) : Task.CompletedTask;

    public Task OpenSuitcase(params IReadOnlyList<Node> from) =>
        IsOnSale && FullSuitcases > 0 ? Give(InSuitcase, from, record => record.SuitcaseRewardAmount--) : Task.CompletedTask;

    public override Task TakeGift(params IReadOnlyList<Node> from) => FullSuitcases > 0 ? OpenSuitcase(from) : TakeStep(Step, from);

    protected override void OnBought(EndlessRecord record, Deal deal)
    {
        if (deal.Bundle == record.OfferId.ToString(CultureInfo.InvariantCulture))
            Advance(record);
    }

    internal override void Settle()
    {
        if (FullSuitcases > 0)
            Send([.. Enumerable.Repeat(InSuitcase, FullSuitcases).SelectMany(goods => goods)], record => record.SuitcaseRewardAmount = 0);
    }

    static void Advance(EndlessRecord record)
    {
        record.OfferId++;
        if (++record.SuitcaseAmount == Stickers)
            (record.SuitcaseAmount, record.SuitcaseRewardAmount) = (0, record.SuitcaseRewardAmount + 1);
    }
}

public sealed class EndlessRecord : CalendarRecord
{
    public int OfferId, SuitcaseAmount, SuitcaseRewardAmount;
}
