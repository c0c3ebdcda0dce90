using Events;
using Robot;

namespace Game.Tests;

/// <summary>The player visits the level of an event, and finds the campaign's level as he has left it.</summary>
public sealed class EventLevelTests
{
    readonly TankFair _fair = new();
    readonly CrashingDisk _disk = new(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 1 });

    [Fact]
    public void An_event_has_money_businesses_quests_and_managers_of_its_own()
    {
        using var player = new Newcomer(_disk, _fair);
        player.Level.SetMoney(new(777));
        var gems = player.Get<GameStats>().Get(RewardId.CurrencyGem);
        var before = gems.CurrentAmount;

        Enter(player);
        BuildTheRange(player);
        Assert.Equal((50 - 5 - 3 - 4, before + 1), (player.Level.CurrentAmount, gems.CurrentAmount));
        Assert.True(player.Get<IAutomatisationDependentHelper>().IsAutomatisatedByManager(StationType.TankShootingRange));

        player.Tap(player.Open<LevelEventGameScreen>()!.ExitButton.Node);
        player.Game.EnterLevel();
        Assert.Equal((RedCanyon.Plan.Id, 777), (player.Get<LevelPlan>().Id, player.Level.CurrentAmount));
        // These cards come from the quest's chest. The manager of the event's level has stayed there.
        Assert.NotEmpty(player.Get<MManagersInventory>().Cards);
        Assert.All(player.Get<MManagersInventory>().Cards, card => Assert.Equal(ManagerContext.Everywhere, card.Config.ManagerContext));

        player.Pass(TimeSpan.FromHours(2));
        Enter(player);
        Assert.Equal(7200, player.Get<OfflineEarningTimer>().OfflineTime, 60.0);
        Assert.True(player.WaitFor<OfflineIncomePopup>().Model.Money > SafeDouble.Zero);
        Assert.True(player.Business(0).Building.IsOpen && player.Get<MLevelQuest>().Chapters.AllQuestGot.CurrentValue);
    }

    [Fact]
    public void A_killed_game_begins_at_home_and_both_levels_are_whole()
    {
        using (var player = new Newcomer(_disk, _fair))
        {
            player.Business(0).Building.Stat.UpgradedLevelNumber.Value = 3;
            PrefsManager.ForceSave();
            _disk.States.Clear();
            Enter(player);
            player.Business(0).Building.Stat.UpgradedLevelNumber.Value = 7;
            player.Game.Play(6);
            player.Get<MSceneLoader>().ReturnFromLevelEventLevel();
            player.Game.EnterLevel();
            PrefsManager.ForceSave();
        }

        var there = new List<int>();
        foreach (var state in _disk.States.DistinctBy(state => state.GetValueOrDefault(LevelKeys.OfEvent("TankFair").Slow)))
        {
            using var player = new Newcomer(new CrashingDisk(state), _fair);
            Assert.Equal((RedCanyon.Plan.Id, 3), (player.Get<LevelPlan>().Id, player.Business(0).Building.CurrentLvl));
            Enter(player);
            there.Add(player.Business(0).Building.CurrentLvl);
        }
        Assert.Equal([0, 7], there.Distinct());
    }

    [Fact]
    public void A_level_may_have_another_light_for_an_eye_that_tilts()
    {
        using var player = new Newcomer(_disk, _fair);
        Enter(player);
        var (camera, plan) = (player.Get<MCamera>(), player.Get<LevelPlan>());
        Assert.Same(plan.TiltedLight, camera.WorldCamera.Lighting);
        camera.Tilt = ZoomTilt.None;
        Assert.Same(plan.Light, camera.WorldCamera.Lighting);
        Assert.NotEqual(plan.TiltedLight, plan.Light);
    }

    void Enter(Newcomer player)
    {
        player.Get<MSceneLoader>().LoadLevelEventLevel(_fair.Event);
        player.Game.EnterLevel();
        // Time for the sign that names the place.
        player.Game.Play(5);
    }

    /// <summary>With a worker, a customer and a manager.</summary>
    static void BuildTheRange(Newcomer player)
    {
        player.HearTheNews();
        player.Tap(player.Business(0).Business.Site.Center);
        player.Tap("BUILD");
        var upgrades = player.Get<MLevelUpgrades>();
        Assert.All(upgrades.UncompletedUpgrades, upgrade => upgrades.TryBuy(upgrade));
        player.Get<MManagersInventory>().AddCard(ManagersConfig.GetCardConfig("m_tanks_1")!, 1, RewardSource.LootBox);
        var quests = player.Get<MLevelQuest>().QuestPresenter;
        quests.Claim(Assert.Single(quests.ShownQuests));
        player.Game.Play(3);
        player.OpenChests();
    }
}
