using R3;
using static Game.Tests.ChestPlayer;

namespace Game.Tests;

/// <summary>However chests are given, each is opened once, every caller gets his answer, and the next chests can be opened.</summary>
public class ChestOpeningTests
{
    /// <param name="Begin">Gives chests, and returns the tasks that their givers wait for.</param>
    sealed record Case(Func<ChestPlayer, Task[]> Begin, LootBoxType[] Opened, int Gems, int Unopened = 0);

    static readonly Dictionary<string, Case> Cases = new()
    {
        ["during a run"] = new(game => [game.Give(Small), After(game, 1, () => game.Give(Lilys))], [Small, Lilys], 10),
        ["while the first is announced"] = new(game => [game.Give(Lilys), After(game, 1, () => game.Give(Small))], [Lilys, Small], 10),
        ["during a single opening"] = new(game => [Single(game, Small), After(game, 1, () => game.Give(Lilys))], [Small, Lilys], 10),
        ["a single one during a run"] = new(game => [game.Give(Lilys), After(game, 1, () => Single(game, Small))], [Lilys, Small], 10),
        ["a chest in a chest comes last"] = new(game => [game.Give(Nested), game.Give(Lilys)], [Nested, Lilys, Small], 110),
        ["a chest in a single chest"] = new(game => [Single(game, Nested)], [Nested, Small], 110),
        ["a failing one is kept, and the others open"] = new(game => [game.Give(Broken), game.Give(Small)], [Small], 10, Unopened: 1),
        ["an empty one is skipped"] = new(game => [game.Give(Empty), game.Give(Small)], [Small], 10),
        ["bought ones come first"] = new(game => [Stored(game, Lilys), game.Give(Small, RewardSource.HardCurrency, 2)], [Small, Small, Lilys], 20),
        ["a chapter opens as many as it gave, the oldest first"] =
            new(game => [Stored(game, Small, RewardSource.QuestChapter), game.Give(Lilys, RewardSource.QuestChapter)], [Small], 10, Unopened: 1),
        ["a lesson's is only stored"] = new(game => [game.Give(Lilys, RewardSource.FirstChestTutorial)], [], 0, Unopened: 1),
        ["from an event that it may cover"] = new(game => [From(game, Urgency.Lesson)], [Small], 10),
        ["from an event that it has to wait for"] = new(game => [From(game, Urgency.Star)], [Small], 10),
        ["skipped while the lid flies up"] = new(game => [game.Give(Nested), After(game, 2, () => Skip(game))], [Nested, Small], 110),
        ["the screen is closed from outside"] = new(game => [game.Give(Small), After(game, 1, () => Do(game.Player.Ui.CloseAllWindows))], [Small], 10),
        ["the announcement is closed from outside"] =
            new(game => [game.Give(Lilys), After(game, 1, () => Do(game.Player.Ui.CloseAllWindows))], [], 0, Unopened: 1),
    };

    public static TheoryData<string> CaseNames => [.. Cases.Keys];

    [Theory, MemberData(nameof(CaseNames))]
    public void Every_chest_is_opened_once(string name)
    {
        using var game = new ChestPlayer();
        var expected = Cases[name];
        var flows = expected.Begin(game);
        game.Player.OpenChests();
        game.Player.Game.Play(1);

        Assert.Equal(expected.Opened, game.Opened);
        Assert.Equal((expected.Gems, expected.Unopened), (game.Gems, game.Unopened));
        Assert.All(flows, flow => Assert.True(flow.IsCompletedSuccessfully));
        Assert.True(game.Opener.IsFree);
        Assert.False(game.Player.Get<QueuedEventsController>().HasCurrentEvent);
    }

    [Fact]
    public void Whoever_is_quick_opens_his_chest_with_the_first_tap()
    {
        using var game = new ChestPlayer();
        game.Give(Lilys).Detach();
        Patience.Until(() => game.Player.Open<ManagerChestOpenScreen>() is not null, () => game.Player.Game.Play(.05), 60);
        game.Player.Game.Play(.25);
        game.Player.Tap(game.Player.Open<ManagerChestOpenScreen>()!.OpenButton);
        Assert.Null(game.Player.Open<ManagerChestOpenScreen>());
    }

