using System.Text.Json.Nodes;
using LiveOps;
using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>What lies in Victor's garden, and when the player gets it.</summary>
public sealed class VictorsGardenTests
{
    [Theory]
    [InlineData(false), InlineData(true)]
    public void Everything_fits_into_the_beds_can_be_found_and_pays_once(bool isSimple) => Assert.Empty(GardenDrill.Run(runs: 25, isSimple).Faults);

    [Theory]
    [InlineData("", "", null)]
    [InlineData("\"_fieldSize\": 3", "\"_fieldSize\": 2", "2 cells a side")]
    [InlineData("\"_sizeX\": 3", "\"_sizeX\": 4", "no such key")]
    [InlineData("\"_sizeX\": 2, \"_sizeY\": 2", "\"_sizeX\": 3, \"_sizeY\": 3", "no such key")]
    [InlineData("\"_mode\": 3", "\"_mode\": 2", "nobody could say")]
    [InlineData("\"_mode\": 2", "\"_mode\": 1", "nobody could say")]
    [InlineData("\"Par1\": \"DiggingDetail\"", "\"Par1\": \"Currency\"", "nobody could say")]
    [InlineData("ChestVictor1", "Marbles", "unknown id")]
    [InlineData("\"_chests\": [", "\"_simpleChests\": [{ \"_rewards\": [] }], \"_chests\": [", "1 full chests")]
    public void A_garden_that_nobody_could_finish_is_refused(string part, string instead, string? problem)
    {
        var text = File.ReadAllText(Path.Combine(PackagedBalance.Folder, "../victors_backyard_balance.json"));
        var (_, report) = BalanceDocument.ReadWithReport<VictorBalanceConfig>(part == "" ? text : text.Replace(part, instead), (document, report) => document.Check(report));
        Assert.Equal(problem is null, report.Errors.Count == 0);
        Assert.Contains(problem ?? "", string.Join("; ", report.Errors));
    }

    /// <summary>That is so even if he digs up every cell.</summary>
    [Fact]
    public void The_first_visit_brings_the_golden_chest()
    {
        using var player = new Newcomer();
        Assert.InRange(Load().Levels.Take(5).Sum(bed => bed.FieldSize * bed.FieldSize + bed.StrongCellAmount), 1, BackyardGame.FirstShovels + 69);
    }

