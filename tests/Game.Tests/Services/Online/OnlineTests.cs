using System.Text;
using System.Text.Json;
using LiveOps;
using static Game.Tests.OwnBackend;

namespace Game.Tests;

public sealed class OnlineTests : IDisposable
{
    readonly OwnBackend _backend = new();

    public void Dispose() => _backend.Dispose();

    /// <summary>The backend's answer can come while the first level is still starting, or later.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void A_game_whose_save_is_lost_comes_back_from_the_backend_unless_another_was_begun(bool comesLate, bool isAnotherBegun)
    {
        using var log = new ErrorLog();
        Guid id;
        using (var before = _backend.Open())
        {
            WaitForClient(before.Game);
            before.Business(0).Unlock();
            before.Game.Play(1);
            Gems(before).Add(777);
            id = PrefsManager.UserId;
            before.Game.Quit();
        }

        _backend.IsAway = comesLate;
        using var player = _backend.Open();
        if (isAnotherBegun)
            player.Business(0).Unlock();
        player.Game.Play(1);
        _backend.IsAway = false;
        PlayUntil(player.Game, () => isAnotherBegun ? _backend.Uploads > 1 : PrefsManager.UserId == id);
        player.Game.EnterLevel();

        Assert.Equal((!isAnotherBegun, !isAnotherBegun), (PrefsManager.UserId == id, Gems(player).CurrentAmount >= 777));
        Assert.True(player.Business(0).Building.IsOpen);
        if (!isAnotherBegun)
            WaitForClient(player.Game);
        Assert.False(PrefsManager.BlockWriting);
        Assert.DoesNotContain(log.Errors, error => error.Contains("can't go on"));
    }

