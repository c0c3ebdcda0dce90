using System.Text;
using LiveOps;

namespace Backend.Tests;

public sealed class AccountTests
{
    readonly TestGame _game = new() { Progress = "level 40"u8.ToArray() };

    [Fact]
    public void Who_knows_the_id_of_a_player_and_the_name_of_his_machine_neither_reads_nor_changes_his_game()
    {
        using var world = new World();
        var owner = world.Start(_game);
        world.Wait(owner.Login.LoginAsync(LoginType.Device, _game.Progress));
        Assert.True(world.Wait(owner.Profile.SaveUserProfileAsync(_game.Progress)));

        var copy = new TestGame(_game.Machine) { UserId = _game.UserId };
        var stranger = world.Start(copy);
        Assert.NotEqual(_game.UserId, copy.UserId);
        Assert.NotEqual(owner.Users.User!.UsrId, stranger.Users.User!.UsrId);
        Assert.False(world.Wait(stranger.Login.LoginAsync(LoginType.Device, [1])).HasRestore);
        world.Wait(stranger.Profile.SaveUserProfileAsync("scribble"u8.ToArray()));

        // The stranger may also make calls that the game never would.
        using var line = RuntimeServiceProvider.Create(world.Address, new(World.ApiKey, World.SecretKey, _game.UserId), world.Time);
        var (users, logins) = (new UserApiService(line), new LoginApiService(line));
        Assert.Null(world.Wait(users.OpenGameAsync(Opening(_game.UserId)))!.User);
        Assert.Null(world.Wait(logins.GetProfileAsync(_game.UserId)));
        Assert.NotNull(world.Wait(users.OpenGameAsync(Opening(Guid.NewGuid())))!.User);
        Assert.Null(world.Wait(logins.GetProfileAsync(_game.UserId))!.LoginResult!.RestoredUser);
        Assert.Null(world.Wait(logins.RestoreAsync(_game.UserId, new() { Type = LoginType.Code }, Opening(_game.UserId)))!.LoginResult!.RestoredUser);
        Assert.Null(world.Wait(users.OpenGameAsync(Opening(_game.UserId)))!.User);

        Assert.Equal("level 40"u8, ReadSavedGame(world, _game));

        static OpenGameDto Opening(Guid id) =>
            new() { ExternalUserId = id, NetworkVersion = ClientBalanceRaw.NetworkVersion, DeviceSecret = new('0', 64), IsInitial = true, IsNewUser = true };
    }

    [Fact]
    public void What_one_backend_hears_opens_no_account_at_another()
    {
        using var world = new World();
        world.Start(_game);
        using var line = RuntimeServiceProvider.Create(world.Address, new(World.ApiKey, World.SecretKey, _game.UserId), world.Time);

        Assert.Null(OpenWithSecretOf(new("https://elsewhere.example")));
        Assert.NotNull(OpenWithSecretOf(world.Address.Uri));

        object? OpenWithSecretOf(Uri backend) => world.Wait(new UserApiService(line).OpenGameAsync(new()
        {
            ExternalUserId = _game.UserId, NetworkVersion = ClientBalanceRaw.NetworkVersion, DeviceSecret = new LocalConfig(_game.Store).GetDeviceSecret(backend),
        }))!.User;
    }

    [Fact]
    public void The_backend_keeps_nothing_that_opens_an_account()
    {
        using var world = new World();
        List<string> secrets = [];
        world.Network = (request, next) =>
        {
            secrets.AddRange(request.Headers.Where(header => header.Key == HeaderName.UserToken).Select(header => header.Value));
            return next(request);
        };
        var login = world.Start(_game).Login;
        string[] codes = [world.Wait(login.CreateLinkCodeAsync(_game.Progress))!, world.Wait(login.CreateLastingCodeAsync())!];
        secrets.AddRange([.. codes.Select(LinkCode.Parse), new LocalConfig(_game.Store).GetDeviceSecret(world.Address.Uri)]);
        world.Service.Dispose();

        var file = Encoding.Latin1.GetString(world.Folder.Read(BackendSettings.DatabaseFile)!);
        Assert.Contains($"{_game.UserId}", file);
        Assert.All(secrets, secret => Assert.DoesNotContain(secret, file));
    }

    [Theory]
    [InlineData("typed carelessly", true)]
    [InlineData("after four misses", true)]
    [InlineData("after five misses", false)]
    [InlineData("too late", false)]
    [InlineData("used by another", false)]
    [InlineData("replaced by a newer one", false)]
    public void A_code_brings_a_game_to_one_machine_for_a_short_while(string how, bool works)
    {
        using var world = new World();
        var game = new TestGame("desktop");
        var (first, second) = (world.Start(_game).Login, world.Start(game).Login);
        var code = world.Wait(first.CreateLinkCodeAsync(_game.Progress))!;
        var misses = how switch { "after four misses" => 4, "after five misses" => 5, _ => 0 };
        for (var i = 0; i < misses; i++)
            Assert.False(world.Wait(second.EnterLinkCodeAsync(LinkCode.Create())).HasRestore);
        if (how == "typed carelessly")
            code = $" {code.ToLowerInvariant().Replace('0', 'o')}";
        if (how == "too late")
            world.Skip(LinkCode.Lifetime);
        if (how == "used by another")
            Assert.True(world.Wait(world.Start(new("phone")).Login.EnterLinkCodeAsync(code)).HasRestore);
        if (how == "replaced by a newer one")
            world.Wait(first.CreateLinkCodeAsync(_game.Progress));

        Assert.Equal(works, world.Wait(second.EnterLinkCodeAsync(code)).HasRestore);
        Assert.Equal(works, world.Wait(second.RestoreAsync(_game.UserId)));
        world.Start(game);
        Assert.Equal((works, works), (game.UserId == _game.UserId, game.Progress.SequenceEqual(_game.Progress)));
    }

