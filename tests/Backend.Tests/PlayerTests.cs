using LiveOps;

namespace Backend.Tests;

public sealed class PlayerTests : IAsyncDisposable
{
    readonly World _world = new();
    readonly TestGame _game = new();

    [Fact]
    public async Task A_letter_is_claimed_once_on_two_machines()
    {
        _world.Letters.Add(new()
        {
            ReasonId = "gift", Type = MailboxItemType.Reward, CreatedDateTime = _world.Now, ExpiredDateTime = _world.Now.AddDays(9),
            Reward = Reward.Of(new RewardItem { Type = ItemType.Gem, Count = 50 }),
        });
        var laptop = await _world.StartAsync(_game);
        var desktop = await _world.StartAsync(new TestGame("desktop") { UserId = _game.UserId });
        Assert.Equal("(Gem: 50)", $"{Assert.Single(desktop.Mailbox.GetRegularItems()).Item.Reward}");

        // The claim gets lost on its way, and is sent again when the game is opened the next time.
        _world.Network = (_, _) => Task.FromResult(PeerReply.Refuse(Grpc.Core.StatusCode.Internal));
        Assert.Equal(ResponseError.None, laptop.Mailbox.Claim("gift"));
        Assert.Equal(ResponseError.Duplicate, laptop.Mailbox.Claim("gift"));
        await _world.Drive(laptop.Time.GetServerUtcStampAsync());
        _world.Network = (request, next) => next(request);
        await _world.StartAsync(_game);

        desktop = await _world.StartAsync(new TestGame("desktop") { UserId = _game.UserId });
        Assert.Equal(ResponseError.Duplicate, desktop.Mailbox.Claim("gift"));
        Assert.Equal(ResponseError.None, desktop.Mailbox.DeleteAllClaimed());
        Assert.Empty(desktop.Mailbox.GetRegularItems());
        await _world.Drive(desktop.Time.GetServerUtcStampAsync());
        Assert.Empty((await _world.StartAsync(new TestGame("phone") { UserId = _game.UserId })).Mailbox.GetRegularItems());
    }

    [Fact]
    public async Task A_purchase_counts_once_and_survives_a_crash_of_the_backend()
    {
        var client = await _world.StartAsync(_game);
        Assert.True(client.Offer.HandleOldPurchase("gems", 49.99f, "t1"));
        Assert.False(client.Offer.HandleOldPurchase("gems", 49.99f, "t1"));
        Assert.Equal(SpendSegment.GrandDolphin, client.Segmentation.GetSpendSegment(FilterType.LifetimeSpendSegment));
        await _world.Drive(client.Time.GetServerUtcStampAsync());

        _world.Restart();
        client = await _world.StartAsync(new TestGame("desktop") { UserId = _game.UserId });
        Assert.Equal(1, client.Segmentation.PaymentCount);
        Assert.False(client.Offer.HandleOldPurchase("gems", 49.99f, "t1"));
    }

    [Fact]
    public async Task A_saved_game_is_taken_over_and_the_lost_one_never_overwrites_it()
    {
        var first = await _world.StartAsync(_game);
        var loginType = Assert.Single(first.Login.GetLoginTypes());
        Assert.True((await _world.Drive(first.Login.LoginAsync(loginType, "level 40"u8.ToArray()))).IsSuccess);

        var game = new TestGame { Progress = "level 1"u8.ToArray() };
        var second = await _world.StartAsync(game);
        var result = await _world.Drive(second.Login.LoginAsync(loginType, game.Progress));
        Assert.True(result.HasRestore);
        _ = second.Profile.SaveUserProfileAsync("level 1, newer"u8.ToArray());
        _ = second.Profile.SaveUserProfileAsync("level 1, newest"u8.ToArray());
        Assert.True(await _world.Drive(second.Login.RestoreAsync(_game.UserId)));
        Assert.Equal("level 40"u8, game.Progress);
        Assert.Equal(_game.UserId, game.UserId);

        // A machine without any progress starts from what the backend has.
        var fresh = new TestGame("desktop") { UserId = _game.UserId };
        await _world.StartAsync(fresh);
        Assert.Equal("level 40"u8, fresh.Progress!);
    }

    [Fact]
    public async Task A_code_brings_a_saved_game_to_another_machine_where_names_prove_nothing()
    {
        _world.TrustsMachineNames = false;
        _world.Restart();
        var first = await _world.StartAsync(_game);
        Assert.False((await _world.Drive(first.Login.LoginAsync(LoginType.Device, [1]))).IsSuccess);
        var code = await _world.Drive(first.Login.GetLinkCodeAsync("level 40"u8.ToArray()));
        first = await _world.StartAsync(_game);
        Assert.Equal(code, await _world.Drive(first.Login.GetLinkCodeAsync("level 40"u8.ToArray())));

        var game = new TestGame("desktop");
        var second = await _world.StartAsync(game);
        var mistyped = (code![0] == 'A' ? 'B' : 'A') + code[1..];
        var result = await _world.Drive(second.Login.EnterLinkCodeAsync(mistyped, "level 1"u8.ToArray()));
        Assert.False(result.IsSuccess || result.HasRestore);
        var typed = $" {code.ToLowerInvariant().Replace('0', 'o')}";
        result = await _world.Drive(second.Login.EnterLinkCodeAsync(typed, "level 1"u8.ToArray()));
        Assert.True(result.HasRestore);
        Assert.True(await _world.Drive(second.Login.RestoreAsync(_game.UserId)));
        Assert.Equal("level 40"u8, game.Progress!);
    }

