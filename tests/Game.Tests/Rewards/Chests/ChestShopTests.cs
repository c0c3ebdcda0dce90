using R3;

namespace Game.Tests;

public class ChestShopTests
{
    static readonly LootBoxPurchaseInfo Legendary = new(LootBoxType.mafia_legendary);

    [Fact]
    public void A_chest_is_paid_once_and_counted_before_it_opens()
    {
        var calendar = new Calendar();
        using var player = new Newcomer(null, calendar);
        var (shop, sales, gems) = (player.Get<LootBoxUIMediator>(), player.Get<EventLegendaryChestsService>(), player.Get<GameStats>().Get(RewardId.CurrencyGem));
        var cost = shop.GetCost(Legendary);
        gems.SetAtLeast(cost - 1);

        var refused = shop.Offer(Legendary);
        player.Tap(player.WaitFor<ManagerChestBuyScreen>().BuyButton);
        player.Close<ManagerChestBuyScreen>();
        Assert.Equal((true, cost - 1, 10), (refused.IsCompleted, gems.CurrentAmount, sales.GetShopChest()!.ChestsLeft));

        gems.SetAtLeast(cost * 2);
        Task[] twice = [shop.Offer(Legendary), shop.Offer(Legendary)];
        player.Tap(player.WaitFor<ManagerChestBuyScreen>().BuyButton);
        Assert.NotNull(player.Open<LootBoxScreen>());
        Assert.Equal((cost, 9), (gems.CurrentAmount, sales.GetShopChest()!.ChestsLeft));
        player.OpenChests();
        Assert.All(twice, offer => Assert.True(offer.IsCompletedSuccessfully));

        for (var i = 0; i < 9; i++)
            sales.RegisterShopPurchase(Legendary.Type);
        Assert.Null(sales.GetShopChest());
        calendar.EventId++;
        Assert.Equal(10, sales.GetShopChest()!.ChestsLeft);
    }

    [Fact]
    public void The_legendary_manager_comes_with_the_tenth_chest_at_the_latest()
    {
        using var player = new Newcomer();
        var generator = player.Get<LootGenerator>();
        var chest = new LootBoxDataToOpen(Legendary.Type.GetBoxData(), RewardSource.Free, 20, 20, default);
        int[] chances = [5, 5, 5, 5, 5, 15, 25, 35, 45, 100];
        var (inVain, longest) = (0, 0);
        for (var i = 0; i < 400; i++)
        {
            Assert.Equal(chances[inVain], generator.GetPromise(chest).LegendaryChance);
            var legends = generator.GenerateLootData(chest).Count(loot => loot.Manager?.Rarity > ManagerRarity.Epic);
            Assert.InRange(legends, 0, 1);
            longest = Math.Max(longest, inVain = legends == 1 ? 0 : inVain + 1);
        }
        Assert.Equal(9, longest);
    }

    [Fact]
    public void One_chest_a_day_is_free_and_five_come_back_twelve_hours_after_the_last_commercial()
    {
        using var player = new Newcomer();
        var books = player.Get<ManagerFreeChestController>();
        var opened = new List<LootBoxType>();
        player.Get<QuestEvents>().LootBoxOpening.Subscribe(chest => opened.Add(chest.LootBoxType));
        player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).SetAtLeast(9);
        PrefsManager.SetBool(PrefKeys.ManagerUpgradeTutorialEnded, true);
        player.Ui.ShowWindowByFade<ManagersScreen>();
        var shelfButton = player.WaitFor<ManagersScreen>().Node.All<KitButton>().Single(button => button.Node.All<Label>().Any(label => label.Text == "FREE"));
        Pass(books.GetChestAvailability().UntilMidnight - TimeSpan.FromHours(1));

