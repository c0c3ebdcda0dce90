namespace Features.Tests;

/// <summary>Whatever a player presses answers him: something opens, changes or is said.</summary>
public sealed class DeadButtonTests
{
    /// <param name="pages">Some of those that have to be among the pages he comes to.</param>
    [Theory]
    [InlineData(CollectionKind.Cards, null, "ManagersAssignScreen", "ManagersScreen", "ShopScreen", "OrdersScreen", "VaultScreen", "VipWindow", "DailyChallengePopup")]
    [InlineData(CollectionKind.Cars, null, "AutoparkInventoryScreen", "AutoparkCarScreen")]
    [InlineData(CollectionKind.Cards, "swamp", "KeeperPopup", "EventShopScreen", "PassScreen", "MachineScreen")]
    public void Every_button_answers(CollectionKind collects, string? world, params string[] pages)
    {
        var save = CarCollector.Save(4);
        save.SetInt(PrefKeys.AutoparkVariant, (int)collects);
        using var player = new Newcomer(save, new NoCommercials());
        Enter();
        player.HearTheNews();
        player.Business(0).Unlock();
        player.Level.SetMoney(player.Business(0).Building.NextUpgradeCost * 1000.AsSafeDouble());
        if (world is null)
            foreach (var manager in player.Get<MManagers>().Inventory.GetUnlockedNotFoundCards().Take(6).ToArray())
                player.Get<MManagers>().Inventory.AddCard(manager, 1, RewardSource.DebugMenu);
        if (collects == CollectionKind.Cars)
        {
            player.Get<AutoparkInventory>().Add(player.Get<AutoparkInventory>()["rusty_67"]);
            player.Get<GameStats>().Get(RewardId.CurrencyAutoparkParts).Add(1000);
        }

        var tour = new ButtonTour(player, Enter);
        tour.Go();
        Assert.Empty(tour.Complaints);
        Assert.Subset(tour.Pages, pages.ToHashSet());

        void Enter()
        {
            if (world is not null)
                player.Game.EnterWorld(world);
        }
    }

    /// <summary>He has to watch none.</summary>
    sealed class NoCommercials : IGameModule, IFreePlacement
    {
        public void Root(ScopeBuilder services) => services.Instance<IFreePlacement>(this);

        bool IFreePlacement.IsFree(RewardedPlacement placement) => true;
        bool IFreePlacement.FreesAll => true;
    }
}
