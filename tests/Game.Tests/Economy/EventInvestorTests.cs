namespace Game.Tests;

/// <summary>The investors of an event's level, played on the campaign's.</summary>
public sealed class EventInvestorTests : IGameModule
{
    const RewardId Rations = RewardId.CurrencyManagerCurrencyTanks;

    void IGameModule.Core(ScopeBuilder services) => services
        .Instance<CurrencyInvestorSettings>(new(Rations, [new(3, 2, Cooldown: 0), new(5, 3, Cooldown: 10)], StartDelay: 4)).AddEventInvestors();

    static InvestorNotificationPopup[] Notices(Newcomer player) => [.. player.Ui.Canvas.Node.All<InvestorNotificationPopup>(includeInactive: false)];

    [Fact]
    public void The_notice_leads_to_his_gift_and_stays_until_he_rests()
    {
        using var player = new Newcomer(features: this);
        player.Get<RewardContextService>().OnContextStarted(RewardContext.LevelEventTanks);
        var rations = player.Get<GameStats>().Get(Rations);
        rations.Nullify();
        player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).SetAtLeast(2);
        player.Level.SetStationLevel(StationType.GasStation, 1);
        player.Game.Play(3);
        Assert.Empty(Notices(player));
        player.Game.Play(4);
        var notice = Assert.Single(Notices(player));
        var place = notice.Rect.AnchoredPosition;

        player.Tap(notice.Button.Node);
        player.Close<LevelEventCurrencyInvestorPopup>();
        Assert.Equal(0, rations.CurrentAmount);

        Take();
        Assert.Equal((3, true, place), (rations.CurrentAmount, notice.Node.IsActive, notice.Rect.AnchoredPosition));
        Take();
        Assert.Equal((6, false), (rations.CurrentAmount, notice.Node.IsActive));

        void Take()
        {
            player.Tap(notice.Button.Node);
            player.Tap(player.Open<LevelEventCurrencyInvestorPopup>()!.Offer.Node);
            player.Game.Play(2);
        }
    }

    [Fact]
    public void A_notice_that_comes_back_while_it_leaves_stays_and_its_bar_runs_down()
    {
        using var player = new Newcomer();
        var patience = 1f;
        var notice = InvestorNotificationPopup.Create(new(), Icon.Person, Icon.Money, () => "$5", () => patience, height: 500);
        player.Ui.Overlay.Add(notice);
        notice.Show();
        player.Game.Play(2);
        var place = notice.Rect.AnchoredPosition;

        notice.Hide();
        player.Game.Play(.3);
        notice.Show();
        player.Game.Play(2);

        foreach (var (left, tones) in new[] { (.7f, Tones.Green), (.4f, Tones.Gold), (.1f, Tones.Red) })
        {
            patience = left;
            player.Game.Play(.1);
            Assert.Equal((true, place, tones), (notice.Node.IsActive, notice.Rect.AnchoredPosition, notice.Node.All<Bar>().Single().Tones));
        }
    }
}
