using static Game.Tests.OwnBackend;

namespace Offers.Tests;

public class OfferMonthTests
{
    /// <summary>The day on which the player comes to each level.</summary>
    static readonly int[] FirstDays = [1, 2, 3, 5, 8, 11, 15, 19, 23, 28];

    /// <param name="builds">Whether the player builds businesses. Some offers answer to that at once, beside all others.</param>
    [Theory]
    [InlineData(false,
        "10 starter_pack, 14 chest_starter_pack, 15 endless_offer, 18 lvl2_manager_offer, 22 manager_offer, 23 offline_boost_offer, 25 retention_offer, " +
        "29 endless_offer",
        "11 [Managers]_Vehicular, 19 [Milestones], 28 [Managers]_Hospitality")]
    [InlineData(true,
        "2 lvl2_manager_offer, 2 manager_offer, 5 track_queen_offer, 10 starter_pack, 14 chest_starter_pack, 15 endless_offer, 18 bourbon_offer, " +
        "22 bourbon_offer, 23 offline_boost_offer, 25 bourbon_offer, 27 retention_offer, 30 endless_offer",
        "8 [Managers]_Vehicular, 11 [Managers]_Hospitality, 19 [Milestones], 26 [Managers]_Grayzone")]
    public void In_a_month_all_offers_come_and_those_that_the_player_has_not_caused_one_at_a_time(bool builds, string ours, string ofBackend)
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
                stats.SetLevelNumber(FirstDays.Count(first => first <= day) - 1);
                if ((int)Campaign.State(stats.LevelNumber) is var state && state != stats.StateNumber)
                    stats.SetNextStateNumber(state);
                WaitForClient(player.Game);
                player.Game.EnterLevel();
            }
            var client = WaitForClient(player.Game);
            player.Get<FeatureGates>().Of("shop").Open();
            if (builds)
                foreach (var business in player.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().Take(6).ToArray())
                    player.Level.SetStationLevel(business.Station, 12);
            List<Window> opened = [];
            player.Ui.WindowOpened += opened.Add;
            for (var second = 0; second < 30; second++)
            {
                Play(player.Game, 1);
                if (player.Ui.OpenedWindows is [.., not GameScreen and var top])
                    top.CloseByFade();
            }

            var active = client.Offer.GetActiveOffers().Where(offer => player.Get<OffersService>().ControllerOf(offer) is not null).ToArray();
            Assert.Equal(active.OrderBy(offer => offer.EndTime), player.Get<OffersService>().Running);
            string[] running = [.. player.Get<OfferTurns>().All.Where(offer => offer.IsOnSale).Select(offer => offer.Name)];
            Assert.True(builds || active.Count(offer => offer.Offer.HasButton) + running.Length <= 1);
            Assert.True(builds || opened.Count(window => window.Queue?.Urgency == Urgency.Offer) <= (day < 4 || opened.Exists(window => window is LevelLoadScreen) ? 0 : 1));
            Assert.Equal(day >= 10, client.PiggyOffer.GetState() is not null);
            foreach (var offer in active)
                firsts.TryAdd(offer.Id, day);
            limited.AddRange(running.Except(before).Select(name => $"{day} {name}"));
            before = running;
        }
        Assert.Equal((ours, ofBackend), (string.Join(", ", limited), string.Join(", ", firsts.Select(first => $"{first.Value} {first.Key}"))));
    }
}
