using R3;
using static Game.Tests.OwnBackend;

namespace Offers.Tests;

public class OfferMonthTests
{
    /// <summary>The day on which the player comes to each level.</summary>
    static readonly int[] FirstDays = [1, 2, 3, 5, 8, 11, 15, 19, 23, 28];

    /// <param name="builds">Whether the player builds businesses. Some offers answer to that at once, beside all others. One has money in it, and waits for that.</param>
    /// <param name="hurries">Whether he does each level in two days. Then there is never room for the window of an offer that takes its turn.</param>
    [Theory]
    [InlineData(false, false,
        "3 endless_offer, 4 starter_pack, 5 box_offer, 7 chest_starter_pack, 10 lvl2_manager_offer, 12 manager_offer, " +
        "12 workshop_offer, 14 endless_offer, 14 retention_offer, 19 box_offer, 20 track_queen_offer, 24 madame_bella_offer, " +
        "26 workshop_offer, 28 endless_offer",
        "6 [Managers]_Vehicular, 9 [Managers]_Hospitality, 11 [Managers]_Grayzone, 13 [Managers]_Entertainment, 17 [Milestones], 23 [Managers]_Refuel")]
    [InlineData(true, false,
        "2 lvl2_manager_offer, 2 manager_offer, 3 bourbon_offer, 3 endless_offer, 4 starter_pack, 5 bourbon_offer, 5 box_offer, 5 track_queen_offer, " +
        "8 bourbon_offer, 9 chest_starter_pack, 9 offline_boost_offer, 11 bourbon_offer, 12 workshop_offer, 12 retention_offer, 14 endless_offer, " +
        "15 bourbon_offer, 18 madame_bella_offer, 19 bourbon_offer, 19 box_offer, 23 bourbon_offer, 23 offline_boost_offer, 26 workshop_offer, " +
        "28 bourbon_offer, 28 endless_offer",
        "8 [Managers]_Vehicular, 11 [Managers]_Hospitality, 15 [Milestones], 21 [Managers]_Grayzone, 23 [Managers]_Entertainment, 25 [Managers]_Refuel, " +
        "28 [Core]_LevelStart")]
    [InlineData(true, true,
        "3 lvl2_manager_offer, 3 manager_offer, 5 starter_pack, 5 bourbon_offer, 5 box_offer, 7 bourbon_offer, 7 track_queen_offer, 9 bourbon_offer, " +
        "9 offline_boost_offer, 11 chest_starter_pack, 11 bourbon_offer, 12 workshop_offer, 13 bourbon_offer, 14 endless_offer, 14 retention_offer, " +
        "15 bourbon_offer, 17 bourbon_offer, 19 bourbon_offer, 19 box_offer, 20 madame_bella_offer, 21 bourbon_offer, 23 bourbon_offer, " +
        "23 offline_boost_offer, 25 bourbon_offer, 26 workshop_offer, 27 bourbon_offer, 28 endless_offer, 29 bourbon_offer",
        "7 [Managers]_Vehicular, 10 [Managers]_Hospitality, 13 [Managers]_Grayzone, 17 [Milestones], 23 [Managers]_Entertainment, 25 [Managers]_Refuel, " +
        "27 [Core]_LevelStart")]
    public void In_a_month_all_offers_come_and_those_that_neither_the_calendar_nor_the_player_brings_one_at_a_time(bool builds, bool hurries, string ours, string ofBackend)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open();
        var firsts = new OrderedDictionary<string, int>();
        var limited = new List<string>();
        string[] before = [];
        for (var day = 1; day <= 30; day++)
        {
            if (day > 1)
            {
                player.Pass(TimeSpan.FromDays(1));
                player.Game.Restart();
                var stats = player.Game.Root!.Get<GameStats>();
                stats.SetLevelNumber(hurries ? (day - 1) / 2 : FirstDays.Count(first => first <= day) - 1);
                if ((int)Campaign.State(stats.LevelNumber) is var state && state != stats.StateNumber)
                    stats.SetNextStateNumber(state);
                WaitForClient(player.Game);
                player.Game.EnterLevel();
            }
            var client = WaitForClient(player.Game);
            player.Get<FeatureGates>().Of("shop").Open();
            if (builds)
            {
                Customer.Earn(player.Game);
                foreach (var business in player.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().Take(6).ToArray())
                    foreach (var reached in new[] { 1, 12 })
                        player.Level.SetStationLevel(business.Station, reached);
            }
            List<Window> opened = [];
            player.Ui.WindowOpened.Subscribe(opened.Add);
            for (var second = 0; second < 30; second++)
            {
                Play(player.Game, 1);
                if (player.Ui.OpenedWindows is [.., not GameScreen and var top])
                    top.CloseByFade();
            }

            var active = client.Offer.GetActiveOffers().Where(offer => player.Get<OffersService>().ControllerOf(offer) is not null).ToArray();
            Assert.Equal(active.OrderBy(offer => offer.EndTime), player.Get<OffersService>().Running);
            string[] running = [.. player.Get<OfferTurns>().All.Where(offer => offer.IsOnSale).Select(offer => offer.Name)];
            Assert.True(builds || active.Count(offer => offer.Offer.HasButton) + player.Get<OfferTurns>().All.Count(offer => offer is { ComesBack: false, IsOnSale: true }) <= 1);
            Assert.True(builds || opened.Count(window => window.Queue?.Urgency == Urgency.Offer) <= (day < 4 || opened.Exists(window => window is LevelLoadScreen) ? 0 : 1));
            Assert.Equal(day >= 10, client.PiggyOffer.GetState() is not null);
            foreach (var offer in active)
            {
                firsts.TryAdd(offer.Id, day);
                Assert.All(offer.BundleStates, bundle => Assert.NotEmpty(player.Get<OffersService>().GetDeal(bundle).Title.Localized()));
            }
            limited.AddRange(running.Except(before).Select(name => $"{day} {name}"));
            before = running;
        }
        Assert.Equal((ours, ofBackend), (string.Join(", ", limited), string.Join(", ", firsts.Select(first => $"{first.Value} {first.Key}"))));
    }
}