    [Fact]
    public void Killed_at_any_moment_the_player_gets_everything_once()
    {
        var disk = new CrashingDisk();
        int first;
        using (var game = new ChestPlayer(disk))
        {
            first = disk.States.Count;
            game.Player.Get<RewardService>()
                .ApplyRewardsSimultaneously([Lilys.AsReward(RewardSource.Free), Nested.AsReward(RewardSource.Free)], _ => null).Detach();
            // Saves every change at once, so that the test sees each state.
            using var saving = game.Player.Game.Runtime.Loop.On(Phase.BeforeDraw, () =>
            {
                if (disk.HasChanges)
                    PrefsManager.ForceSave();
            }, "test");
            game.Player.OpenChests();
        }
        string[] ofChests = [PrefKeys.LootBoxMainInventory, PrefKeys.RewardsCache, PrefKeys.ManagersSave];
        var states = disk.States.Skip(first).DistinctBy(state => string.Join('|', ofChests.Select(key => state.GetValueOrDefault(key)))).ToArray();
        Assert.True(states.Length >= 5);
        foreach (var state in states)
        {
            using var game = new ChestPlayer(new CrashingDisk(state));
            // The saved chests come a moment after the level begins.
            game.Player.Game.Play(4);
            game.Player.OpenChests();
            var lily = game.Player.Get<MManagersInventory>().GetManagerCard(ManagersConfig.LilyCardID);
            Assert.Equal((110, 30, 0, 0), (game.Gems, game.Player.Get<GameStats>().Get(RewardId.CurrencyBourbon).CurrentAmount, lily?.Duplicates, game.Unopened));
        }
    }

    [Fact]
    public void A_saved_chest_that_nobody_knows_keeps_no_other_closed()
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.LootBoxMainInventory, """
            [{"Id":"gone","LootBoxSource":"free","GivenLevel":0,"CardsLevel":0,"LootBoxOpenMode":1},
             {"Id":"ROAD_COMMON","LootBoxSource":"free","GivenLevel":0,"CardsLevel":0,"LootBoxOpenMode":0}]
            """);
        using var game = new ChestPlayer(save);
        game.Player.OpenChests();
        Assert.Equal((10, false), (game.Gems, PrefsManager.HasKey(PrefKeys.LootBoxMainInventory)));
    }

    [Fact]
    public void Every_chest_has_a_name_and_holds_what_it_promises()
    {
        using var game = new ChestPlayer();
        var generator = game.Player.Get<LootGenerator>();
        Assert.Equal(Enum.GetValues<LootBoxType>().Skip(1), BaseLootBoxConfig.LootBoxData.Keys.Order());
        Assert.All(BaseLootBoxConfig.LootBoxData.Values, data => Assert.NotEqual(data.Name, data.Name.LocalizedOrTerm()));
        Assert.All(BaseLootBoxConfig.LootBoxData.Values.OfType<ManagerLootBoxData>().Where(data => data.RewardContext == RewardContext.Everywhere), data =>
        {
            var chest = new LootBoxDataToOpen(data, RewardSource.Free, 3, 3, default);
            var (promise, loot) = (generator.GetPromise(chest).Loot, generator.GenerateLootData(chest));
            Assert.InRange(loot[0].Reward.GetIntAmount(), promise.BourbonMin, promise.BourbonMax);
            Assert.Equal(promise.DuplicatesTotal, loot.Where(item => item.Manager?.Rarity <= ManagerRarity.Epic).Sum(item => item.Reward.GetIntAmount()));
        });
    }

    [Fact]
    public void A_tap_on_a_feature_s_chest_lists_its_rewards_and_one_that_nobody_fills_is_not_given()
    {
        using var game = new ChestPlayer();
        var preview = new Kit().RewardPreview(Nested.AsReward(RewardSource.Free));
        var discoveries = 0;
        game.Player.Get<QuestEvents>().DiscoverTheDetails.Subscribe(_ => discoveries++);
        game.Player.Ui.Overlay.Add(preview);
        game.Player.Tap(preview);
        var listed = game.Player.WaitFor<ManagerChestInfoScreen>().Node.All<RewardPreview>().Select(card => card.Reward.ID);
        Assert.Equal([RewardId.CurrencyGem, RewardId.ChestRoadCommon], listed);
        Assert.Equal(1, discoveries);
        Assert.True(game.Player.Get<RewardService>().IsRewardBlocked(LootBoxType.victor_chest_3.AsReward(RewardSource.Free)));
    }

    static Task Single(ChestPlayer game, LootBoxType chest) => game.Opener.OpenSingleLootBox(chest.GetBoxData(), RewardSource.Free, default);

    static Task Stored(ChestPlayer game, LootBoxType chest, RewardSource? source = null) =>
        Do(() => game.Player.Get<RewardService>().ApplyRewardImmediate(chest.AsReward(source ?? RewardSource.Free)));

    static Task From(ChestPlayer game, Urgency urgency)
    {
        var grant = Task.CompletedTask;
        game.Player.Get<QueuedEventsController>().AddEvent(new(urgency, _ => grant = game.Give(Small)));
        return grant;
    }

    static Task Skip(ChestPlayer game)
    {
        var screen = game.Player.Open<LootBoxScreen>()!;
        game.Player.Tap(screen.ClickHandler);
        game.Player.Tap(screen.SkipButton);
        Assert.Equal(LootBoxScreen.HandleState.CloseWindow, screen.State);
        return Task.CompletedTask;
    }

    static Task After(ChestPlayer game, double seconds, Func<Task> next)
    {
        game.Player.Game.Play(seconds);
        return next();
    }

    static Task Do(Action step)
    {
        step();
        return Task.CompletedTask;
    }
}
