using R3;

namespace Offers;

/// <summary>
/// From the third level on, each level brings a barrel of bourbon, as large as its managers need it. For half a day it costs its usual price,
/// then it is on sale for another half. Players who buy it at the usual price are offered a fuller one.
/// </summary>
public sealed class BourbonOffer(BourbonLadder ladder, BourbonNeed need, BourbonGift gift, GameStats stats, MLevelStats level, ILevelFacts facts, OfferDesk desk)
    : LimitedOffer<BourbonRecord>(BourbonGift.Source, BourbonKeys.Barrel, desk)
{
    const int FirstLevel = 2;
    static readonly TimeSpan Sale = TimeSpan.FromHours(12);

    public override GameStartEventType Order => GameStartEventType.BourbonProgressOffer;

    /// <summary>The barrel comes once on each level, with its first business, unless the backend sells bourbon itself.</summary>
    public override bool IsDue => stats.LevelNumber >= FirstLevel && stats.LevelNumber != Record.Level && FirstBusiness.Value == 1 && !Desk.Remote.GetBooleanValue("bourbon_new_logic");

    public override bool ComesBack => true;
    public override bool ReturnsLater => IsSeen && Record.Level == stats.LevelNumber;
    public override Observable<Unit> Moment => FirstBusiness.Skip(1).Where(reached => reached == 1).AsUnitObservable();

    public ProgressOfferState State => Record.IsUpSale ? ProgressOfferState.UpSale : Left < Sale ? ProgressOfferState.Sale : ProgressOfferState.Base;

    /// <summary>The barrel's place on the ladder, from 1.</summary>
    public int Number => Record.Number;

    public int Bourbon => Record.Step.BourbonIn(State);

    /// <summary>How much bourbon the same money buys without this offer.</summary>
    public int Usual => State == ProgressOfferState.Sale ? Record.Step.Usual : Record.Step.Bourbon;

    public Deal Deal => Sell(Record.Step.ProductIn(State), $"{State}", Goods.Of([new(RewardId.CurrencyBourbon, RewardType.Currency, Bourbon)], Name)) with { Reported = $"{Number}" };
    public override IReadOnlyList<Deal> Deals => [Deal];
    public override int Gifts => gift.IsThere ? 1 : 0;

    public override Task TakeGift(params IReadOnlyList<Node> from) => gift.Take(from.FirstOrDefault());

    protected override string Title => "very_old_title";
    protected override TimeSpan Length => 2 * Sale;

    ReactiveProperty<int> FirstBusiness => level.Stats.GetStat(facts.Stations[0]).UpgradedLevelNumber;

    protected override BourbonRecord Renew(BourbonRecord last)
    {
        var step = ladder.FindStep(need.Missing);
        return new() { Level = stats.LevelNumber, Number = step + 1, Step = ladder.Steps[step] };
    }

    protected override void OnBought(BourbonRecord record, Deal deal)
    {
        if (deal.Bundle == $"{ProgressOfferState.Base}" && record.Step.UpSaleBourbon > 0)
            record.IsUpSale = true;
        else
            record.Seconds = 0;
    }

    /// <summary>For tools: the first half of its day has passed.</summary>
    internal void PutOnSale() => Note(record => record.Begun -= Sale.Ticks + TimeSpan.TicksPerSecond);

    /// <summary>For tools: the first barrel is sold.</summary>
    internal void FillUp() => Note(record => record.IsUpSale = true);
}

public sealed class BourbonRecord : OfferRecord
{
    /// <summary>The level that brought the barrel.</summary>
    public int Level;

    public int Number;
    public bool IsUpSale;

    /// <summary>As it was when the barrel came, whatever becomes of the ladder.</summary>
    public BourbonStep Step = new("", "", 0, 0, 0);
}
