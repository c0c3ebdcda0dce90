using LiveOps;
using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>What lies in Victor's garden, who gets it, and when.</summary>
public sealed class VictorsGardenTests
{
    [Fact]
    public void Everything_fits_into_the_beds_can_be_found_and_pays_once() => Assert.Empty(GardenDrill.Run(runs: 25).Faults);

    [Theory]
    [InlineData("", "", null)]
    [InlineData("\"_fieldSize\": 3", "\"_fieldSize\": 2", "2 cells a side")]
    [InlineData("\"_sizeX\": 3", "\"_sizeX\": 4", "no such key")]
    [InlineData("\"_sizeX\": 2, \"_sizeY\": 2", "\"_sizeX\": 3, \"_sizeY\": 3", "no such key")]
    [InlineData("\"_mode\": 3", "\"_mode\": 2", "nobody could say")]
    [InlineData("\"_mode\": 2", "\"_mode\": 1", "nobody could say")]
    [InlineData("\"Par1\": \"DiggingDetail\"", "\"Par1\": \"Currency\"", "nobody could say")]
    [InlineData("ChestVictor1", "Marbles", "unknown id")]
    public void A_garden_that_nobody_could_finish_is_refused(string part, string instead, string? problem)
    {
        var text = File.ReadAllText(Path.Combine(PackagedBalance.Folder, "../victors_backyard_balance.json"));
        var (_, report) = BalanceDocument.ReadWithReport<VictorBalanceConfig>(part == "" ? text : text.Replace(part, instead), (document, report) => document.Check(report));
        Assert.Equal(problem is null, report.Errors.Count == 0);
        Assert.Contains(problem ?? "", string.Join("; ", report.Errors));
    }

    /// <summary>However unluckily he digs.</summary>
    [Fact]
    public void The_first_shovels_are_enough_for_the_first_chest()
    {
        using var player = new Newcomer();
        var digs = new Excavation();
        digs.Begin();
        Assert.InRange(digs.Level.FieldSize * digs.Level.FieldSize + digs.Level.StrongCellAmount, 1, BackyardGame.FirstShovels);
    }

    /// <summary>Otherwise everything after it would pay the wrong reward.</summary>
    [Fact]
    public void What_finds_no_room_keeps_its_place_in_the_list()
    {
        using var player = new Newcomer();
        const string Round = """{"_reward":{"Par0":"DiggingDetailRound","Par1":"DiggingDetail","Par2":"1"},"_sizeX":2,"_sizeY":2}""";
        var bed = Engine.Records.FromText<DiggingLevelConfig>("{\"_mode\":2,\"_fieldSize\":3,\"_rewards\":[" + Round + "," + Round + "," + """{"_reward":{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"}}]}""");
        Assert.Equal([4, 0, 1, 4], FieldMaker.Make(bed).Select(entry => entry._cells.Count));
    }

    /// <summary>What the save says of a bed must fit the bed.</summary>
    [Theory]
    [InlineData("", "", 3, true)]
    [InlineData("\"_levelIndex\":2", "\"_levelIndex\":3", 4, true)]
    [InlineData("\"_levelIndex\":2", "\"_levelIndex\":5", 7, false)]
    [InlineData("\"_levelIndex\":2", "\"_levelIndex\":400", 17, false)]
    [InlineData("\"_mode\":2", "\"_mode\":1", 3, false)]
    [InlineData("\"_sizeX\"", "\"_sizeX", 1, false)]
    [InlineData("\"_cellMaxHp\":[", "\"_cellMaxHp\":[1,", 3, false)]
    public void A_bed_that_can_not_be_read_is_made_anew(string part, string instead, int bed, bool isKept)
    {
        using var player = new Newcomer();
        var digs = new Excavation();
        digs.Begin();
        while (digs.Chests.CurrentValue < 2)
            digs.Strike(digs.Guess()!.Value);
        digs.Strike(new(1, 1));
        var text = PrefsManager.GetString(PrefKeys.DigLevelDataKey);
        PrefsManager.SetString(PrefKeys.DigLevelDataKey, part == "" ? text : text.Replace(part, instead));

        digs = new();
        digs.Check();
        Assert.Same(digs.Numbers.Levels[bed - 1], digs.Level);
        Assert.Equal(isKept, !digs.IsNew);
        Assert.Equal(digs.Level.FieldSize * digs.Level.FieldSize, digs.Field.Covers.Count);
    }

