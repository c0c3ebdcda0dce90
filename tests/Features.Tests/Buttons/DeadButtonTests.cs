using Events;

namespace Features.Tests;

/// <summary>Whatever a player presses answers him: something opens, changes or is said.</summary>
public sealed class DeadButtonTests
{
    /// <param name="world">The event in whose level the player is. None: he is in the campaign.</param>
    /// <param name="live">The event that begins before the player's eyes, and at whose poster he starts.</param>
    /// <param name="pages">Some of the pages that the tour has to find.</param>
    [Theory]
    [InlineData(CollectionKind.Cards, null, null, "ManagersAssignScreen", "ManagersScreen", "ShopScreen", "OrdersScreen", "VaultScreen", "VipWindow", "DailyChallengePopup")]
    [InlineData(CollectionKind.Cars, null, null, "AutoparkInventoryScreen", "AutoparkCarScreen")]
    [InlineData(CollectionKind.Cards, "swamp", null, "KeeperPopup", "EventShopScreen", "PassScreen", "MachineScreen")]
    [InlineData(CollectionKind.Cards, null, "Level Event (Tanks)", "LevelEventMainScreen", "DetoursScreen", "PrizesScreen", "PassScreen", "LeaderboardScreen")]
    [InlineData(CollectionKind.Cards, null, "BBQ Season", "BarbecuePage", "ExchangeWindow", "BarbecueRules")]
    [InlineData(CollectionKind.Cards, null, "Duderod Ezed", "BurningFestPage")]
    [InlineData(CollectionKind.Cards, null, "Gold Rush", "MineScreen", "GoldPassPopup", "DrillsPopup", "MineInfoPopup")]
    [InlineData(CollectionKind.Cards, null, "Boardgame", "BoardGameScreen", "FuelPopup", "BoardGameInfoPopup")]
    [InlineData(CollectionKind.Cards, null, "Card Madness", "CardMadnessGameScreen")]
    [InlineData(CollectionKind.Cards, null, "Davadur Eredided", "BackyardScreen", "EventQuestsPopup", "ShovelsPopup", "BackyardRules")]
    [InlineData(CollectionKind.Cards, null, "Rezar Idavuvaz", "UfoPassPage", "MoonTicketPopup", "SaturnTicketPopup", "UfoRules")]
    public void Every_button_answers(CollectionKind collects, string? world, string? live, params string[] pages)
    {
        var save = CarCollector.Save(4);
        save.SetInt(PrefKeys.AutoparkVariant, (int)collects);
        // The first festival would be locked.
        save.SetBool("BarbecueFirstEventTutorialEnded", true);
        using var backend = live is null ? null : new OwnBackend();
        using var player = backend?.Open(save, new NoCommercials()) ?? new(save, new NoCommercials());
        Enter();
        player.Business(0).Unlock();
        player.HearTheNews();
        player.Level.SetMoney(player.Business(0).Building.NextUpgradeCost * 1000.AsSafeDouble());
        if (world is null)
            foreach (var manager in player.Get<MManagers>().Inventory.GetUnlockedNotFoundCards().Take(6).ToArray())
                player.Get<MManagers>().Inventory.AddCard(manager, 1, RewardSource.DebugMenu);
        if (collects == CollectionKind.Cars)
        {
            player.Get<AutoparkInventory>().Add(player.Get<AutoparkInventory>()["rusty_67"]);
            player.Get<GameStats>().Get(RewardId.CurrencyAutoparkParts).Add(1000);
        }

        var tour = live is null ? new ButtonTour(player) : new(player, player.Ui.OpenedWindows[^1].GetType(), typeof(Offers.ShopScreen));
        foreach (var door in live is null ? new Action[] { Enter, OpenBusiness } : [BeInvited, FollowSigns])
            tour.Go(door);
        Assert.Equal("", string.Join('\n', tour.Complaints));
        Assert.Subset(tour.Pages, pages.ToHashSet());

        void Enter()
        {
            if (world is not null)
                player.Game.EnterWorld(world);
        }

        void OpenBusiness()
        {
            Enter();
            player.Tap(player.Business(0).Business.Site.Center);
        }

        void BeInvited()
        {
            GoHome();
            player.Game.Level!.All<IEventInvitation>().Single(invitation => invitation.Event?.Definition.ExternalId == live).Open(WindowOpenSource.AutoStart);
        }

        void FollowSigns()
        {
            GoHome();
            if (player.Get<IEventSigns>().Open is not null)
                player.Get<IEventSigns>().Follow();
        }

        void GoHome()
        {
            player.Get<MSceneLoader>().ReturnFromLevelEventLevel();
            player.Game.EnterLevel();
            player.Begin(live!);
        }
    }

    /// <summary>The player needn't watch any commercials.</summary>
    sealed class NoCommercials : IGameModule, IFreePlacement
    {
        public void Root(ScopeBuilder services) => services.Instance<IFreePlacement>(this);

        bool IFreePlacement.IsFree(RewardedPlacement placement) => true;
        bool IFreePlacement.FreesAll => true;
    }
}
