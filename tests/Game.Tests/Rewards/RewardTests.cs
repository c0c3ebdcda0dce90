using System.Text.RegularExpressions;

namespace Game.Tests;

public sealed class RewardTests : IRewardFactor, IRewardInterceptor
{
    float IRewardFactor.GetFactor(Reward reward) => reward.ID == RewardId.CurrencyBourbon ? 1.5f : 1;

    /// <summary>Pays gems instead of hammers, as if the workshop were closed.</summary>
    Reward? IRewardInterceptor.Replace(Reward reward) =>
        reward.ID == RewardId.CurrencyHammer ? new(RewardId.CurrencyGem, RewardType.Currency, reward.Amount) : reward;

    RewardGame Start(IKeyValueStore? store = null, TimeProvider? time = null) =>
        new(store, time, services => services.Instance(this, typeof(IRewardFactor), typeof(IRewardInterceptor)));

    [Theory]
    [InlineData(RewardId.Money, RewardType.Money, "1.5K", 1500)]
    [InlineData(RewardId.Money, RewardType.Money, "", 0)]
    [InlineData(RewardId.CurrencyGem, RewardType.Currency, "2147483648", 2147483648)]
    [InlineData(RewardId.CurrencyBourbon, RewardType.Currency, "10", 15)]
    [InlineData(RewardId.CurrencyBourbon, RewardType.Currency, "11", 16)]
    // The level earns ten dollars a second. These rewards are counted in minutes or seconds of that, and have a lower limit.
    [InlineData(RewardId.InvestorMoney, RewardType.InvestorMoney, "2", 1200)]
    [InlineData(RewardId.InvestorMoneyPercent, RewardType.InvestorMoney, "50", 300)]
    [InlineData(RewardId.OrderMoneySeconds, RewardType.Money, "90", 900)]
    [InlineData(RewardId.OrderMoneySeconds, RewardType.Money, "1", 300)]
    public void An_amount_is_worth_what_the_level_makes_of_it(RewardId id, RewardType type, string amount, double worth)
    {
        using var game = Start();
        Assert.Equal(worth, new Reward(id, type, amount).GetAmount().GetValue(), 3);
    }

    [Theory]
    [InlineData(RewardId.CurrencyGem, RewardType.Currency, "1700", "1,700")]
    [InlineData(RewardId.CurrencyGem, RewardType.Currency, "123456", "123K")]
    [InlineData(RewardId.Money, RewardType.Money, "1700", "$1.7K")]
    public void A_card_says_all_of_a_number_for_which_it_has_room(RewardId id, RewardType type, string amount, string text)
    {
        using var game = Start();
        Reward reward = new(id, type, amount);
        Assert.Equal(text, RewardLooks.Of(reward).GetAmountText(reward));
    }

    [Fact]
    public void A_fixed_amount_knows_only_the_multiplier_of_the_moment()
    {
        using var game = Start();
        var reward = Reward.CreateFixedAmount(RewardId.CurrencyBourbon, RewardType.Currency, 50, RewardSource.Shop);
        Assert.Equal(100, Records.FromText<ListWrapper<Reward>>(Records.ToText(new ListWrapper<Reward>([reward]))).List[0].GetIntAmount(2));
    }

    [Fact]
    public void Only_equal_things_share_a_card_also_after_a_restart()
    {
        Reward chest = new(RewardId.ChestRare, RewardType.Chest, 1),
            levelChest = new(RewardId.ChestRare, RewardType.Chest, 1, args: new Dictionary<string, int> { ["level"] = 5 });
        Assert.True(chest.CanMerge(chest));
        Assert.True(levelChest.CanMerge(Records.FromText<ListWrapper<Reward>>(Records.ToText(new ListWrapper<Reward>([levelChest]))).List[0]));
        Assert.False(chest.CanMerge(levelChest));
        Assert.Equal("350", new Reward(RewardId.CurrencyGem, RewardType.Currency, 100).MergedWith(new(RewardId.CurrencyGem, RewardType.Currency, 250)).Amount);
    }