    /// <summary>He loses the game at hits, finds and ends of beds. All of it is on the disk before it is seen.</summary>
    [Fact]
    public void From_the_first_bed_to_the_last_receipt()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        Assert.Equal(BackyardGame.FirstShovels, Shovels(player).CurrentAmount);
        var (steps, gems) = (0, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        while (!player.Get<Excavation>().IsOver)
        {
            Assert.True(++steps < 600, "It never ends.");
            Shovels(player).SetAtLeast(5);
            var (chests, before) = (player.Get<Excavation>().Chests.CurrentValue, Shovels(player).CurrentAmount);
            var step = player.Get<BackyardGame>().StepAsync(default);
            var isLast = player.Get<Excavation>().Chests.CurrentValue > chests;
            Assert.Equal(before - 1, Shovels(player).CurrentAmount);
            if (steps % 9 == 0 || isLast && chests % 4 == 1)
            {
                player.Dispose();
                player = Enter(backend, save);
                continue;
            }
            Patience.Until(() => step.IsCompleted, () =>
            {
                player.OpenChests();
                player.Game.Play(1);
            }, 60);
            Assert.True(step.IsCompletedSuccessfully);
        }
        player.Dispose();
        player = Enter(backend, save);
        player.OpenChests();
        player.Game.Play(5);
        // A gem in each bed, and 3, 3, 4, 5 and 8 in the chests, three times.
        Assert.Equal(gems + 15 + 3 * 23, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        Assert.Null(player.Get<Excavation>().Guess());
        player.Dispose();
    }

    [Theory]
    [InlineData(null)]
    [InlineData(typeof(ShovelsPopup))]
    [InlineData(typeof(EventQuestsPopup))]
    [InlineData(typeof(BackyardRules))]
    [InlineData(typeof(ExchangeWindow))]
    public void When_the_event_ends_all_its_windows_close_and_the_next_run_begins_anew(Type? open)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var game = player.Get<BackyardGame>();
        game.Exchange.Buy(game.Exchange.Present!.Id)!.Detach();
        if (open == typeof(ExchangeWindow))
            player.Ui.GetWindow<ExchangeWindow>().Open(game.Exchange);
        else if (open == typeof(EventQuestsPopup))
            player.Ui.GetWindow<EventQuestsPopup>().Open(game.Jobs);
        else if (open is not null)
            player.Ui.GetWindow(open).OpenByFade();
        player.Game.Play(1);
        var digging = game.StepAsync(default);
        player.Pass(TimeSpan.FromSeconds(game.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        Assert.True(digging.IsCompleted);
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is BackyardScreen or IPartOf<BackyardScreen> or ExchangeWindow or EventQuestsPopup);
        Assert.NotNull(player.Open<BackyardClosingPopup>());
        Assert.Empty(game.Jobs.All);

        player.Close<BackyardClosingPopup>();
        Visit(player);
        Assert.True(player.Get<Excavation>().IsNew);
        Assert.Equal(BackyardGame.FirstShovels, Shovels(player).CurrentAmount);
        Assert.Equal(3, game.Jobs.All.Count);
        Assert.NotNull(game.Exchange.Present);
    }

    [Fact]
    public void A_job_pays_shovels_each_time()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var quests = player.Get<BackyardGame>().Jobs;
        for (var time = 1; time <= 10; time++)
        {
            var quest = quests.All[0];
            quest.ForceComplete();
            Assert.Equal(1, quests.Ready.CurrentValue);
            player.Ui.GetWindow<EventQuestsPopup>().Open(quests);
            player.Game.Play(1);
            player.Tap("Claim".Localized());
            player.Game.Play(4);
            player.Close<EventQuestsPopup>();
            player.Game.Play(1);
            Assert.Equal((0, BackyardGame.FirstShovels + 3 * time, time == 10), (quests.Ready.CurrentValue, Shovels(player).CurrentAmount, quest.WasRewardGot));
        }
    }

