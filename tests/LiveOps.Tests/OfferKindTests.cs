using static LiveOps.Tests.Session;

namespace LiveOps.Tests;

public sealed class OfferKindTests : IDisposable
{
    static readonly Bundle Free = new() { Cost = new() { Items = [new() { Type = ItemType.Free }] }, MultiBuyCount = 1 };
    static readonly Bundle Paid = Free with { Cost = new() { Items = [CostItem.ForProduct("pack", 12)] } };
    static readonly Bundle Watched = Free with { Cost = new() { Items = [new() { Type = ItemType.Ad, Count = 2 }] } };

    readonly Session _session = new();

    OfferService Offers => _session.Client.Offer;

    public void Dispose() => _session.Dispose();

    /// <param name="count">How often the first link can be bought; 0 is without end.</param>
    [Theory, InlineData(1), InlineData(0)]
    public void A_chain_is_taken_link_by_link_and_each_link_once(int count)
    {
        var prize = new Reward { Items = [new RewardItem { Type = ItemType.Gem, Count = 5 }] };
        _session.Add(new Offer
        {
            Id = "chain", Type = OfferType.Chain, Cooldown = TimeSpan.FromDays(1), Bundles = [Free with { MultiBuyCount = count }, Watched, Paid],
            MilestoneRewards = new Dictionary<int, IReward> { [2] = prize },
        });
        var links = Begin("chain").BundleStates;
        Assert.Equal([false, false, true, false], new[] { Buy(links[1]), Offers.HandleAdWatched(links[1]), Buy(links[0]), Buy(links[0]) });
        Assert.Equal([false, false], new[] { Buy(links[1]), Offers.HandleAdWatched(links[1]) });

        // The ad that was watched counts after a crash.
        var chain = _session.Start().ChainOffer.GetStateDetail("Core")!;
        Assert.True(Offers.HandleAdWatched(chain.Ahead[0]));
        var last = Assert.Single(chain.Ahead);
        Assert.NotNull(last.OfferState.Milestone);
        Assert.True(Offers.HandleBought(last, "t"));
        Assert.Equal((null, null), (last.OfferState.Milestone, _session.Client.ChainOffer.GetStateDetail("Core")));
    }

    [Fact]
    public void Money_counts_after_the_offer_has_ended_and_nothing_else_does()
    {
        _session.Add(new Offer { Id = "pack", Bundles = [Paid], Cooldown = TimeSpan.FromHours(1) });
        _session.Add(new Offer { Id = "gift", Bundles = [Free] });
        var (pack, gift) = (Begin("pack").BundleState, Find("gift")!.BundleState);
        _session.Skip(TimeSpan.FromHours(1));
        Assert.Null(Find("pack"));

        _session.Skip(TimeSpan.FromMinutes(59));
        Assert.Equal([false, true, false], new[] { Buy(gift), Offers.HandleBought(pack, "t"), Offers.HandleBought(pack, "t") });
        _session.Skip(TimeSpan.FromMinutes(2));
        _session.Trigger();
        Assert.NotNull(Find("pack"));
    }

    /// <summary>It stays on record, for a payment may come late.</summary>
    [Fact]
    public void After_an_endless_offer_with_milestones_is_sold_out_others_end_as_ever()
    {
        _session.Add(new Offer { Id = "road", LifetimeBehaviour = OfferLifetimeBehaviour.Endless, Bundles = [Free], MilestoneRewards = new Dictionary<int, IReward>() });
        _session.Add(new Offer { Id = "gift", Bundles = [Free] });
        var (road, gift) = (Begin("road").BundleState, Find("gift")!.BundleState);
        Assert.Equal([true, true], new[] { Buy(road), Buy(gift) });
    }

    [Fact]
    public void A_popup_that_was_seen_stays_seen()
    {
        _session.Add(new Offer { Id = "seen", Bundles = [Paid] });
        _session.Add(new Offer { Id = "new", Bundles = [Paid] });
        var seen = Begin("seen");
        Offers.HandlePopupShown(seen);
        Assert.Equal("new", Assert.Single(_session.Start().Offer.GetPendingPopups("Core")).Id);
    }

    [Fact]
    public void The_next_piggy_bank_goes_on_at_the_level_of_the_last()
    {
        AddPiggy(levels: 3);
        Begin("piggy");
        _session.Client.PiggyOffer.AddGems(25);
        _session.Client.PiggyOffer.HandleBought("t", paidGems: 20);
        _session.Skip(TimeSpan.FromHours(2));
        var piggy = Begin("piggy");
        Assert.Equal((2, 0), (piggy.Level, piggy.Amount));
    }

    [Fact]
    public void A_piggy_bank_that_has_lost_levels_is_on_the_last_that_there_is()
    {
        AddPiggy(levels: 3);
        Begin("piggy");
        _session.Client.PiggyOffer.MigrateProgress(level: 3, gems: 15);
        AddPiggy(levels: 2);
        var piggy = _session.Start().PiggyOffer.GetStateDetail()!;
        Assert.Equal((2, 15), (piggy.Bundle.Level, piggy.Payout));
    }

