using LiveOps;
using static Backend.Tests.HostedProgram;

namespace Backend.Tests;

public sealed class MonthTests
{
    const string Purchase = "AddStoreTransactionDetailAsync";

    static readonly IEnumerable<string> AllKinds = BalanceDocuments.Read(PackagedBalance.Folder, DateTime.UnixEpoch).Balance.UnifiedBalance!.Event!.RegularEvents!
        .Select(kind => kind!.ExternalId!).Distinct().Order(StringComparer.Ordinal);

    /// <summary>Calls that go wrong once, by the day from which on that can happen.</summary>
    static readonly Dictionary<int, (string Method, Moment Moment)> Mishaps = new()
    {
        [7] = (Purchase, Moment.BeforeItIsAnswered), [11] = ("SetClaimedAsync", Moment.BeforeItIsAnswered),
        [15] = (Purchase, Moment.BeforeItArrives), [19] = ("OpenGameAsync", Moment.BeforeItIsAnswered),
        [23] = ("IMailboxApiService/UpdateAsync", Moment.BeforeItArrives),
    };

    readonly TestGame _game = new();
    readonly SortedSet<string> _announced = new(StringComparer.Ordinal), _joined = new(StringComparer.Ordinal);
    readonly SortedSet<OfferLayout> _shown = [];
    readonly Dictionary<string, DateTime> _resting = [];
    readonly Dictionary<int, string> _played = [];
    readonly List<string> _paidOut = [], _payments = [];
    World _world;
    int _returns;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_player_lives_through_a_month(bool isHosted)
    {
        using var world = _world = new();
        using var program = isHosted ? new HostedProgram(world.Time) : null;
        world.Address = program?.Address ?? world.Address;
        world.Letters.AddRange(BackendContent.FromAssets().Letters());
        var first = world.Now;
        var desktop = world.Link(_game);
        IReadOnlyList<(string Event, DateTime Start)> promised = [];

        // On the fourth and fifth day he is away.
        foreach (var day in Enumerable.Range(1, 35).Except([4, 5]))
        {
            if (day > 1)
                world.Skip(first.AddDays(day - 1) - world.Now);
            if (program is not null && Mishaps.TryGetValue(day, out var mishap))
                program.Mishap = mishap;
            var client = world.Start(_game, packagedAt: first);
            Shop(client, day);

            // That day he leaves before the backend is back.
            if (day == 15)
                client = world.Start(_game, packagedAt: first);
            Assert.Empty(promised.Except(client.Event.GetEvents().Select(state => (state.Settings.ExternalId, state.StartDate))));
            PlayEvents(client);
            promised = [.. client.Event.GetNextSchedule(TimeSpan.FromHours(23)).Where(run => run.StartDate > world.Now)
                .Select(run => (run.Settings.ExternalId, run.StartDate))];
            ReadMail(day % 2 == 0 ? [client, world.Start(desktop)] : [world.Start(desktop), client]);
            client.Trigger.SaveState();
            world.Play(minutes: .5);
            world.Close(_game);
            world.Close(desktop);
        }

        Assert.Equal(AllKinds, _announced);
        Assert.Equal(AllKinds, _joined);
        var last = world.Start(_game);
        var ended = _played.ExceptBy(last.Event.GetEvents().Select(state => state.EvtId), item => item.Key).ToList();
        Assert.Equal(AllKinds, ended.Select(item => item.Value).Distinct().Order(StringComparer.Ordinal));
        Assert.Equal(ended.Select(item => $"event-{item.Key}").Append("welcome").Order(), _paidOut.Select(id => string.Join('-', id.Split('-').Take(2))).Order());

        // Passes and VIP tiers are always there, and sold by the game itself.
        Assert.Equal(Enum.GetValues<OfferLayout>().Except([OfferLayout.None, OfferLayout.GemPassPopup, OfferLayout.BigBossPopup]), _shown);
        Assert.True(_returns > 0, "no offer came back from its rest");
        Assert.Equal(_payments.Order(), world.Start(desktop).Segmentation.StoreTransactionContainer!.Transactions!.Select(item => item.TransactionId).Order());
        Assert.Equal(isHosted ? Mishaps.Count : null, program?.Kills);
    }

    void Shop(LiveOpsProvider client, int day)
    {
        client.Offer.Expired += offer => _resting[offer.Id] = client.Time.UtcNow + offer.Offer.Cooldown;
        List<(OfferState Offer, DateTime At)> returned = [];
        client.Offer.OfferTriggered += offer => returned.Add((offer, client.Time.UtcNow));
        var rests = _resting.ToDictionary();

        client.Trigger.TryTrigger(TriggerType.SessionStarted, [.. _game.Playing, .. _joined]);
        if (day % 7 == 0)
            client.Trigger.TryTrigger(TriggerType.CurrencyDeficit, _game.Playing);
        foreach (var (offer, at) in returned.Where(item => item.Offer.Offer.Cooldown > TimeSpan.Zero && rests.ContainsKey(item.Offer.Id)))
        {
            Assert.True(at >= rests[offer.Id], $"{offer.Id} came back too soon");
            _returns++;
        }

        foreach (var offer in client.Offer.GetActiveOffers())
        {
            if (offer.IsPopupPending)
                _shown.Add(offer.Offer.Layout);
            client.Offer.HandlePopupShown(offer);
            if (offer.BundleStates.Find(item => item.CanBuy) is not { } bundle)
                continue;
            Assert.True(client.Offer.HandleBought(bundle, $"{day} {bundle.Id}"));
            if (bundle.Bundle.Cost.RealCurrency is not null)
                _payments.Add($"{day} {bundle.Id}");
        }
    }

    void PlayEvents(LiveOpsProvider client)
    {
        client.Trigger.TryTrigger(TriggerType.SessionStarted, []);
        _announced.UnionWith(client.Event.GetAnnouncedEvents().Select(state => state.ExternalId));
        foreach (var state in client.Event.GetActiveEvents())
        {
            if (!state.IsJoined)
                Assert.True(_world.Wait(client.Event.JoinAsync(state)));
            _joined.Add(state.ExternalId);
            _played[state.EvtId] = state.ExternalId;
            var score = state.Score + 300;
            _world.Wait(client.Event.SetScoreAsync(state, score));
            var board = _world.Wait(client.Event.GetLeaderboardAsync(state))!;
            Assert.Equal((client.Users.User!.UsrId, score), (board.Users![board.Place - 1].UsrId, board.Users[board.Place - 1].Score));
        }
    }

    /// <summary>Both machines hold the letters, and reach for them in the same frame.</summary>
    void ReadMail(LiveOpsProvider[] machines) => _world.Wait(Task.WhenAll(
    [
        .. from client in machines
           from id in client.Mailbox.GetLeaderboardResults().Select(result => result.ReasonId)
               .Concat(client.Mailbox.GetRegularItems().Select(letter => letter.ReasonId))
           select client.Mailbox.ClaimAsync(id, () => _paidOut.Add(id)),
    ]));
}