    [Fact]
    public void A_game_that_is_killed_while_its_save_comes_back_has_it_after_the_next_start()
    {
        Guid id;
        using (var before = _backend.Open())
        {
            WaitForClient(before.Game);
            before.Business(0).Unlock();
            before.Game.Play(1);
            Gems(before).Add(777);
            id = PrefsManager.UserId;
            before.Game.Quit();
        }
        var disk = new CrashingDisk();
        using (var killed = _backend.Open(disk))
            PlayUntil(killed.Game, () => disk.Has("SavedRevision"));
        // Under his name, an empty game could later pass for one that the player has put back, and replace his own.
        Assert.DoesNotContain(disk.States, state => $"{id}".Equals(state.GetValueOrDefault(PrefKeys.Guid)) && !state.ContainsKey(PrefKeys.GemsAmountKey));

        using var player = _backend.Open(new CrashingDisk(disk.States.First(state => state.ContainsKey("SavedRevision"))));
        PlayUntil(player.Game, () => PrefsManager.GetInt(PrefKeys.GemsAmountKey) >= 777, seconds: 60);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_played_on_another_machine_goes_on_here_unless_this_one_was_played_without_a_line(bool wasPlayed)
    {
        using var backend = new OwnBackend(isHosted: true);
        MemoryStore home = new(), road = new();
        Visit(home, gems: 10);
        Visit(road, gems: 700);
        if (wasPlayed)
        {
            backend.IsAway = true;
            Visit(home, gems: 20);
            backend.IsAway = false;
        }

        using var player = backend.Open(home);
        var client = WaitForClient(player.Game);
        player.Game.EnterLevel();
        Play(player.Game, 90);
        Assert.Equal((wasPlayed, !wasPlayed), (client.Profile.IsOutdated, Gems(player).CurrentAmount >= 700));

        void Visit(IKeyValueStore save, int gems)
        {
            using var player = backend.Open(save);
            if (!backend.IsAway)
                WaitForClient(player.Game);
            player.Game.EnterLevel();
            if (player.Business(0) is { Building.IsOpen: false } pump)
                pump.Unlock();
            Play(player.Game, 20);
            player.Tap(player.Ui.Canvas.Node);
            Gems(player).Add(gems);
            player.Game.Quit();
        }
    }

    /// <summary>Also if the game had come back from the backend meanwhile, because the save was lost before or after the claim.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void An_earlier_copy_of_the_save_goes_on_when_it_is_put_back_and_claims_again_what_it_had_not_claimed(bool wasLost, bool isLostThen)
    {
        MemoryStore save = new(), copy = new();
        Visit(save, player => player.Business(0).Unlock());
        save.CopyTo(copy);
        Visit(wasLost ? new() : save, player =>
        {
            Gems(player).Add(777);
            Assert.Equal(ResponseError.None, Claim(player));
        });
        if (isLostThen)
            Visit(new MemoryStore(), player => Assert.InRange(Gems(player).CurrentAmount, 777, int.MaxValue));
        Visit(copy, player => Assert.InRange(Gems(player).CurrentAmount, 0, 776));
        Visit(copy, player => Assert.Equal(ResponseError.None, Claim(player)));
        Visit(copy, player => Assert.NotEqual(ResponseError.None, Claim(player)));

        void Visit(IKeyValueStore save, Action<Newcomer> play)
        {
            using var player = _backend.Open(save);
            WaitForClient(player.Game);
            player.Game.EnterLevel();
            play(player);
            Play(player.Game, 20);
            player.Game.Quit();
        }

        static ResponseError Claim(Newcomer player)
        {
            var claim = player.Game.Root!.Get<LiveOpsService>().Provider!.Mailbox.ClaimAsync("welcome", () => { });
            PlayUntil(player.Game, () => claim.IsCompleted);
            return claim.Result;
        }
    }

    [Fact]
    public void Progress_goes_out_when_there_is_some_and_a_resting_game_writes_nothing()
    {
        using var player = _backend.Open();
        WaitForClient(player.Game);
        PlayUntil(player.Game, () => _backend.Uploads == 1, seconds: 10);
        Play(player.Game, 70);

        var (uploads, written) = (_backend.Uploads, LastWrite());
        PlayUntil(player.Game, () => _backend.Count("OpenGameAsync") == 2, seconds: 800);
        Assert.Equal((uploads, written, false), (_backend.Uploads, LastWrite(), PrefsManager.Device.HasChanges));

        // An upload that failed is repeated, even if nothing has changed since.
        Gems(player).Add(1);
        PrefsManager.ForceSave();
        _backend.IsAway = true;
        Play(player.Game, 120);
        _backend.IsAway = false;
        PlayUntil(player.Game, () => _backend.Uploads > uploads, seconds: 120);

        DateTime LastWrite() => File.GetLastWriteTimeUtc(Path.Combine(_backend.Folder.Path, "backend.db-wal"));
    }

    [Fact]
    public void A_purchase_is_sent_without_waiting_for_the_minute_and_our_support_can_tell_when()
    {
        using var player = _backend.Open();
        Assert.Contains("Last backup: N/A", player.Get<SupportMail>().PlayerInfo);
        WaitForClient(player.Game);
        PlayUntil(player.Game, () => _backend.Uploads == 1, seconds: 10);
        Gems(player).Add(80);
        player.Get<QuestEvents>().OnPurchaseMade();
        PlayUntil(player.Game, () => _backend.Uploads == 2, seconds: 20);
        Play(player.Game, 1);
        Assert.Contains($"Last backup: {player.Game.Runtime.Clock.Now:HH}:", player.Get<SupportMail>().PlayerInfo);
    }

    [Fact]
    public void The_backend_gets_each_event_once_and_none_of_the_errors()
    {
        using var player = _backend.Open();
        _backend.LosesAnswer = path => path.EndsWith("ApplyBatchAsync");
        player.Get<MAnalytics>().Send("honk", ("times", 2), ("horn", "Dixie"));
        Logger.For<OnlineTests>().Error("the safe is stuck");
        PlayUntil(player.Game, () => _backend.Count("ApplyBatchAsync") > 1);
        _backend.LosesAnswer = null;

        player.Game.Restart();
        player.Game.EnterLevel();
        Play(player.Game, 40);
        var events = string.Concat(_backend.Read("SELECT events FROM analytics_batch ORDER BY id")).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        Assert.Equal(
            ["app_open", "honk", "session_end", "app_open"],
            events.Select(line => Json.FromText<JsonElement>(line).GetProperty("name").GetString()!).Where(name => name is "app_open" or "honk" or "error" or "session_end"));
        Assert.Contains(events, line => line.Contains(""""name":"honk","parameters":{"times":2,"horn":"Dixie",""""));
        Assert.Contains(events, line => line.Contains("liveops_diagnostics") && line.Contains("liveops_initialized"));
    }

    [Fact]
    public void A_backend_that_comes_late_is_still_asked_for_its_remote_values()
    {
        _backend.IsAway = true;
        using var player = _backend.Open();
        Play(player.Game, 60);
        Assert.False(player.Get<FeatureStateRepository>().IsSettled);
        _backend.IsAway = false;
        PlayUntil(player.Game, () => player.Get<FeatureStateRepository>().IsSettled, seconds: 60);
    }

    [Fact]
    public void The_public_profile_follows_the_level_and_keeps_what_the_player_chose()
    {
        using var player = _backend.Open(Newcomer.SaveOn(1));
        var client = WaitForClient(player.Game);
        Play(player.Game, 5);
        Assert.Contains("\"_lvl\":1", Encoding.UTF8.GetString(client.Users.PublicProfileData!));
        _ = client.Profile.SavePublicProfileAsync("""{"_avt":"mabel"}"""u8.ToArray());
        Play(player.Game, 5);
        player.Get<GameStats>().SetLevelNumber(2);
        Play(player.Game, 5);
        Assert.StartsWith("""{"_lvl":2,"_avt":"mabel",""", Encoding.UTF8.GetString(client.Users.PublicProfileData!));
    }

    [Fact]
    public void Rules_hear_what_the_game_knows_and_nothing_of_features_that_it_lacks()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var values = player.Get<ClientValueSource>();
        player.Business(0).Unlock();
        player.Game.Play(1);
        Gems(player).Add(7);
        player.Get<GemBooster>().AddAmount(2, "test");
        player.Get<MManagersInventory>().AddCard(ManagersConfig.CoreCards.Single(card => card.ID == "manager_epic_refuel"), 3, RewardSource.Free);

        Assert.Equal(["Core", "Piggy"], values.GetPlayingEventExternalIds());
        Assert.Equal(("'Core', 0, 1", "'Core', 1"), ($"{values.GetStationLevels().Single()}", $"{values.GetStationCounts().Single()}"));
        int?[] known =
        [
            values.GetGameLevel(), values.GetCurrencyBalance(ItemType.Gem), values.GetBoosterBalance(LiveOps.BoosterType.GemX2H1),
            values.GetManagerCardBalance(ManagerCardType.EpicRefuel), values.GetManagerCardBalance(ManagerCardType.EpicGrayzone),
            values.GetVaultCardBalance(VaultCardType.AutoPush),
        ];
        Assert.Equal([1, Gems(player).CurrentAmount, 2, 3, 0, 0], known);
        var manager = player.Get<MManagersInventory>().AddCard(ManagersConfig.CoreCards[0], 99, RewardSource.Free);
        var upgrades = player.Get<ManagerUpgrades>();
        Assert.Equal(upgrades.CostOf(manager).Currency.Needed, values.GetManagerCurrencyDeficits().Single().Values.Single());
        var dearest = player.Get<MManagersInventory>().AddCard(ManagersConfig.CoreCards.Single(card => card.ID == "manager_epic_vehicular"), 999, RewardSource.Free);
        Assert.Equal((upgrades.CostOf(manager).Currency.Needed, upgrades.CostOf(dearest).Currency.Needed), upgrades.Missing);
        Assert.Null(values.GetManagerCardBalance(ManagerCardType.Tank1) ?? values.GetCurrencyBalance(ItemType.MadnessShield));
    }

    [Fact]
    public void A_damaged_backend_begins_anew_and_the_game_goes_by_its_clock()
    {
        _backend.Ahead = TimeSpan.FromHours(3);
        _backend.Folder.WriteText("backend.db", new('x', 5000));
        using var player = _backend.Open();
        WaitForClient(player.Game);

        var clock = player.Get<ClocksService>().Get(GameClockId.ServerUtc);
        Assert.Equal((15, true), (clock.Now.Hour, clock.IsTrusted));

        // While the game is minimised, it runs no frames. So it reads the backend's answer only hours later.
        var uploads = _backend.Uploads;
        player.Game.Runtime.Application.Pause();
        Assert.Equal(uploads + 1, _backend.Uploads);
        player.GoAway(5);
        PlayUntil(player.Game, () => player.Game.Runtime.Application.Farewell.IsCompleted);
        Assert.Equal(3, (clock.Now - player.Game.Runtime.Clock.UtcNow).TotalHours, .01);
    }

    [Fact]
    public void A_backend_of_an_older_layout_is_put_aside()
    {
        _backend.Read("CREATE TABLE player (name TEXT)");
        using var player = _backend.Open();
        WaitForClient(player.Game);
        Assert.True(_backend.Folder.Exists("backend.db.unreadable"));
    }

    static BalanceProvider Gems(Newcomer player) => player.Game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem);
}