    [Fact]
    public void A_climb_is_taken_over_and_each_step_is_paid_with_what_was_collected()
    {
        const string season = "BBQ Season";
        _session.List(Event(season), 0, 600);
        _session.Add(
            new Offer
            {
                Id = "[BBQ]_Migration", Type = OfferType.Steps, OrFilters = When(FilterType.GameLevel, 99), RepeatLevel = 2, RepeatLevelCooldown = TimeSpan.FromMinutes(30),
                Bundles = [.. Enumerable.Range(1, 3).Select(level => Free with { Level = level, RequiredCurrency = 10 * level })],
            },
            season);
        _session.Start();
        _session.Trigger();
        _session.Client.Trigger.SaveState();
        _session.Client.BbqOffer.MigrateProgress(season, level: 2, currency: 15);
        Assert.False(Buy(_session.Client.BbqOffer.GetStateDetail(season)!.OfferState.BundleState));
        _session.Client.BbqOffer.AddCurrency(season, 60);

        var climb = _session.Start().BbqOffer.GetStateDetail(season)!;
        var step = climb.OfferState.BundleState;
        Assert.Equal([true, false, true, false], new[] { Buy(step), Buy(step), Buy(climb.OfferState.BundleState), Buy(climb.OfferState.BundleState) });
        Assert.Equal((4, 25, TimeSpan.FromMinutes(30)), (climb.Level, climb.Currency, climb.CooldownTimeRemaining));
    }

    [Fact]
    public void The_offers_of_an_event_need_it_joined_and_what_was_bought_in_it_is_forgotten_with_it()
    {
        _session.List(Event("race"), 0, 30);
        _session.Add(new Offer { Id = "boost", Bundles = [Paid, Free] }, "race");
        _session.Player.Playing.Add("race");
        _session.Start();
        _session.Trigger();
        Assert.Null(Find("boost"));
        var race = _session.Client.Event.GetEvent("race")!;
        _session.Wait(_session.Client.Event.JoinAsync(race));
        _session.Trigger();
        Assert.Equal(race.EndDate, Find("boost")!.EndTime);

        Offers.HandleBought(Find("boost")!.BundleState, "t");
        _session.Play(1);
        var told = Assert.Single(_session.Backend.Received<ClientTransactionDetailDto>("AddStoreTransactionDetailAsync"));
        Assert.Equal(("pack", 12, "boost_0", "boost", race.EvtId, "1.2.3"), (told.ProductId, told.BaseCost, told.BundleId, told.OfferId, told.EvtId, told.AppVersion));
        Assert.Single(Saved().EventBought);
        _session.Skip(TimeSpan.FromHours(1));
        Offers.SaveState();
        Assert.Equal((0, 0, 1), (Saved().Offers.Count, Saved().EventBought.Count, Saved().AllTimeBought.OfferIds.Count));

        OfferStateContainer Saved() => BalanceSerializer.Deserialize<OfferStateContainer>(Convert.FromBase64String(_session.Player.GetOfferState()));
    }

    [Fact]
    public void A_purchase_raises_the_segment_at_once_and_time_lowers_it_again()
    {
        _session.Add(new Offer { Id = "thanks", Bundles = [Paid], OrFilters = When(FilterType.TriggerWeekSpendSegmentUp, (int)SpendSegment.Dolphin) });
        _session.Add(new Offer { Id = "come back", Bundles = [Paid], OrFilters = When(FilterType.TriggerWeekSpendSegmentDown, 0) });
        _session.Start();
        _session.Trigger();
        _session.Backend.IsAway = true;

        // The largest payment counts, not the sum.
        Offers.HandleOldPurchase("small", 6, "t1");
        Offers.HandleOldPurchase("small", 6, "t2");
        Assert.Empty(Offers.GetActiveOffers());
        Offers.HandleOldPurchase("large", 10, "t3");
        Assert.Equal("thanks", Assert.Single(Offers.GetActiveOffers()).Id);

        // The backend has heard of none of them yet.
        _session.Client.Dispose();
        _session.Backend.IsAway = false;
        _session.Skip(TimeSpan.FromDays(8));
        Assert.NotNull(Begin("come back"));
        _session.Play(1);
        Assert.Equal(SpendSegment.Dolphin, _session.Client.Segmentation.GetSpendSegment(FilterType.MonthSpendSegment));
        Assert.Equal(["t1", "t2", "t3"], _session.Backend.Received<Arguments<string, float>>("AddStoreTransactionAsync").Select(told => told.First));
    }

    OfferState Begin(string id)
    {
        _session.Start();
        _session.Trigger();
        return Find(id)!;
    }

    OfferState? Find(string id) => Offers.GetActiveOffers().FirstOrDefault(state => state.Id == id);

    bool Buy(BundleState bundle) => Offers.HandleBought(bundle, null);

    void AddPiggy(int levels) => _session.Add(new Offer
    {
        Id = "piggy", Type = OfferType.Piggy, Bundles = [.. Enumerable.Range(1, levels).Select(level => Paid with { Level = level, MinGems = 10, MaxGems = 20 })],
    });
}
