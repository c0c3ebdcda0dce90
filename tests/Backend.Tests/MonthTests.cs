using LiveOps;

namespace Backend.Tests;

public class MonthTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_player_lives_through_a_month(bool isHosted)
    {
        await using var world = new World();
        if (isHosted) await world.HostAsync();
        var game = new TestGame();
        var joined = new HashSet<string>();
        var offers = new HashSet<OfferLayout>();
        var results = new HashSet<string>();
        var payments = 0;
        var client = await world.StartAsync(game);

        for (var day = 0; day < 45; day++)
        {
            client.Trigger.TryTrigger(TriggerType.SessionStarted, [.. game.Playing, .. joined]);
            foreach (var offer in client.Offer.GetActiveOffers())
            {
                offers.Add(offer.Offer.Layout);
                if (offer.BundleStates.Find(item => item.CanBuy) is not { } bundle) continue;
                Assert.True(client.Offer.HandleBought(bundle, $"{day} {bundle.Id}"));
                if (bundle.Bundle.Cost.RealCurrency != null) payments++;
            }
            if (isHosted && day % 10 == 9)
            {
                // With purchases on their way.
                await world.CrashAsync();
                await world.HostAsync();
            }
            foreach (var state in client.Event.GetActiveEvents())
            {
                if (!state.IsJoined) Assert.True(await world.Drive(client.Event.JoinAsync(state)));
                joined.Add(state.ExternalId);
                await world.Drive(client.Event.SetScoreAsync(state, state.Score + 10));
                if (state.Settings.HasLeaderboard) Assert.InRange(await world.Drive(client.Event.GetLeaderboardPlaceAsync(state)), 1, 50);
            }
            foreach (var result in client.Mailbox.GetLeaderboardResults())
            {
                Assert.Equal(ResponseError.None, client.Mailbox.Claim(result.ReasonId));
                Assert.True(results.Add(result.ReasonId), "a result came twice");
            }
            client.Trigger.SaveState();
            world.Clock.Advance(TimeSpan.FromDays(1));
            client = await world.StartAsync(game);
        }

        string[] all =
        [
            "Level Event (Tanks)", "StarCity", "SwampLouisiana", "EmpireOfCrime", "GemExtraction", "BBQ Season",
            "Duderod Ezed", "Gold Rush", "Boardgame", "Card Madness", "Davadur Eredided", "General Leaderboard",
        ];
        Assert.Equal(all.Order(), joined.Order());
        Assert.True(results.Count >= 10);

        // Calls go out in order, so after this one the backend knows all purchases.
        await world.Drive(client.Time.GetServerUtcStampAsync());
        client = await world.StartAsync(new TestGame("desktop") { UserId = game.UserId });
        Assert.Equal(payments, client.Segmentation.PaymentCount);

        // A lack of bourbon and a week away from the game bring theirs.
        OfferLayout[] others = [OfferLayout.None, OfferLayout.BourbonPopup, OfferLayout.TwoBundlePopup];
        Assert.Equal(Enum.GetValues<OfferLayout>().Except(others), offers.Order());
    }
}
