using LiveOps;

namespace Backend.Tests;

public sealed class MonthTests : IAsyncDisposable
{
    static readonly string[] AllKinds =
    [
        "BBQ Season", "Boardgame", "Card Madness", "Davadur Eredided", "Duderod Ezed", "EmpireOfCrime", "GemExtraction",
        "General Leaderboard", "Gold Rush", "Level Event (Tanks)", "StarCity", "SwampLouisiana",
    ];

    readonly World _world = new();
    readonly TestGame _game = new();
    readonly SortedSet<string> _announced = new(StringComparer.Ordinal), _joined = new(StringComparer.Ordinal), _rewarded = new(StringComparer.Ordinal);
    readonly SortedSet<OfferLayout> _shown = [];
    readonly Dictionary<string, DateTime> _resting = [];
    readonly HashSet<string> _claimed = [];
    int _payments, _returns;

    /// <summary>A long one: the level events take five weeks to go round, and begin after those for new players.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_player_lives_through_a_month(bool isHosted)
    {
        if (isHosted) await _world.HostAsync();
        _world.Letters.Add(new() { ReasonId = "gift", Type = MailboxItemType.Reward, CreatedDateTime = _world.Now.AddDays(9), ExpiredDateTime = _world.Now.AddDays(90) });
        var desktop = new TestGame("desktop") { UserId = _game.UserId };
        var firstMorning = _world.Now.Date.AddDays(1).AddHours(7);
        for (var day = 0; day < 56; day++)
        {
            _world.Clock.SetUtcNow(firstMorning.AddDays(day));
            var client = await _world.StartAsync(_game);
            Shop(client, day);
            if (isHosted && day % 10 == 9)
            {
                // With purchases on their way.
                await _world.CrashAsync();
                await _world.HostAsync();
            }
            await PlayEventsAsync(client);
            await CloseAsync(client);

            // Every other day he looks into his mail on the other machine first.
            foreach (var machine in day % 2 == 0 ? new[] { _game, desktop } : [desktop, _game])
                await ReadMailAsync(await _world.StartAsync(machine));
        }

        Assert.Equal(AllKinds, _announced);
        Assert.Equal(AllKinds, _joined);
        Assert.Equal(AllKinds.Except(["Boardgame"]), _rewarded);
        Assert.Contains("gift", _claimed);
        Assert.Equal(_payments, (await _world.StartAsync(new TestGame("phone") { UserId = _game.UserId })).Segmentation.PaymentCount);

        // A lack of bourbon and a week away from the game bring theirs.
        Assert.Equal(Enum.GetValues<OfferLayout>().Except([OfferLayout.None, OfferLayout.BourbonPopup, OfferLayout.TwoBundlePopup]), _shown);
        Assert.True(_returns > 0, "no offer came back from its rest");
    }

    public ValueTask DisposeAsync() => _world.DisposeAsync();

    void Shop(LiveOpsProvider client, int day)
    {
        client.Offer.Expired += offer => _resting[offer.Id] = client.Time.UtcNow + offer.Offer.Cooldown;
        client.Offer.OfferTriggered += offer =>
        {
            if (_resting.Remove(offer.Id, out var end) && offer.Offer.Cooldown > TimeSpan.Zero) _returns += client.Time.UtcNow >= end ? 1 : -1000;
        };
        client.Trigger.TryTrigger(TriggerType.SessionStarted, [.. _game.Playing, .. _joined]);
        foreach (var offer in client.Offer.GetActiveOffers())
        {
            if (offer.IsPopupPending) _shown.Add(offer.Offer.Layout);
            offer.IsPopupPending = false;
            if (offer.BundleStates.Find(item => item.CanBuy) is not { } bundle) continue;
            Assert.True(client.Offer.HandleBought(bundle, $"{day} {bundle.Id}"));
            if (bundle.Bundle.Cost.RealCurrency != null) _payments++;
        }
    }

    async Task PlayEventsAsync(LiveOpsProvider client)
    {
        _announced.UnionWith(client.Event.GetAnnouncedEvents().Select(state => state.ExternalId));
        foreach (var state in client.Event.GetActiveEvents())
        {
            if (!state.IsJoined) Assert.True(await _world.Drive(client.Event.JoinAsync(state)));
            _joined.Add(state.ExternalId);
            var score = state.Score + 10;
            await _world.Drive(client.Event.SetScoreAsync(state, score));
            Assert.Equal(score, state.Score);
            if (state.Settings.HasLeaderboard) Assert.InRange(await _world.Drive(client.Event.GetLeaderboardPlaceAsync(state)), 1, 50);
        }
    }

    async Task ReadMailAsync(LiveOpsProvider client)
    {
        var results = client.Mailbox.GetLeaderboardResults();
        _rewarded.UnionWith(results.Select(result => result.Settings.ExternalId));
        foreach (var id in results.Select(result => result.ReasonId).Concat(client.Mailbox.GetRegularItems().Select(letter => letter.ReasonId)))
            if (client.Mailbox.Claim(id) == ResponseError.None) Assert.True(_claimed.Add(id), $"{id} paid twice");
        await CloseAsync(client);
    }

    async Task CloseAsync(LiveOpsProvider client)
    {
        client.Trigger.SaveState();

        // Calls go out in order, so after this one the backend knows all.
        await _world.Drive(client.Time.GetServerUtcStampAsync());
        client.Dispose();
    }
}
