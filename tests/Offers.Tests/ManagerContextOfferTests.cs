using static Game.StationType;

namespace Offers.Tests;

public class ManagerContextOfferTests
{
    static readonly StationType[] Businesses = [GasStation, CarWash, Burgers, Toilet, Motel];

    [Fact]
    public void The_dearest_step_is_on_offer_for_a_day_and_a_day_of_rest_follows()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var offer = player.Get<ManagerContextOfferService>();
        Build(player, Businesses[..4]);
        Assert.Equal((null, "a business isn't built"), (offer.Station.CurrentValue, offer.Explain()));
        Build(player, Businesses);
        var calculator = player.Get<ManagerContextOfferCalculator>();
        Assert.Equal(Businesses.Max(business => calculator.Find(business)?.GemPrice), calculator.Find(offer.Station.CurrentValue!.Value)!.GemPrice);

        foreach (var (hours, isThere) in new[] { (23, true), (2, false), (22, false), (2, true), (49, true), (25, false) })
        {
            player.Pass(TimeSpan.FromHours(hours));
            player.Reload();
            offer = player.Get<ManagerContextOfferService>();
            Assert.Equal((isThere, !isThere), (offer.Station.CurrentValue is not null, offer.Explain().StartsWith("it rests for ")));
        }
    }

    [Fact]
    public void What_is_offered_while_the_rewards_for_a_level_are_shown_ends_with_it()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<LevelUpService>().LevelUp();
        Build(player, Businesses);
        Assert.NotNull(player.Get<ManagerContextOfferService>().Station.CurrentValue);
        player.Reload();
        Assert.Null(player.Get<ManagerContextOfferService>().Station.CurrentValue);
    }

    /// <summary>Which manager is offered for a car wash, up to which level, and what he costs.</summary>
    [Theory]
    [InlineData("", 0, 0, "manager_epic_vehicular 0-1")]
    [InlineData("manager_common_vehicular 0", 0, 0, "manager_common_vehicular 0-1 16+5")]
    [InlineData("manager_rare_vehicular 0, manager_common_vehicular 0", 0, 0, "manager_common_vehicular 0-1 16+5")]
    [InlineData("manager_common_vehicular 0", 1, 30, "manager_common_vehicular 0-1 8+0")]
    [InlineData("manager_common_vehicular 0", 2, 0, "manager_common_vehicular 0-1 0+5 hidden")]
    [InlineData("manager_epic_vehicular 0 here, manager_common_vehicular 0 here", 0, 0, "manager_common_vehicular 0-1 16+5")]
    [InlineData("manager_common_vehicular 1 here", 0, 0, "")]
    [InlineData("manager_common_vehicular 0 elsewhere", 0, 0, "manager_epic_vehicular 0-1")]
    [InlineData("manager_legendary_1 0", 0, 0, "manager_epic_vehicular 0-1")]
    public void Somebody_whom_the_player_has_comes_first(string crew, int duplicates, int bourbon, string expected)
    {
        using var player = new Newcomer(Newcomer.SaveOn(4));
        Build(player, [CarService, GasStation]);
        var managers = player.Get<MManagers>();
        foreach (var member in crew.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(member => member.Split(' ')))
        {
            var card = managers.Inventory.AddCard(ManagersConfig.GetCardConfig(member[0])!, 1, RewardSource.DebugMenu);
            managers.Inventory.SetManagerLevelDebug(card, int.Parse(member[1]));
            if (duplicates > 0)
                managers.Inventory.AddCard(card.Config, duplicates, RewardSource.DebugMenu);
            if (member.Length > 2)
                managers.Assign(card, member[2] == "here" ? CarService : GasStation);
        }
        player.Get<GameStats>().Get(RewardId.CurrencyBourbon).Add(bourbon);
        var found = player.Get<ManagerContextOfferCalculator>().Find(CarService);
        var text = found is null ? "" : $"{found.Manager.ID} {found.Level}-{found.Target}"
            + (found.Card is null ? "" : $" {found.Cost.Duplicates.Gems}+{found.Cost.Currency.Gems}") + (found.IsWorthShowing ? "" : " hidden");
        Assert.Equal(expected, text);
    }

    [Fact]
    public void A_tap_on_the_banner_pays_and_the_station_has_its_manager()
    {
        var disk = new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 2, [PrefKeys.NewCardsShownLevel] = 2 });
        StationId station;
        int before;
        using (var player = new Newcomer(disk))
        {
            player.Get<MManagersInventory>().AddCard(ManagersConfig.GetCardConfig("manager_common_hospitality")!, 1, RewardSource.DebugMenu);
            Build(player, Businesses);
            var offer = player.Get<ManagerContextOfferService>();
            station = offer.Station.CurrentValue!.Value;
            player.Ui.ShowModeledWindowByFade<ManagersAssignScreen, StationId>(station);
            player.WaitFor<ManagersAssignScreen>();
            var (price, gems) = (offer.Find(station)!.GemPrice, player.Get<GameStats>().Get(RewardId.CurrencyGem));
            gems.Spend(gems.CurrentAmount);
            gems.Add(price - 1);
            Assert.False(player.Get<ManagerContextOfferPurchase>().TryPurchase(offer.Find(station)!));
            gems.Add(1);
            PrefsManager.ForceSave();
            before = disk.States.Count;
            player.Game.Play(1);
            player.Tap($"{price}");
            var crew = player.Get<StationCrews>().Of(station);
            Assert.Equal((0, true, null), (gems.CurrentAmount, crew.IsAutomated, offer.Station.CurrentValue));
            Assert.Contains(crew.Main, player.Open<ManagersAssignScreen>()!.Cards.Select(row => row.Card));
        }
        // Whenever the game is killed, the player has either paid and got his manager, or neither.
        foreach (var state in disk.States.Skip(before - 1).ToArray())
        {
            using var player = new Newcomer(new CrashingDisk(state));
            Assert.Equal(player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount == 0, player.Get<StationCrews>().Of(station).IsAutomated);
        }
    }

    static void Build(Newcomer player, IEnumerable<StationType> businesses)
    {
        foreach (var business in businesses)
            player.Level.SetStationLevel(business, 1);
        player.Game.Play(2);
    }
}