    [Fact]
    public async Task A_new_balance_is_downloaded_while_the_game_starts()
    {
        var client = await _world.StartAsync(_game);
        Assert.DoesNotContain("IGameBalanceApiService/GetAsync", _world.Calls);
        var before = client.Balance.VersionDetail.Data!.BalanceHash;

        _world.Clock.Advance(TimeSpan.FromDays(40));
        client = await _world.StartAsync(_game, packagedAt: _world.Now.AddDays(-40));
        Assert.Contains("IGameBalanceApiService/GetAsync", _world.Calls);
        Assert.NotEqual(before, client.Balance.VersionDetail.Data!.BalanceHash);
    }

    [Fact]
    public async Task Remote_values_of_the_backend_come_over_those_of_the_game_when_it_has_a_quiet_moment()
    {
        _game.Features = """{ "colour": "red", "size": 3 }""";
        _world.Features.Add("""{ "colour": "blue" }""");
        var features = _world.CreateFeatures(_game);
        await features.StartAsync();
        await _world.Drive(features.DownloadAsync());
        Assert.Equal(("red", true), ($"{features.GetValue("colour")}", features.HasPendingUpdate));
        features.ApplyPendingUpdate();
        Assert.Equal(("blue", "3"), ($"{features.GetValue("colour")}", $"{features.GetValue("size")}"));

        // They are in force from the next start on, and no news when they come again.
        features = _world.CreateFeatures(_game);
        await features.StartAsync();
        await _world.Drive(features.DownloadAsync());
        Assert.Equal(("blue", false), ($"{features.GetValue("colour")}", features.HasPendingUpdate));
    }

    [Fact]
    public async Task The_piggy_bank_fills_is_bought_and_grows()
    {
        var client = await _world.StartAsync(_game);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        var piggy = client.PiggyOffer.GetState()!;
        client.PiggyOffer.AddGems(100);
        Assert.False(piggy.BundleState.CanBuy);
        client.PiggyOffer.AddGems(250);
        Assert.True(piggy.BundleState.CanBuy);
        Assert.Equal(300, client.PiggyOffer.GetStateDetail()!.Payout);

        Assert.True(client.Offer.HandleBought(piggy.BundleState, "t1"));
        Assert.Equal((2, 50), (piggy.Level, piggy.Amount));
        client.Trigger.SaveState();
        client = await _world.StartAsync(_game);
        Assert.Equal((2, 50), (client.PiggyOffer.GetState()!.Level, client.PiggyOffer.GetState()!.Amount));

        // Forty come in while the player pays for three hundred, and the store reports the payment twice.
        client.PiggyOffer.AddGems(290);
        client.PiggyOffer.HandleBought("t2", paidGems: 300);
        client.PiggyOffer.HandleBought("t2", paidGems: 300);
        Assert.Equal((3, 40), (client.PiggyOffer.GetState()!.Level, client.PiggyOffer.GetState()!.Amount));
    }

    [Fact]
    public async Task A_climb_needs_its_currency_and_rests_after_a_round()
    {
        // The events for new players come first.
        var client = await _world.StartAsync(_game);
        foreach (var days in new[] { 1, 1, 4, 23 })
        {
            _world.Clock.Advance(TimeSpan.FromDays(days));
            client = await _world.StartAsync(_game);
        }
        _game.Playing.Add("BBQ Season");
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        client.BbqOffer.AddCurrency("BBQ Season", 60);
        Assert.Equal(new(0, 2, 8, 44), client.BbqOffer.CalculateLevelDetail("BBQ Season"));

        var climb = client.BbqOffer.GetState("BBQ Season")!;
        for (var level = 1; level <= 20; level++)
        {
            client.BbqOffer.AddCurrency("BBQ Season", climb.BundleState.Bundle.RequiredCurrency);
            Assert.True(climb.BundleState.CanBuy);
            client.Offer.HandleBought(climb.BundleState, null);
        }
        Assert.Equal((21, 15), (climb.Level, climb.BundleState.Bundle.Level));
        client.BbqOffer.AddCurrency("BBQ Season", 1000);
        Assert.False(climb.BundleState.CanBuy);
        _world.Clock.Advance(TimeSpan.FromHours(8));
        client.BbqOffer.AddCurrency("BBQ Season", 1000);
        Assert.Equal((1060, true), (climb.Amount, climb.BundleState.CanBuy));
    }

    public ValueTask DisposeAsync() => _world.DisposeAsync();
}
