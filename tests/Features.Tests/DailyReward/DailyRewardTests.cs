using System.Globalization;

namespace Features.Tests;

public class DailyRewardTests
{
    /// <summary>What somebody gets who looks in every day, page by page, a week in each line.</summary>
    const string SixtyDays = """
        1-7: 10 Gem, 40 Bourbon, 4 InvestorMoney, 5 Hammer, 20 Gem, 1 ManagerRare, 1 ManagerEpicEntertainment
        8-30: 10 Gem, 50 Bourbon, 5 InvestorMoney, 6 Hammer, 25 Gem + 10 Gem, 1 ManagerRare, 1 ChestRare
        15 Gem, 60 Bourbon, 6 InvestorMoney, 7 Hammer + 10 Gem, 30 Gem, 1 ManagerRare, 1 ChestRare
        15 Gem, 70 Bourbon, 7 InvestorMoney + 10 Gem, 8 Hammer, 35 Gem, 1 ManagerRare, 1 ChestRare
        20 Gem, 1 ChestEpic + 10 Gem
        31-60: 15 Gem, 60 Bourbon, 6 InvestorMoney, 7 Hammer, 30 Gem, 1 ManagerRare + 10 Gem, 1 ChestRare
        15 Gem, 70 Bourbon, 7 InvestorMoney, 8 Hammer, 35 Gem + 10 Gem, 1 ManagerRare, 1 ChestRare
        20 Gem, 80 Bourbon, 8 InvestorMoney, 9 Hammer + 10 Gem, 40 Gem, 2 ManagerRare, 1 ChestRare
        20 Gem, 90 Bourbon, 9 InvestorMoney + 10 Gem, 10 Hammer, 45 Gem, 2 ManagerRare, 1 ChestRare
        25 Gem, 1 ChestEpic + 10 Gem
        61-90: 15 Gem
        """;

    [Fact]
    public void Sixty_days_pay_as_the_table_says()
    {
        using var player = Guest();
        var daily = player.Get<DailyRewardService>();
        var (table, page) = (new List<string>(), default(DailyPage));
        for (var day = 1; day <= 61; day++)
        {
            var isNewPage = daily.Page != page;
            page = daily.Page;
            var given = string.Join(" + ", daily.Claim(1).Select(reward => $"{reward.Amount} {reward.ID}".Replace("Currency", "").Replace("Random", "")));
            if (isNewPage)
                table.Add($"{page.FirstDay}-{page.LastDay}: {given}");
            else if ((day - page.FirstDay) % 7 == 0)
                table.Add(given);
            else
                table[^1] += $", {given}";
            player.Pass(TimeSpan.FromDays(1));
            player.Game.Play(1.1);
        }
        Assert.Equal(SixtyDays.Split('\n'), table);
    }