    /// <summary>Each tap is a hit, as fast as he can. Without shovels, it asks for some.</summary>
    [Fact]
    public void Fingers_dig_faster_than_spades()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (digs, page) = (player.Get<Excavation>(), player.Open<BackyardScreen>()!);
        var keys = digs.Treasures.Where(treasure => digs.Level.IsWanted(treasure.What)).SelectMany(treasure => treasure.Lying.Place.Cells);
        var hits = digs.Field.Cells.Except(keys).SelectMany(cell => Enumerable.Repeat(cell, digs.Field[cell] == Turf.Stone ? 2 : 1));
        Shovels(player).Spend(BackyardGame.FirstShovels - 5);
        foreach (var cell in hits.Take(5))
        {
            player.Tap(page.Garden[cell].Node);
            player.Game.Play(.05);
        }
        Assert.Equal(0, Shovels(player).CurrentAmount);
        player.Game.Play(10);
        Assert.NotNull(player.Open<ShovelsPopup>());
    }

    /// <summary>The owners say hello, an arrow shows where to dig, and after the first chest it shows the way to a present.</summary>
    [Fact]
    public void The_first_time_he_is_taken_by_the_hand()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lessons());
        WaitForClient(player.Game).Event.BeginAsync(BackyardGame.Definition.ExternalId).Detach();
        var (game, digs, pupil, talks) = (player.Get<BackyardGame>(), player.Get<Excavation>(), new Pupil(player.Game), new List<string>());
        pupil.Tapping += talks.Add;
        PlayUntil(player.Game, () => game.Event.State.CurrentValue == Active);
        game.EnterAsync().Detach();
        Patience.Until(() => player.Open<BackyardScreen>() is not null, () => player.Game.Play(1), 30);
        Patience.Until(() => !digs.IsNew, GoAlong, 600);
        Assert.Equal(["backyard_welcome_0", "backyard_welcome_1", "backyard_welcome_2", "backyard_welcome_3", "backyard_welcome_4", "backyard_welcome_5"], talks);

        Shovels(player).SetAtLeast(20);
        while (digs.Chests.CurrentValue == 0)
        {
            game.StepAsync(default).Detach();
            player.Game.Play(6);
        }
        Patience.Until(() => game.Exchange.Present is null, GoAlong, 600);
        player.Game.Play(1);
        Assert.Equal(1, PrefsManager.GetInt(BackyardKeys.LessonEnded));

        void GoAlong()
        {
            if (player.Ui.OpenedWindows[^1] is PlayerDialogueScreen)
                pupil.Step();
            else if (player.Open<LootBoxScreen>() is { } chest)
                pupil.Tap(chest.ClickHandler.Node);
            else if (!pupil.FollowArrow())
                player.Game.Play(.2);
        }
    }

    /// <summary>A pack that is paid for when the garden has closed.</summary>
    [Fact]
    public void Late_shovels_wait_for_the_next_run()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Pass(TimeSpan.FromSeconds(player.Get<BackyardGame>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        player.Close<BackyardClosingPopup>();
        var shovels = Shovels(player).CurrentAmount;
        player.Get<RewardService>().ApplyReward(ShovelStall.Pack.Rewards[0]).Detach();
        player.Game.Play(2);
        Assert.Equal(shovels, Shovels(player).CurrentAmount);
        Visit(player);
        Assert.Equal(150, Shovels(player).CurrentAmount);
    }

    sealed class Lessons : IGameModule
    {
        public void Core(ScopeBuilder services) => new BackyardLessonModule().Core(services);
    }

    static BalanceProvider Shovels(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyShovel);

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save)
    {
        var player = backend.Open(save);
        Visit(player);
        return player;
    }

    static void Visit(Newcomer player)
    {
        var game = player.Get<BackyardGame>();
        player.Begin(BackyardGame.Definition.ExternalId);
        player.OpenChests();
        game.EnterAsync().Detach();
        player.WaitFor<BackyardScreen>();
        Patience.Until(() => game.IsIdle, () => player.Game.Play(1), 30);
    }
}
