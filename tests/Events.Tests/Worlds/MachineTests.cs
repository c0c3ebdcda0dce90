using System.Numerics;
using R3;
using Robot;

namespace Events.Tests;

public sealed class MachineTests
{
    [Theory, InlineData("tanks_playground"), InlineData("star_city"), InlineData("swamp"), InlineData("event_harbor"), InlineData("gem_quarry")]
    public void A_tap_on_the_machine_of_every_world_opens_it_and_it_plays_for_tokens(string world)
    {
        using var player = Enter(world, Newcomer.SaveOn(1));
        using var errors = new ErrorLog();
        var machine = player.Get<MachineDoor>().Machine!;
        machine.Tokens.Add(35);
        player.Tap(player.Get<ICurrentLevel>().Level.MainBuilding!.Middle);
        var screen = player.WaitFor<MachineScreen>();

        player.Tap(screen.PlayButton.Node);
        player.Tap(screen.PlayButton.Node);
        player.Game.Play(12);
        // Upgrades are shown one after the other.
        Patience.Until(() => player.Open<GlobalUpgradeOpenScreen>() is null, () => player.Tap(player.Open<GlobalUpgradeOpenScreen>()!.ClickHandler.Node), 10);
        Assert.Equal((25, 1), (machine.Tokens.CurrentAmount, machine.Progress.Done));

        player.Tap($"x{machine.Choices[^1]}");
        player.Tap(screen.PlayButton.Node);
        Assert.Equal((25, $"You need {machine.Price - 25} more"), (machine.Tokens.CurrentAmount, player.Tip));
        player.Tap($"x{machine.Choices[0]}");
        Assert.Empty(player.Ui.Overlay.All<SpammedTip>(includeInactive: false));
        Assert.Empty(errors.Errors);
    }

    /// <summary>The button that leads here lies where the stakes are.</summary>
    [Fact]
    public void Whoever_taps_on_as_the_machine_opens_plays_for_as_much_as_before_until_he_pauses()
    {
        using var player = Enter("tanks_playground", Newcomer.SaveOn(1));
        var machine = player.Get<MachineDoor>().Machine!;
        player.Get<MachineDoor>().Open();
        var (hand, place) = ((Hand)player.Game.Runtime.Input.Source!, Hand.PlaceOf(Highest().Rect));
        player.Close<MachineScreen>();
        player.Game.Play(1);
        Tap(times: 2);
        player.Get<MachineDoor>().Open();
        Tap(times: 40);
        Assert.Equal((1, true), (machine.Choice, player.Open<MachineScreen>() is not null));
        player.Game.Play(.6);
        Tap(times: 1);
        Assert.Equal(machine.Choices[^1], machine.Choice);

        Button Highest() => player.WaitFor<MachineScreen>().Node.All<MachineChoice>().Single().Node.All<Button>().Last();

        void Tap(int times)
        {
            for (var tap = 0; tap < times; tap++)
            {
                hand.Press(place);
                player.Game.Runtime.Step();
                hand.Release();
                player.Game.Play(.15);
            }
        }
    }

    [Theory, InlineData("tanks_playground", 10), InlineData("event_harbor", 3)]
    public void Whoever_has_enough_for_the_smallest_turn_is_called_whatever_he_played_for_last(string world, int choice)
    {
        using var player = Enter(world, Newcomer.SaveOn(1));
        var machine = player.Get<MachineDoor>().Machine!;
        machine.Choice = choice;
        machine.Tokens.Add(machine.LowestPrice - 1);
        Assert.Equal("", Mark());
        machine.Tokens.Add(1);
        Assert.Equal("!", Mark());

        string Mark() => player.Get<MachineButton>().Button!.Node.All<Badge>().Single().Text;
    }