    /// <summary>The player claims whenever he can, turns the machine's clock, and closes the game now and then.</summary>
    [Theory]
    [InlineData("twice on a day", 0, "01-09/12:00 claim claim 01-09/23:59 claim", 1)]
    [InlineData("at midnight", 0, "01-09/23:59 claim 01-10/00:00 claim", 2)]
    [InlineData("five days away", 0, "01-09/12:00 claim close 01-14/12:00 claim claim", 2)]
    [InlineData("five days without claiming", 0, "01-09/12:00 close 01-14/12:00 claim", 1)]
    [InlineData("ahead, back, and ahead again", 0, "01-09/12:00 claim 01-10/12:00 claim 01-09/13:00 claim 01-10/12:00 claim", 2)]
    [InlineData("back a day with the game closed", 0, "01-09/12:00 claim close 01-08/12:00 claim 01-09/11:00 claim", 1)]
    [InlineData("a half-hour zone, around its midnight", 5.5, "01-09/23:50 claim 01-10/00:01 claim 01-10/00:20 claim close 01-10/23:59 claim", 2)]
    [InlineData("one in the west", -3.5, "01-09/00:05 claim 01-09/03:40 claim close 01-09/23:59 claim", 1)]
    public void Each_day_pays_once(string _, double zoneHours, string steps, int paidDays)
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(zoneHours), "", "");
        var (time, save) = (new SimulatedTime(At(steps.Split(' ')[0]), zone), Newcomer.SaveOn(2));
        var (game, paid) = (Start(), 0);
        foreach (var step in steps.Split(' '))
            if (step == "claim")
                paid += game.Level!.Get<DailyRewardService>().Claim(1).Count > 0 ? 1 : 0;
            else if (step == "close")
            {
                game.Dispose();
                game = Start();
            }
            else
            {
                time.SetUtcNow(At(step));
                game.Play(1.1);
            }
        game.Dispose();
        Assert.Equal(paidDays, paid);

        GameHost Start()
        {
            var opened = new GameHost(save, time, seed: 1, isWatched: false);
            opened.EnterLevel();
            return opened;
        }

        DateTimeOffset At(string local) => new(DateTime.Parse($"2030-{local.Replace('/', ' ')}", CultureInfo.InvariantCulture), zone.BaseUtcOffset);
    }

    [Fact]
    public void It_opens_with_the_game_until_it_is_taken_and_a_commercial_doubles_it()
    {
        using var player = Guest();
        player.WaitFor<DailyRewardScreenV2>();
        player.Ui.GoBack();
        player.Game.Play(1);
        player.GoAway(hours: 24);
        player.Game.Play(5);
        player.Reload();
        player.Game.Play(5);
        Assert.Null(player.Open<DailyRewardScreenV2>());

        player.Get<DailyRewardService>().BeginDay(8);
        Restart();
        // The road doesn't flash up before it.
        Assert.NotNull(player.Open<DailyRewardScreenV2>());
        player.Game.Play(5);
        var gems = GemsOf(player);
        player.Tap("CLAIM x2");
        player.Game.Play(60);
        Assert.Equal(gems + 20, GemsOf(player));
        player.Tap("SEE YOU TOMORROW");
        Restart();
        player.Game.Play(5);
        Assert.Null(player.Open<DailyRewardScreenV2>());

        void Restart()
        {
            player.Game.Restart();
            player.Game.EnterLevel();
        }
    }

    [Fact]
    public void The_first_week_s_gift_comes_with_the_next_start()
    {
        using var player = Guest();
        var gems = GemsOf(player);
        player.Get<DailyRewardService>().BeginDay(6);
        Assert.Single(player.Get<DailyRewardService>().Claim(1));
        Assert.Equal(gems, GemsOf(player));
        for (var start = 0; start < 2; start++)
        {
            player.Reload();
            Assert.Equal(gems + 10, GemsOf(player));
        }
    }

    [Fact]
    public void A_day_pays_once_wherever_the_game_is_killed()
    {
        var disk = new CrashingDisk();
        disk.SetInt(PrefKeys.LevelNumber, 2);
        int gems;
        using (var player = Guest(disk))
        {
            gems = GemsOf(player);
            player.Get<DailyRewardService>().BeginDay(12);
            PrefsManager.ForceSave();
            disk.States.RemoveRange(0, disk.States.Count - 1);
            player.WaitFor<DailyRewardScreenV2>();
            player.Tap("CLAIM");
            player.Game.Play(3);
            PrefsManager.ForceSave();
        }
        Assert.InRange(disk.States.Count, 3, 30);
        foreach (var state in disk.States)
        {
            using var player = Guest(new CrashingDisk(state));
            player.Get<DailyRewardService>().Claim(1);
            player.Reload();
            Assert.Equal(gems + 25 + 10, GemsOf(player));
        }
    }

    /// <summary>Gems, the manager of the seventh day, an epic chest.</summary>
    [Theory]
    [InlineData(0, "10 1 1")]
    [InlineData(2, "15 1 1")]
    [InlineData(3, "20 1 2")]
    public void Vip_tiers_raise_all_but_what_is_rare(int tier, string amounts)
    {
        var save = Newcomer.SaveOn(2);
        save.SetInt("big_boss_bonus_tier", tier);
        using var player = Guest(save);
        Assert.Equal(amounts, string.Join(' ', new[] { 1, 7, 30 }.Select(day => player.Get<DailyRewardService>().RewardOf(day).Amount)));
    }

    [Theory]
    [InlineData("""{"_r":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"9"}],"_s":[],"_p":[9]}""")]
    [InlineData("[")]
    public void A_table_that_isnt_whole_changes_nothing(string table)
    {
        using var player = Guest();
        using var log = new ErrorLog();
        player.Serve(("daily_rewards_config", table));
        Assert.Equal("10", player.Get<DailyRewardService>().RewardOf(1).Amount);
        Assert.NotEmpty(log.Errors);
    }

    /// <summary>What the game doesn't know costs only that day. A table with cars is for those who collect them.</summary>
    [Theory]
    [InlineData("""{"Par0":"CurrencyElephant","Par1":"Currency","Par2":"1"}""", "9 40 9")]
    [InlineData("""{"Par0":"AutoparkChest","Par1":"AutoparkCar","Par2":"1"}""", "10 40 5")]
    public void A_servers_table_gives_nothing_that_the_player_cant_have(string second, string amounts)
    {
        using var player = Guest();
        string[] rewards = [.. Enumerable.Repeat("""{"Par0":"CurrencyGem","Par1":"Currency","Par2":"9"}""", 60)];
        rewards[1] = second;
        player.Serve(("daily_rewards_config", $$"""{"_r":[{{string.Join(',', rewards)}}]}"""));
        Assert.Equal(amounts, string.Join(' ', new[] { 1, 2, 4 }.Select(day => player.Get<DailyRewardService>().RewardOf(day).Amount)));
    }

    /// <summary>On the third level, where everybody has it, and not yet at the motel today.</summary>
    static Newcomer Guest(IKeyValueStore? save = null) => new(save ?? Newcomer.SaveOn(2), new Opening());

    static int GemsOf(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    /// <summary>The page opens by itself, as for players.</summary>
    sealed class Opening : IGameModule
    {
        public void Core(ScopeBuilder services) => services.Single<DailyRewardStartEvent>(typeof(IGameStartEvent));
    }
}