        for (var i = 0; i < 6; i++)
        {
            player.Tap(shelfButton);
            var dialog = player.WaitFor<ManagerChestOpenFreeScreen>();
            player.Tap(i == 0 ? dialog.FreeButton : dialog.RewardedButton);
            player.OpenChests();
        }
        Assert.Equal([LootBoxType.first_free_chest, .. Enumerable.Repeat(LootBoxType.common, 5)], opened);
        Assert.InRange(books.GetAdInterCooldownLeft().TotalMinutes, 4, 5);
        Assert.Equal((0, 0), Pass(TimeSpan.FromHours(-30)));
        Assert.Equal((0, 0), Pass(TimeSpan.FromHours(30.5)));
        Assert.Equal((1, 0), Pass(TimeSpan.FromHours(11)));
        Assert.Equal((1, 5), Pass(TimeSpan.FromHours(.6)));

        (int, int) Pass(TimeSpan time)
        {
            player.Pass(time);
            return (books.GetChestAvailability().Free, books.GetChestAvailability().ForAds);
        }
    }

    [Theory, InlineData(1), InlineData(2)]
    public void A_business_brings_a_chest_when_it_is_built_and_one_when_it_is_renovated(int level)
    {
        var save = Newcomer.SaveOn(level);
        save.SetInt(PrefKeys.ManagersCompensated, 2);
        using (var builder = new Newcomer(save))
        {
            Assert.Null(ChestOf(builder));
            builder.Business(0).Unlock();
        }
        using var player = new Newcomer(save);
        var opened = new List<LootBoxType>();
        player.Get<QuestEvents>().LootBoxOpening.Subscribe(chest => opened.Add(chest.LootBoxType));
        Take();
        player.Business(0).Renovate();
        Take();
        Assert.Equal([LootBoxType.common, LootBoxType.renovation], opened);

        void Take()
        {
            player.Get<MCamera>().CameraMover.SetTo(player.Business(0).Business.Site.Center);
            player.Game.Play(8);
            player.Tap(ChestOf(player)!.Button);
            player.OpenChests();
            Assert.Null(ChestOf(player));
        }

        static BuildingChestUI? ChestOf(Newcomer player) => player.Get<SStationChest>().GetChestUI(player.Business(0).Station.Type);
    }

    /// <summary>Only the chest over the pawn shop is certain to contain Lily.</summary>
    [Theory]
    [InlineData(1, LootBoxType.rare, LootBoxType.tutorial_lilly)]
    [InlineData(4, LootBoxType.common, LootBoxType.rare, LootBoxType.renovation, LootBoxType.fuel_chest_rare)]
    public void A_chest_that_nobody_took_comes_after_the_renovation_or_with_the_next_level(int level, params LootBoxType[] expected)
    {
        var save = Newcomer.SaveOn(level);
        save.SetInt(PrefKeys.ManagersCompensated, 2);
        using var player = new Newcomer(save);
        var opened = new List<LootBoxType>();
        player.Get<QuestEvents>().LootBoxOpening.Subscribe(chest => opened.Add(chest.LootBoxType));
        var business = player.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().Single(business => business.Station.Type == StationType.PawnShop);
        business.Unlock();
        if (business.Building.IsRenovationAvailable)
        {
            business.Renovate();
            player.Game.Play(business.Building.RenovationDuration + 4);
            player.OpenChests();
            Assert.Equal(expected[..1], opened);
        }

        player.Get<LevelUpPresenter>().LevelUp().Detach();
        player.Tap(player.WaitFor<RewardsScreen>().Node);
        player.Game.Play(3);
        player.OpenChests();
        Assert.Equal(expected.Order(), opened.Order());
        player.Game.EnterLevel();
        Assert.Null(player.Get<LootBoxInventory>().FirstDataToOpen);
    }

    sealed class Calendar : IGameModule, IRunningLevelEvents
    {
        public int EventId { get; set; } = 1;
        public IEnumerable<RunningLevelEvent> Running =>
            [new(LevelEventType.GemExtraction, 99, TimeSpan.FromDays(1)), new(LevelEventType.EmpireOfCrime, EventId, TimeSpan.FromDays(1))];

        public void Gameplay(ScopeBuilder services) => services.Instance<IRunningLevelEvents>(this);
    }
}
