using System.Text.Json.Nodes;
using R3;

namespace Game.Tests;

// The log hears the errors of the whole process, so that no other test may run beside this one.
[CollectionDefinition(nameof(AnalyticsTests), DisableParallelization = true)]
[Collection(nameof(AnalyticsTests))]
public sealed class AnalyticsTests : Host, IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("marrowgate-");

    public override DataFolder Data => new(_folder.FullName);

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void The_log_tells_what_came_of_each_level_that_a_manager_lacked_something_for()
    {
        using (var game = new GameHost(new MemoryStore(), isWatched: false))
        {
            game.Runtime.Host = this;
            game.EnterLevel();
            var (level, visit) = (game.Level!, game.Level!.Get<ManagerUpgradeVisit>());
            var card = level.Get<MManagersInventory>().AddCard(ManagersConfig.CoreCards[0], 1, RewardSource.Free);
            level.Get<GameStats>().Get(RewardId.CurrencyGem).Add(1000);
            visit.Begin(card);
            visit.Upgrade(false);
            Assert.True(level.Get<MUI>().GetWindow<MissingResourcesWindow>().Model.TryBuy());
            visit.Upgrade(false);
            visit.End();
            visit.Begin(card);
            visit.Upgrade(false);
            visit.End();
        }
        Assert.Equal(["BoughtAndUpgraded", "NotLookedAndClosed", "LookedAndClosed"],
            ReadLog().Select(line => (string?)line["next_step"]).OfType<string>());
    }

    [Theory]
    [InlineData(false, "investor_money_and_gems")]
    [InlineData(true, "investor_money")]
    public void The_log_tells_what_the_investor_has_offered_for_a_commercial(bool isSurprise, string name)
    {
        using (var game = new GameHost(new MemoryStore(), isWatched: false))
        {
            game.Runtime.Host = this;
            game.EnterLevel();
            var gems = new InvestorGift(new(RewardId.CurrencyGem, RewardType.Currency, 5), isSurprise);
            game.Level!.Get<MUI>().ShowModeledWindowByFade<InvestorPopup, InvestorPopupModel>(
                new(SafeDouble.One, 1, IsFree: false, AllAutomated: false, SafeDouble.One) { Gifts = [gems] });
            game.Play(1);
        }
        Assert.Contains(name, ReadLog().Select(line => (string?)line["ad_name"]));
    }

    [Fact]
    public void The_log_tells_once_when_a_feature_came_into_the_players_life()
    {
        using (var game = new GameHost(new MemoryStore(), isWatched: false))
        {
            game.Runtime.Host = this;
            game.EnterLevel();
            game.Play(60);
            game.Level!.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 15);
            game.Root!.Get<MSceneLoader>().ReloadLevel();
            game.EnterLevel();
        }
        var first = ReadLog().Single(line => ((string?)line["event"], (string?)line["feature"]) == ("first", "investor"));
        Assert.Equal((1, 1, 1.0, 0),
            ((int)first["day"]!, (int)first["visit"]!, Math.Round((double)first["minute"]!), (int)first["level"]!));
    }

    [Fact]
    public void The_log_tells_what_each_level_has_brought_in()
    {
        var income = 0d;
        using (var player = new Newcomer(Newcomer.SaveOn(1)))
        {
            player.Game.Runtime.Host = this;
            player.Game.Restart();
            player.Game.EnterLevel();
            player.Game.Play(1);
            player.Business(0).Unlock();
            player.Level.AddEmployee(player.Business(0).Station.Type, 0);
            player.Get<SUnpackingV1>().GetBoxUI(player.Business(0).Station.Type)!.ForceClick();
            player.Get<SStationIncome>().Collected.Subscribe(pin => income += pin.Amount.GetValue());
            Patience.Until(() => income > 0, () =>
            {
                player.Game.Play(1);
                player.Get<SStationIncome>().ForceHandCollect(player.Business(0).Business);
            }, 60);
            player.Get<LevelUpService>().LevelUp();
        }
        var told = ReadLog().Single(line => (string?)line["event"] == "level_income");
        Assert.Equal((1, income), ((int)told["level_id"]!, (double)told["total_income"]!));
    }

    [Fact]
    public void The_ads_for_each_amount_are_counted_by_themselves()
    {
        using (var game = new GameHost(new MemoryStore()))
        {
            game.Runtime.Host = this;
            game.EnterLevel();
            foreach (var level in new[] { 1, 2, 2 })
                game.Level!.Get<MAnalytics>().OnAdViewInteraction(ScaleRewardsConfig.Gems.GetPlacement(level));
        }
        Assert.Equal(["workshop workshop_gems_lvl_1 1", "workshop workshop_gems_lvl_2 1", "workshop workshop_gems_lvl_2 2"],
            ReadLog().Where(line => (string?)line["event"] == "ad_view_interaction").Select(line => $"{line["placement_id"]} {line["ad_name"]} {line["ad_number"]}"));
    }

    [Fact]
    public void The_log_tells_the_story_of_a_session()
    {
        using (var game = new GameHost(new MemoryStore()))
        {
            game.Runtime.Host = this;
            game.EnterLevel();
            game.Root!.Get<MSceneLoader>().ReloadLevel();
            game.EnterLevel();
            var level = game.Level!;
            level.Get<MUI>().ShowWindowByFade<AlertPopup>();
            var gems = level.Get<GameStats>().Get(RewardId.CurrencyGem);
            gems.Add(30);
            gems.Spend(20, new("shop", detail: "chest"));
            level.Get<MAnalytics>().OnReward("mailbox_welcome", "mailbox_welcome", "gems", 5, "gems", float.PositiveInfinity);
            Logger.For<AnalyticsTests>().Error("the safe is stuck");
            game.Quit();
        }
        var log = ReadLog();
        Assert.Equal(
            ["app_open", "currency_snapshot", "level_start", "zone_unlocked", "loading_end", "loading_end",
                "window_opened", "spend", "gems_payment", "reward", "error", "session_end"],
            log.Select(line => (string?)line["event"]));
        Assert.Equal(("mailbox", "welcome", "level_0"), ((string?)log[9]["source_type"], (string?)log[9]["source_id"], (string?)log[9]["mode_detail"]));
    }

    JsonNode[] ReadLog() => [.. File.ReadLines(Path.Combine(_folder.FullName, "events", "events-000001.jsonl")).Select(line => JsonNode.Parse(line)!)];
}