    [Fact]
    public void The_owners_welcome_him_in_each_run()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Talks());
        for (var run = 0; run < 2; run++)
        {
            var live = player.Begin(BackyardGame.Definition.ExternalId);
            player.Get<BackyardGame>().EnterAsync().Detach();
            PlayUntil(player.Game, () => player.Open<BackyardScreen>() is not null);
            var (pupil, isGreeted) = (new Pupil(player.Game), false);
            for (var moment = 0; moment < 30; moment++)
                if (player.Open<PlayerDialogueScreen>() is null)
                    player.Game.Play(.5);
                else
                {
                    isGreeted = true;
                    pupil.Step();
                }
            Assert.True(isGreeted);
            player.Pass(TimeSpan.FromSeconds(live.SecondsLeft.CurrentValue));
            player.WaitFor<BackyardClosingPopup>().CloseByFade();
            player.Game.Play(1);
        }
    }

    /// <summary>The game is killed while the owners come, while Victor digs, and while June speaks.</summary>
    [Fact]
    public void Whoever_is_torn_from_the_welcome_hears_the_rest_next_time()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        Assert.Equal("", Hear(0));
        Assert.Equal("0123", Hear(4));
        Assert.Equal("4", Hear(1));
        Assert.Equal("45", Hear(9));
        Assert.Equal("", Hear(9));

        string Hear(int lines)
        {
            using var player = backend.Open(save, new Talks());
            player.Begin(BackyardGame.Definition.ExternalId);
            var (game, pupil, heard) = (player.Get<BackyardGame>(), new Pupil(player.Game), new List<string>());
            game.EnterAsync().Detach();
            player.WaitFor<BackyardScreen>();
            player.Game.Play(1);
            while (!game.IsIdle && heard.Count < lines)
            {
                var line = player.Open<PlayerDialogueScreen>()?.CurrentLine;
                if (line is null)
                    player.Game.Play(.2);
                else
                    pupil.Step();
                if (line is not null && player.Open<PlayerDialogueScreen>()?.CurrentLine != line)
                    heard.Add(line.Text[^1..]);
            }
            player.Game.Play(1);
            return string.Concat(heard);
        }
    }

    /// <summary>Otherwise, all things after it would have the wrong reward.</summary>
    [Fact]
    public void What_finds_no_room_keeps_its_place_in_the_list()
    {
        using var player = new Newcomer();
        const string Round = """{"_reward":{"Par0":"DiggingDetailRound","Par1":"DiggingDetail","Par2":"1"},"_sizeX":2,"_sizeY":2}""";
        var bed = Engine.Records.FromText<DiggingLevelConfig>(
            "{\"_mode\":2,\"_fieldSize\":3,\"_rewards\":[" + Round + "," + Round + "," + """{"_reward":{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"}}]}""");
        Assert.Equal([4, 0, 1, 4], FieldMaker.Make(bed).Select(entry => entry._cells.Count));
    }

    /// <summary>If the saved bed doesn't fit the bed's description, it is laid anew.</summary>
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
        var digs = new Excavation(Load);
        digs.Begin();
        while (digs.Chests.CurrentValue < 2)
            digs.Strike(digs.Guess()!.Value);
        digs.Strike(new(1, 1));
        var text = PrefsManager.GetString(PrefKeys.DigLevelDataKey);
        PrefsManager.SetString(PrefKeys.DigLevelDataKey, part == "" ? text : text.Replace(part, instead));

        digs = new(Load);
        digs.Check();
        Assert.Same(digs.Numbers.Levels[bed - 1], digs.Level);
        Assert.Equal(isKept, !digs.IsNew);
        Assert.Equal(digs.Level.FieldSize * digs.Level.FieldSize, digs.Field.Covers.Count);
    }

    /// <summary>The game is killed at hits, finds and ends of beds. All results are saved before they are shown.</summary>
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
        // Gems come from each bed, from the chests on the three shelves (2, 2, 2 and 3 each time), and from the golden ones (5, 25 and 25).
        Assert.Equal(gems + 15 + 3 * 9 + 55, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        Assert.Null(player.Get<Excavation>().Guess());
        player.Dispose();
    }

    [Fact]
    public void Whoever_wins_the_last_chest_reads_what_his_shovels_are_still_good_for()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        player.Begin(BackyardGame.Definition.ExternalId);
        var digs = player.Get<Excavation>();
        while (digs.Level != digs.Numbers.Levels[^1])
            digs.GoOn();
        Visit(player);
        Shovels(player).Add(100);
        while (!digs.IsOver)
        {
            var step = player.Get<BackyardGame>().StepAsync(default);
            Patience.Until(() => step.IsCompleted, () =>
            {
                player.OpenChests();
                player.Game.Play(1);
            }, 60);
        }
        Assert.NotNull(player.Open<GardenDonePopup>());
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
        Assert.Equal((4, 1), (game.Jobs.All.Count, game.Jobs.Ready.CurrentValue));
        Assert.NotNull(game.Exchange.Present);
    }

    [Fact]
    public void A_job_pays_shovels_each_time()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var quests = player.Get<BackyardGame>().Jobs;
        quests.Claim(quests.All[0], null);
        player.Game.Play(3);
        for (var time = 1; time <= 3; time++)
        {
            var quest = quests.All[1];
            quest.ForceComplete();
            Assert.Equal(1, quests.Ready.CurrentValue);
            player.Ui.GetWindow<EventQuestsPopup>().Open(quests);
            player.Game.Play(1);
            player.Tap("Claim".Localized());
            player.Game.Play(4);
            player.Close<EventQuestsPopup>();
            player.Game.Play(1);
            Assert.Equal((0, BackyardGame.FirstShovels + 69 + time, false), (quests.Ready.CurrentValue, Shovels(player).CurrentAmount, quest.WasRewardGot));
        }
    }

    /// <summary>Otherwise, another job would move under his thumb.</summary>
    [Fact]
    public void A_job_that_is_claimed_stays_in_its_place()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var quests = player.Get<BackyardGame>().Jobs;
        quests.All[2].ForceComplete();
        player.Ui.GetWindow<EventQuestsPopup>().Open(quests);
        player.Game.Play(1);
        var jobs = player.Open<EventQuestsPopup>()!.Node.All<DailyChallengeQuestView>().ToList();
        player.Tap(jobs[0].Button);
        player.Game.Play(1);
        Assert.Equal(1, quests.Ready.CurrentValue);
        Assert.Equal(jobs, player.Open<EventQuestsPopup>()!.Node.All<DailyChallengeQuestView>());
        // It won't be there again tomorrow.
        Assert.Contains(jobs[0].Node.All<Label>(includeInactive: false), label => label.Text == "completed_loops".Localized(1, 1));
    }

    /// <summary>The card would hide the title of the list.</summary>
    [Fact]
    public void Progress_is_not_announced_over_the_list_of_jobs()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var quests = player.Get<BackyardGame>().Jobs;
        player.Ui.GetWindow<EventQuestsPopup>().Open(quests);
        player.Game.Play(8);
        Assert.Equal(0, CardsAfter(quests.All[2]));
        player.Close<EventQuestsPopup>();
        player.Game.Play(1);
        Assert.Equal(1, CardsAfter(quests.All[3]));

        int CardsAfter(Quest job)
        {
            job.ForceComplete();
            return player.Ui.Overlay.All<QuestProgressView>().Count();
        }
    }

    /// <summary>Each tap is a hit, however quick the taps are. Without shovels, a tap opens the offer of more.</summary>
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
        // The first job pays for the rest of the shelf.
        Assert.Contains("+69", player.Open<ShovelsPopup>()!.Node.All<Label>(includeInactive: false).Select(label => label.Text));
    }

    /// <summary>His next tap comes while his last hit is still shown.</summary>
    [Fact]
    public void Who_has_closed_the_offer_of_shovels_is_left_alone()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (digs, page) = (player.Get<Excavation>(), player.Open<BackyardScreen>()!);
        Shovels(player).Spend(BackyardGame.FirstShovels - 1);
        foreach (var cell in digs.Field.Cells.Where(cell => digs.Field[cell] == Turf.Grass).Take(2).ToList())
        {
            player.Tap(page.Garden[cell].Node);
            player.Game.Play(.4);
        }
        player.Close<ShovelsPopup>();
        player.Game.Play(6);
        Assert.Null(player.Open<ShovelsPopup>());
    }

    [Fact]
    public void Nothing_promises_shovels_for_a_commercial_when_none_is_left()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var offer = player.Open<BackyardScreen>()!.ShovelsButton.Node;
        Assert.Single(offer.All<Amount>(includeInactive: false));
        for (var video = 0; video < 2; video++)
            player.Get<ShovelStall>().UseVideo();
        player.Game.Play(2);
        Assert.Empty(offer.All<Amount>(includeInactive: false));
    }

    /// <summary>The owners welcome him, an arrow shows where to dig, and after the first chest another one leads to the present.</summary>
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
        Assert.Contains(digs.Treasures, treasure => digs.Level.IsWanted(treasure.What) && treasure.Lying.Place.Cells.Any(cell => digs.Field[cell] == Turf.Dug));
        Assert.False(player.Open<BackyardScreen>()!.ShopTab.Node.IsActive);

        Shovels(player).SetAtLeast(20);
        while (digs.Chests.CurrentValue == 0)
        {
            game.StepAsync(default).Detach();
            player.Game.Play(6);
        }
        Patience.Until(() => game.Exchange.Present is null, GoAlong, 600);
        player.Game.Play(1);
        Assert.True(PrefsManager.GetBool(BackyardKeys.LessonEnded));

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

    /// <summary>The show of his last find is still ending when he is back.</summary>
    [Theory]
    [InlineData(.7), InlineData(3), InlineData(4)]
    public void Who_leaves_in_the_midst_of_a_find_and_comes_right_back_digs_on(double after)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (game, digs) = (player.Get<BackyardGame>(), player.Get<Excavation>());
        Shovels(player).Add(40);
        for (var bed = 1; bed <= 2; bed++)
        {
            while (digs.Chests.CurrentValue < bed)
                game.StepAsync(default).Detach();
            player.Game.Play(after);
            // While a won chest covers the garden, he can't leave.
            if (player.Ui.OpenedWindows[^1] is not BackyardScreen)
                player.OpenChests();
            player.Open<BackyardScreen>()!.CloseByFade();
            Patience.Until(() => player.Open<BackyardScreen>() is null, () => player.Game.Play(.1), 30);
            game.EnterAsync().Detach();
            Patience.Until(() => player.Ui.OpenedWindows[^1] is BackyardScreen && game.IsIdle, () =>
            {
                player.OpenChests();
                player.Game.Play(.2);
            }, 200);
            player.Game.Play(2);
            Patience.Until(() => game.IsIdle, () => player.Game.Play(1), 30);
            var field = digs.Field;
            player.Tap(player.Open<BackyardScreen>()!.Garden[digs.Guess()!.Value].Node);
            Assert.NotEqual(field.Covers, digs.Field.Covers);
            Patience.Until(() => game.IsIdle, () => player.Game.Play(.5), 60);
        }
    }

    /// <summary>Before, the last chest opens in its place, and an impatient player taps there.</summary>
    [Fact]
    public void The_way_past_the_presents_comes_with_them()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (game, digs, page) = (player.Get<BackyardGame>(), player.Get<Excavation>(), player.Open<BackyardScreen>()!);
        Shovels(player).Add(100);
        while (digs.Level.HasChest)
        {
            var step = game.StepAsync(default);
            Patience.Until(() => step.IsCompleted, () =>
            {
                player.OpenChests();
                player.Game.Play(.5);
                Assert.False(page.SkipButton.Node.IsActive && !game.IsIdle);
            }, 100);
        }
        player.Game.Play(1);
        Assert.True(page.SkipButton.Node.IsActive);
        // He needn't wait until his last hit was shown.
        game.StepAsync(default).Detach();
        player.Game.Play(.3);
        player.Tap(page.SkipButton.Node);
        Patience.Until(() => digs.Level.HasChest && game.IsIdle, () => player.Game.Play(.5), 20);
    }

    [Fact]
    public void The_log_tells_what_each_hit_has_met()
    {
        using var player = new Newcomer();
        var folder = Directory.CreateTempSubdirectory("marrowgate-");
        player.Game.Runtime.Host = new Diary(folder.FullName);
        var digs = new Excavation(Load);
        digs.Begin();
        using (var analytics = new MAnalytics(player.Game.Runtime))
        {
            var reports = new DigReports(analytics, digs, Shovels(player), player.Get<BackyardGame>().Event);
            // Begins with a cell that has a stone.
            var stone = digs.Field.Cells.First(cell => digs.Field[cell] == Turf.Stone);
            while (digs.Chests.CurrentValue == 0)
            {
                var level = digs.Level;
                reports.Send(digs.Strike(digs.Field[stone] != Turf.Dug ? stone : digs.Guess()!.Value)!, level);
            }
        }
        var hits = folder.EnumerateFiles("*", SearchOption.AllDirectories).SelectMany(file => File.ReadLines(file.FullName)).Select(line => JsonNode.Parse(line)!)
            .Where(line => (string?)line["event"] == "VictorsBackyardEvent_progress").ToList();
        folder.Delete(recursive: true);
        Assert.Equal([("reinforced", "new_cell"), ("reinforced_damaged", (string?)hits[1]["item_type"])], hits.Take(2).Select(hit => ((string?)hit["type"], (string?)hit["item_type"])));
        Assert.Superset(new HashSet<string?> { "new_cell", "key_1x1_1", "key_2x1_1", "key_2x1_2" }, hits.Select(hit => (string?)hit["item_type"]).ToHashSet());
        Assert.Equal(Enumerable.Range(1, hits.Count - 1).Append(hits.Count - 1), hits.Select(hit => (int)hit["step_number"]!));
        Assert.Equal("level_finished", (string?)hits[^1]["action_type"]);
        Assert.All(hits, hit => Assert.Equal(1, (int)hit["event_level"]!));
    }

    /// <summary>A pack whose payment is confirmed when the garden has closed.</summary>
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
        Assert.Equal(BackyardGame.FirstShovels + 150, Shovels(player).CurrentAmount);
    }

    static VictorBalanceConfig Load() => VictorBalanceConfig.Load(isSimple: false);

    sealed class Diary(string folder) : Engine.Host
    {
        public override Engine.DataFolder Data => new(folder);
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

    sealed class Talks : IGameModule
    {
        public void Core(ScopeBuilder services) => services.Single<BackyardTalks>();
    }
}