    [Theory]
    [InlineData("both were seen", false)]
    [InlineData("the newer one never arrived", true)]
    [InlineData("an older game doesn't say", false)]
    public void A_code_that_was_written_down_brings_the_game_back_until_the_player_has_a_newer_one(string how, bool worksStill)
    {
        using var world = new World();
        var login = world.Start(_game).Login;
        world.Wait(login.CreateLinkCodeAsync(_game.Progress));
        var old = world.Wait(login.CreateLastingCodeAsync())!;
        if (how != "an older game doesn't say")
            world.Wait(login.ConfirmLastingCodeAsync(old));
        var code = world.Wait(login.CreateLastingCodeAsync())!;
        if (how == "both were seen")
            world.Wait(login.ConfirmLastingCodeAsync(code));
        world.Skip(TimeSpan.FromDays(3000));
        foreach (var game in new TestGame[] { new("new machine"), new("the one after") })
        {
            login = world.Start(game).Login;
            Assert.Equal(worksStill, world.Wait(login.EnterLinkCodeAsync(old)).HasRestore);
            Assert.True(world.Wait(login.EnterLinkCodeAsync(code)).HasRestore);
            Assert.True(world.Wait(login.RestoreAsync(_game.UserId)));
            Assert.Equal(_game.Progress, game.Progress);
        }
    }

    [Fact]
    public void A_game_comes_back_by_another_code_and_both_machines_know_its_purchases()
    {
        using var world = new World();
        var other = world.Link(_game);
        var desktop = world.Start(other);
        Assert.True(desktop.Offer.HandleOldPurchase("gems", 49.99f, "t1"));
        var code = world.Wait(desktop.Login.CreateLinkCodeAsync("level 41"u8.ToArray()))!;

        var laptop = world.Start(_game);
        Assert.False(laptop.Offer.HandleOldPurchase("gems", 49.99f, "t1"));
        Assert.Equal(SpendSegment.GrandDolphin, laptop.Segmentation.GetSpendSegment(FilterType.LifetimeSpendSegment));
        Assert.True(world.Wait(laptop.Login.RestoreAsync(world.Wait(laptop.Login.EnterLinkCodeAsync(code)).RestorableUsers!.Single().ExternalId)));
        Assert.Equal("level 41"u8, _game.Progress);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_progress_of_a_machine_never_overwrites_the_game_that_it_takes_over(bool arrivesDamaged)
    {
        using var world = new World(trustsMachineNames: true);
        Assert.True(world.Wait(world.Start(_game).Login.LoginAsync(LoginType.Device, _game.Progress)).IsSuccess);
        var game = new TestGame(_game.Machine);
        var second = world.Start(game);
        Assert.True(world.Wait(second.Login.LoginAsync(LoginType.Device, game.Progress)).HasRestore);

        if (arrivesDamaged)
            world.Rewrite("ILoginApiService/RestoreAsync", response => response.LoginResult!.RestoredUser!.Profile = new() { Data = [1] });
        _ = second.Profile.SaveUserProfileAsync("level 1, newer"u8.ToArray());
        _ = second.Profile.SaveUserProfileAsync("level 1, newest"u8.ToArray());
        Assert.Equal(!arrivesDamaged, world.Wait(second.Login.RestoreAsync(_game.UserId)));
        if (arrivesDamaged)
            Assert.True(world.Wait(second.Profile.SaveUserProfileAsync("level 2"u8.ToArray())));
        world.Play(minutes: 1);

        Assert.Equal((!arrivesDamaged, !arrivesDamaged), (game.UserId == _game.UserId, game.Progress.SequenceEqual(_game.Progress)));
        Assert.Equal("level 40"u8, ReadSavedGame(world, _game));
    }

    [Fact]
    public void Others_see_what_a_player_shows_them_and_nothing_that_would_swamp_their_machines()
    {
        using var world = new World();
        var (mine, other) = (world.Start(_game), world.Start(new("desktop")));
        world.Wait(mine.Profile.ChangeNickAsync("Dusty"));
        Assert.Equal(ResponseError.Duplicate, world.Wait(other.Profile.ChangeNickAsync("dusty")).Error);
        Assert.True(world.Wait(other.Profile.SaveEventProfileAsync([1, 2, 3])));
        Assert.False(world.Wait(other.Profile.SaveEventProfileAsync(new byte[1 << 20])) || world.Wait(other.Profile.SavePublicProfileAsync(new byte[1 << 20])));

        Assert.Null(world.Wait(mine.Profile.GetEventProfileAsync(mine.Users.User!.UsrId + 100)));
        Assert.Equal([1, 2, 3], world.Wait(mine.Profile.GetEventProfileAsync(other.Users.User!.UsrId))!.Data);
        Assert.Null(mine.Users.EventProfileData);
    }

    [Fact]
    public void Who_tries_out_his_badges_sends_only_the_last_choice()
    {
        using var world = new World();
        var client = world.Start(_game);
        world.Calls.Clear();
        world.Wait(Task.WhenAll(new byte[] { 1, 2, 3, 1, 4, 1, 2 }.Select(badge => client.Profile.SaveEventProfileAsync([badge]))));
        Assert.Equal(2, world.Calls.Count);
        Assert.Equal([2], world.Start(_game).Users.EventProfileData!);
    }

    /// <summary>The saved game that the backend has, as a new machine gets it.</summary>
    static byte[] ReadSavedGame(World world, TestGame game)
    {
        new LocalConfig(game.Store).IsNewUser = true;
        world.Start(game);
        return game.InitialProfile!;
    }
}
