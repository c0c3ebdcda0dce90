namespace Game.Tests;

/// <summary>What a server can change about the investor.</summary>
public sealed class InvestorRemoteTests : IGameModule, IIncomeFactor
{
    bool IIncomeFactor.IsOfManagers => true;
    float IIncomeFactor.GetFactor(StationId station) => 16;

    void IGameModule.Gameplay(ScopeBuilder services) => services.Instance<IIncomeFactor>(this);

    [Fact]
    public void Managers_count_less_for_him_and_not_for_quests_and_in_full_at_the_till()
    {
        using var player = new Newcomer(features: this);
        player.Level.SetStationLevel(StationType.GasStation, 1);
        player.Serve((RemoteConfigNames.InvestorScaleCoeff, .5));
        player.Level.AddEmployee(StationType.GasStation, 0);

        var investor = player.Get<InvestorRewardCalculator>();
        Assert.Equal(4, (investor.RawReward / investor.QuestInvestorReward).GetValue(), 6);
        Assert.Equal(16, player.Get<MIncome>().GetMultiplier(StationType.GasStation).GetValue());
    }

    [Fact]
    public void He_can_pay_seconds_of_the_income_and_keep_his_advice_to_himself()
    {
        using var player = new Newcomer();
        player.Level.SetStationLevel(StationType.GasStation, 30);
        player.Serve((RemoteConfigNames.UseInvestorV4, false), (RemoteConfigNames.InvestorRewardSeconds, 20), (RemoteConfigNames.InvestorV4K2Below39, 7));
        player.Level.AddEmployee(StationType.GasStation, 0);
        var (investor, income) = (player.Get<InvestorRewardCalculator>(), player.Get<MIncome>());
        Assert.Equal(20, (investor.RawReward / income.GetIncomePerSecond()).GetValue(), 6);
        Assert.Equal((false, SafeDouble.Zero), (investor.IsAllAutomated, investor.MaxAutomatedProfit));
    }

    [Fact]
    public void He_pays_more_once_all_businesses_collect()
    {
        using var player = new Newcomer();
        player.Level.SetStationLevel(StationType.GasStation, 30);
        player.Level.AddEmployee(StationType.GasStation, 0);
        var investor = player.Get<InvestorRewardCalculator>();
        var (before, most) = (investor.RawReward, investor.MaxAutomatedProfit);
        player.Level.GetStat(StationType.GasStation).AutoCollect.Value = true;
        Assert.Equal((true, 1), (most > before, Math.Round((investor.RawReward / most).GetValue(), 6)));
    }

    [Fact]
    public void Beginners_hear_his_advice_too()
    {
        using var player = new Newcomer();
        player.Level.AddEmployee(StationType.GasStation, 0);
        player.Level.SetStationLevel(StationType.GasStation, 15);
        player.Get<SInvestor>().Tap();
        player.Game.Play(1);
        Assert.Contains(player.Open<InvestorPopup>()!.Node.All<Label>(includeInactive: false), line => line.Text.StartsWith("If every business"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_commercial_can_follow_when_he_leaves_untapped(bool isOn)
    {
        using var player = new Newcomer();
        player.Level.SetStationLevel(StationType.GasStation, 15);
        player.Serve(
            (RemoteConfigNames.AdsAfterInvestorSkip, isOn), (RemoteConfigNames.InvestorShowDuration, 2),
            (RemoteConfigNames.InvestorCDEnabled, true), (RemoteConfigNames.InvestorCD, ";soon;;1;60"));
        // No commercial comes in the first minutes.
        player.GoAway(hours: .05);
        player.Game.Play(7);
        Assert.Equal(isOn, player.Get<MAds>().AdsShowing.CurrentValue);
    }
}