    [Theory, InlineData("tanks_playground", 10), InlineData("event_harbor", 3)]
    public void Killed_at_any_moment_a_turn_has_cost_and_brought_all_or_nothing(string world, int choice)
    {
        var disk = new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 1 });
        string[] purses;
        int first;
        using (var player = Enter(world, disk))
        {
            var machine = player.Get<MachineDoor>().Machine!;
            machine.Tokens.Add(1000);
            machine.Choice = choice;
            PrefsManager.ForceSave();
            first = disk.States.Count - 1;
            player.Get<MachineDoor>().Open();
            player.Tap(player.WaitFor<MachineScreen>().PlayButton.Node);
            player.Game.Play(20);
            PrefsManager.ForceSave();
        }
        purses = [.. disk.States.Skip(first).Select(state =>
        {
            using var player = new Newcomer(new CrashingDisk(state));
            player.Game.EnterWorld(world);
            player.Game.Play(2);
            var stats = player.Get<GameStats>();
            return $"{player.Get<MachineDoor>().Machine!.Tokens.CurrentAmount} tokens, {stats.Get(RewardId.CurrencyGem).CurrentAmount} gems, "
                + $"{player.Get<MLevelUpgrades>().CompletedAmount} upgrades, {player.Level.CurrentAmount:0}";
        })];
        Assert.Equal(2, purses.Distinct().Count());
    }

    [Theory, InlineData("swamp"), InlineData("event_harbor")]
    public void A_developer_gets_a_machine_that_nobody_has_played(string world)
    {
        using var player = Enter(world, Newcomer.SaveOn(1));
        var machine = player.Get<MachineDoor>().Machine!;
        machine.Tokens.Add(100);
        machine.Play();
        var (tokens, done) = (machine.Tokens.CurrentAmount, machine.Progress.Done);
        player.Game.Level!.All<IDebugPage>().OfType<MachineDebugPage>().Single().Renew();
        player.Game.EnterLevel();
        machine = player.Get<MachineDoor>().Machine!;
        Assert.Equal((1, tokens, 0), (done, machine.Tokens.CurrentAmount, machine.Progress.Done));
    }

    /// <summary>Servers send offers and letters after certain commercials.</summary>
    [Theory, InlineData("star_city", AdViewType.StarCitySlotMachineOffer), InlineData("gem_quarry", AdViewType.GemExtractionSlotMachineOffer)]
    public void A_commercial_for_tokens_tells_at_which_machine_it_was_seen(string world, AdViewType type)
    {
        using var player = Enter(world, Newcomer.SaveOn(1));
        var told = new List<AdViewType>();
        player.Get<QuestEvents>().AdViewWatched.Subscribe(told.Add);
        player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).Add(1);
        player.Get<MachineDoor>().Open();
        player.Tap(player.WaitFor<MachineScreen>().Node.All<UIRewardedButton>().Single().Button.Node);
        player.Game.Play(1);
        var machine = player.Get<MachineDoor>().Machine!;
        Assert.Equal((type, machine.Refills.Commercial), (Assert.Single(told), machine.Tokens.CurrentAmount));
    }

    [Fact]
    public void Tokens_that_were_paid_for_are_in_the_purse()
    {
        using var player = Enter("swamp", Newcomer.SaveOn(1));
        var machine = player.Get<MachineDoor>().Machine!;
        player.Get<MachineDoor>().Open();
        player.WaitFor<MachineScreen>();
        player.Tap("$0.99");
        player.Game.Play(1);
        TestShop.Answer(LiveOps.TestCard.Good);
        player.Game.Play(5);
        Assert.Equal(machine.Refills.SmallPack, machine.Tokens.CurrentAmount);
    }

    /// <summary>The number is right even if the shows are never seen: a hundred things are a hundred things, from the first load to the last.</summary>
    [Fact]
    public void A_nose_brings_as_much_as_was_paid_for()
    {
        using var player = Enter("swamp", Newcomer.SaveOn(1));
        var machine = (SuctionMachine)player.Get<MachineDoor>().Machine!;
        machine.Tokens.Add(1000);
        machine.Choice = 10;
        for (var turn = 0; turn < 10; turn++)
            Assert.Equal(10, ((SuctionTurn)machine.Play()!).Things.Count);
        Assert.Equal((0, 4, true), (machine.Tokens.CurrentAmount, machine.Progress.Stage, machine.Progress.IsLast));
    }

    [Fact]
    public void A_nose_goes_on_with_what_a_server_has_left_of_its_case()
    {
        using var player = Enter("swamp", Newcomer.SaveOn(1));
        var hall = new MachineHall(player.Get<LevelEvents>().Here!, player.Get<GameStats>(), player.Get<MLevelUpgrades>(), player.Get<RewardService>(), player.Get<MAnalytics>());
        var machine = player.Get<MachineDoor>().Machine!;
        machine.Tokens.Add(1500);
        machine.Choice = 10;
        for (var turn = 0; turn < 10; turn++)
            machine.Play();

        machine = new SuctionMachine(hall, BalanceDocument.Read<RemoteSlotMachineConfig>("""
            {"_slotMRolls":[0,5000],"_setups":[{"_l":1,"_s":[{"_t":2,"_c":4,"_l":1}]},{"_l":2,"_s":[{"_t":2,"_c":4,"_l":1}]}],
             "_slotRws":[{"_k":1,"_v":{"_t":[2],"_r":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"}]}}]}
            """, RemoteSlotMachineConfig.Check));
        Assert.Equal(new(2, 100, 5000, Stages: 2), machine.Progress);
        for (var turn = 0; turn < 5; turn++)
            Assert.All(machine.Play()!.Prizes, prize => Assert.Contains(prize.ID, new[] { RewardId.CurrencyGem, RewardId.GlobalUpgradeRandom }));
    }

    /// <summary>A server's table has prizes below one percent, and some that pay nothing.</summary>
    [Fact]
    public void Reels_pay_exactly_what_their_table_says()
    {
        using var player = Enter("event_harbor", Newcomer.SaveOn(1));
        var hall = new MachineHall(player.Get<LevelEvents>().Here!, player.Get<GameStats>(), player.Get<MLevelUpgrades>(), player.Get<RewardService>(), player.Get<MAnalytics>());
        var machine = new ReelMachine(hall, RemoteSpinningSlotMachineConfig.Read("mafia_machine", BalanceDocument.Packaged("mafia_machine")
            .Replace("""{"L": 0, "D": 1, "R": 5,""", """{"L": 0, "D": 1, "R": 0.5,""").Replace("""{"L": 0, "D": 1, "R": 1,""", """{"L": 0, "D": 1, "R": 0,""")));
        var prize = Assert.Single(machine.Pay([SpinningSlotMachineItemType.Soft, SpinningSlotMachineItemType.Hard, SpinningSlotMachineItemType.GlobalUpgrade]));
        Assert.Equal((RewardId.LevelEventInvestorMoneyPercent, "0.5"), (prize.ID, prize.Amount));
    }

    /// <summary>Models are built on another thread, where the game isn't available.</summary>
    [Fact]
    public async Task Machines_are_built_beside_the_frames()
    {
        foreach (var look in new[] { ElephantMachine.Look, MosquitoMachine.Look, AnteaterMachine.Look, BanditMachine.Look, ClerkMachine.Look })
            await Task.Run(() => look.Stage(null!), TestContext.Current.CancellationToken);
    }

    /// <summary>The first quest of an event pays them.</summary>
    [Fact]
    public void The_first_tokens_lead_to_the_machine()
    {
        using var game = new GameHost(Newcomer.SaveOn(1), seed: 1,
            modules: [.. GameModules.In().Where(module => module is not ITutorialModule or MachineLessonModule)],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.Root!.Get<MSceneLoader>().LoadLevelEventLevel(game.Root!.All<IEventLevel>().Single(level => level.Id == "swamp"));
        game.EnterLevel();
        var (machine, pupil) = (game.Level!.Get<MachineDoor>().Machine!, new Pupil(game));
        pupil.Attend();
        machine.Tokens.Add(20);
        Patience.Until(() => machine.Turns > 0, () =>
        {
            game.Play(3);
            if (machine.Turns == 0)
                pupil.Step();
        }, 60);
        Assert.Equal((10, true), (machine.Tokens.CurrentAmount, PrefsManager.GetBool(MachineKeys.LessonEnded)));
    }

    static Newcomer Enter(string world, IKeyValueStore save)
    {
        var player = new Newcomer(save);
        player.Get<MSceneLoader>().LoadLevelEventLevel(player.Game.Root!.All<IEventLevel>().Single(level => level.Id == world));
        player.Game.EnterLevel();
        player.HearTheNews();
        return player;
    }

    /// <summary>Each load comes when enough things were taken out.</summary>
    [Fact]
    public void A_heap_comes_to_rest_in_its_case_and_no_thing_hangs_in_the_air()
    {
        using var game = new Runtime(seed: 3);
        var (heap, numbers) = (new Heap(), LevelEventBalances.Read("tanks", Playground.Plan).SlotMachineConfig!);
        foreach (var (level, taken) in numbers.SlotMachineRollsToLevel.Index())
        {
            heap.Remove(heap.Nearest(0, taken - numbers.SlotMachineRollsToLevel[Math.Max(0, level - 1)]));
            heap.Drop(numbers.SlotMachineLevelSetup[level + 1].SelectMany(lying => Enumerable.Range(0, lying.Count).Select(_ => new HeapThing(lying.Type, lying.LevelFrom))));
            heap.Settle();
            Assert.All(heap.Things, thing =>
            {
                Assert.InRange(thing.Place.Y, thing.Radius - .01f, 4.6f);
                Assert.True(thing.Place.Y < thing.Radius + .05f || heap.Things.Any(other => other != thing && other.Row == thing.Row
                    && other.Place.Y < thing.Place.Y && Vector2.Distance(other.Place, thing.Place) < other.Radius + thing.Radius + .08f));
            });
        }
    }
}