    [Fact]
    public void What_is_replaced_is_not_given_and_what_nobody_gives_waits_for_its_feature()
    {
        var (store, time, frame) = (new MemoryStore(), new SimulatedTime(new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero)), new Reward(RewardId.FrameSpace, RewardType.Frame, 1));
        using (var game = Start(store, time))
        {
            game.Rewards.ApplyRewardImmediate(new(RewardId.CurrencyHammer, RewardType.Currency, 4));
            game.Rewards.ApplyReward(frame).Detach();
            Assert.Equal((4, 0), (game.Get(RewardId.CurrencyGem), game.Get(RewardId.CurrencyHammer)));
            Assert.True(game.Rewards.IsRewardBlocked(frame));
        }
        time.Advance(TimeSpan.FromDays(100));
        var frames = new Frames();
        for (var run = 0; run < 2; run++)
            using (new RewardGame(store, time, services => services.Instance<IRewardProvider>(frames)))
                Assert.Equal([frame], frames.Given);
    }

    [Fact]
    public void What_fails_once_is_still_promised_and_comes_with_the_next_start()
    {
        var (store, frame, frames) = (new MemoryStore(), new Reward(RewardId.FrameSpace, RewardType.Frame, 1), new Frames { IsBroken = true });
        for (var run = 0; run < 3; run++)
        {
            using var game = new RewardGame(store, null, services => services.Instance<IRewardProvider>(frames));
            if (frames.IsBroken)
                game.Rewards.ApplyRewardsSimultaneously([frame], _ => null).Detach();
            frames.IsBroken = false;
        }
        Assert.Equal([frame], frames.Given);
    }

    sealed class Frames : IRewardProvider
    {
        public List<Reward> Given { get; } = [];
        public bool IsBroken { get; set; }
        public bool Gives(Reward reward) => reward.Type == RewardType.Frame;

        public void ApplyImmediate(Reward reward, float multiplier, string? sourceType)
        {
            if (IsBroken)
                throw new InvalidOperationException("the frame broke");
            Given.Add(reward);
        }
    }

    /// <param name="wrong">The number of days by which the clock is ahead during a visit in between.</param>
    [Theory]
    [InlineData(30, false, 0, 7)]
    [InlineData(31, false, 0, 0)]
    [InlineData(400, true, 0, 7)]
    [InlineData(3, false, 40, 7)]
    [InlineData(3, true, 40, 7)]
    public void What_waits_for_its_place_waits_a_month_and_for_ever_if_it_was_paid_for(int days, bool isBought, int wrong, int drills)
    {
        var store = new MemoryStore();
        var time = new SimulatedTime(new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero));
        var reward = new Reward(RewardId.CurrencyDrill, RewardType.Currency, 7);
        using (var game = Start(store, time))
            game.Rewards.ApplyRewardImmediate(isBought ? reward.AsBought() : reward);
        if (wrong > 0)
        {
            var right = time.GetUtcNow();
            time.SetUtcNow(right.AddDays(wrong));
            Start(store, time).Dispose();
            time.SetUtcNow(right);
            // Time after which the game believes the clock again.
            using var game = Start(store, time);
            for (var second = 0; second < 400; second++)
                game.Play(1);
        }
        time.Advance(TimeSpan.FromDays(days));
        using (var game = Start(store, time))
        {
            game.Get<RewardContextService>().OnContextStarted(RewardContext.GoldRush);
            Assert.Equal(drills, game.Get(RewardId.CurrencyDrill));
        }
    }

    /// <summary>In the oldest saves, waiting rewards have no date, and some have a number as multiplier.</summary>
    [Theory]
    [InlineData("\"2.000\"")]
    [InlineData("2")]
    [InlineData("\"\"", 7)]
    public void What_waits_without_a_time_waits_from_now_on(string multiplier, int drills = 14)
    {
        var (store, time) = (new MemoryStore(), new SimulatedTime(new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero)));
        using (var game = Start(store, time))
        {
            game.Get<RewardContextService>().CanRewardBeApplied(new(RewardId.CurrencyDrill, RewardType.Currency, 7), 2, null);
            var kept = PrefsManager.GetString(PrefKeys.RewardContextCache);
            Assert.Contains("\"_m\":\"2.000\"", kept);
            PrefsManager.SetString(PrefKeys.RewardContextCache, Regex.Replace(kept.Replace("\"2.000\"", multiplier), "\"_t\":[0-9]+", "\"_t\":0"));
        }
        Start(store, time).Dispose();
        time.Advance(TimeSpan.FromDays(29));
        using (var game = Start(store, time))
        {
            game.Get<RewardContextService>().OnContextStarted(RewardContext.GoldRush);
            Assert.Equal(drills, game.Get(RewardId.CurrencyDrill));
        }
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 3)]
    public void Of_what_an_old_version_kept_back_only_the_precious_comes_late(bool cleanedBefore, int tickets)
    {
        var store = new MemoryStore();
        using (var game = Start(store))
        {
            var kept = game.Get<RewardContextService>();
            kept.Dispose();
            kept.CanRewardBeApplied(new(RewardId.CurrencyAdTicket, RewardType.Currency, 3), 1, null);
            kept.CanRewardBeApplied(new(RewardId.CurrencyGem, RewardType.Currency, 5), 1, null);
            PrefsManager.SetBool(PrefKeys.RewardContextCacheEverywhereMigrated, cleanedBefore);
        }
        using (var game = Start(store))
            Assert.Equal((5, tickets), (game.Get(RewardId.CurrencyGem), game.Get(RewardId.CurrencyAdTicket)));
    }

    [Fact]
    public void Money_in_flight_ends_with_its_level()
    {
        using var game = Start();
        game.ShowPanel(RewardId.Money);
        game.Rewards.ApplyReward(new(RewardId.Money, RewardType.Money, 1000), game.Get<MUI>().Overlay);
        game.Rewards.ClearMoneyRewardProvider();
        game.Play(3);
        Assert.Equal(100, game.Level.CurrentAmount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Money_that_is_bought_while_the_level_ends_comes_on_the_next_one(bool isOver)
    {
        var store = new MemoryStore();
        using (var game = Start(store))
        {
            game.Rewards.ClearMoneyRewardProvider();
            if (isOver)
                game.Get<RewardContextService>().Dispose();
            game.Rewards.ApplyRewardImmediate(new Reward(RewardId.Money, RewardType.Money, 50).AsBought());
            Assert.Equal(100, game.Level.CurrentAmount);
        }
        using (var game = Start(store))
            Assert.Equal(150, game.Level.CurrentAmount);
    }

    [Fact]
    public void Everything_that_can_be_won_has_a_name() => Assert.All(
        from id in Enum.GetValues<RewardId>() from type in Enum.GetValues<RewardType>() select RewardLooks.Of(id, type).Name,
        name => Assert.NotEmpty(name.Localized()));
}
