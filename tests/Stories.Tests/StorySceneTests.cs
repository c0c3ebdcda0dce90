using System.Numerics;
using Offers;
using R3;
using Robot;

namespace Stories.Tests;

public sealed class StorySceneTests : IDisposable
{
    readonly ErrorLog _log = new();

    public static TheoryData<string> Scenes => [.. Screening.Scenes.Keys];

    public void Dispose() => _log.Dispose();

    [Theory]
    [InlineData("victor", 5, 3)]
    [InlineData("garbage", 7, 2)]
    [InlineData("girl", 7, 2)]
    [InlineData("bad-fuel", 7, 4)]
    [InlineData("agents", 9, 1)]
    [InlineData("fake-workers", 11, 0)]
    [InlineData("pre-arrest", 7, 0)]
    [InlineData("arrest", 14, 7)]
    [InlineData("nobody-calls", 8, 1)]
    [InlineData("wrong-turn", 2, 1)]
    [InlineData("sunny-side", 9, 0)]
    [InlineData("rest-of-the-fish", 7, 1)]
    [InlineData("sold", 4, 0)]
    [InlineData("june-thinks", 7, 0)]
    [InlineData("say-cheese", 14, 0)]
    [InlineData("stop-rustling", 6, 0)]
    [InlineData("bring-your-own-tree", 16, 0)]
    [InlineData("four-ounces", 8, 0)]
    [InlineData("the-forest-leaves", 20, 1)]
    [InlineData("we-have-had-training", 9, 3)]
    [InlineData("it-was-his-name", 16, 4)]
    [InlineData("the-bill", 7, 0)]
    [InlineData("a-dear-old-man", 4, 7)]
    [InlineData("the-trailer-leaves", 6, 2)]
    [InlineData("the-hole-is-whistling", 6, 0)]
    [InlineData("a-letter-from-above", 4, 0)]
    [InlineData("hello-hat", 6, 4)]
    [InlineData("dusty-drips", 8, 3)]
    [InlineData("thursday", 7, 1)]
    [InlineData("eleven-miles", 5, 4)]
    [InlineData("torches", 5, 6)]
    [InlineData("grease", 8, 0)]
    [InlineData("in-the-lining", 2, 6)]
    public void A_scene_that_is_left_alone_tells_all_of_itself_and_gives_the_level_back(string name, int lines, int bubbles)
    {
        using var show = new Screening(name);
        show.PlayUpToIt();
        var (read, said) = (new List<string>(), new HashSet<BubbleContent>());
        show.Get<MUI>().GetWindow<PlayerDialogueScreen>().LineActionStarted += line => read.Add(line.Text);
        show.Pupil.Waiting += () =>
        {
            said.UnionWith(show.Get<DialogueBubbleController>().Shown.Select(bubble => bubble.Content)
                .Where(content => content.Type == DialogueBubbleType.Tutorial));
            Assert.Null(show.SkipButton);
        };

        show.Pupil.Attend();

        Assert.Equal((lines, bubbles), (read.Distinct().Count(), said.Count));
        Assert.All(read, key => Assert.NotEmpty(key.Localized()));
        AssertGivenBack(show);
    }

    /// <summary>Three workers wait with barrels that June hasn't offered yet.</summary>
    [Fact]
    public void Who_waits_beside_a_scene_is_not_seen_in_a_wide_window_either()
    {
        using var show = new Screening("grease");
        show.Game.Runtime.Screen.Resize(1280, 720);
        show.PlayUpToIt();
        show.Game.Play(1);

        var camera = show.Get<MCamera>().WorldCamera;
        Assert.Equal(["June", "Dusty-on-Monday"], show.Get<ICurrentLevel>().Level.Node.All<SceneCharacter>()
            .Where(person => camera.WorldToViewport(person.Transform.Position).X is > 0 and < 1).Select(person => person.Look.Name));
    }

    /// <summary>Two lots make room for the Friends in the woods. On one of them, drivers wait at the door for somebody to serve them.</summary>
    [Fact]
    public void Nobody_is_left_behind_on_a_lot_that_makes_room_for_a_scene()
    {
        using var show = new Screening("hello-hat", isWatched: true);
        var (stats, level) = (show.Get<MLevelStats>().Stats, show.Get<ICurrentLevel>().Level);
        var lots = show.Get<Infos>().All<WaystallBuilding>().Where(business => business.Site.Number is 1 or 3).ToArray();
        stats.SetStationLevel(lots[0].Station, 1);
        stats.AddEmployee(lots[0].Station, 0);
        stats.AddVisitors(6);
        lots[0].Node.All<BuildingBoxUI>().Single().ForceClick();
        show.PlayUpToIt(meanwhile: () => Assert.Equal((true, true), (Seen().Any(IsWorker), !Seen().All(IsWorker))));

        Patience.Until(() => level.Node.All<SceneCharacter>().Count(person => person.Node.IsActive) > 9, show.Pupil.Step, 400);
        show.Game.Play(1);
        Assert.Empty(Seen());

        show.Pupil.Attend();
        Assert.Equal((true, true), (Seen().Any(IsWorker), !Seen().All(IsWorker)));

        static bool IsWorker(CharacterInfo person) => person.Node.Get<EmployeeInfo>() is not null;
        IEnumerable<CharacterInfo> Seen() => level.Node.All<CharacterInfo>().Where(person => person.Node.Get<SceneCharacter>() is null
            && Array.Exists(lots, lot => Vector3.Distance(lot.Site.Center, person.Transform.Position) < 8)
            && person.Node.All<MeshRenderer>().Any(part => part.IsRunning));
    }

    /// <summary>The robot's command "story" tries every half second; this test only one moment in each part.</summary>
    [Theory, MemberData(nameof(Scenes))]
    public void A_scene_can_be_skipped_in_each_of_its_parts(string name)
    {
        var (skipped, faults) = SkipDrill.Run(name, step: 12);

        Assert.Empty(faults.Concat(_log.Errors));
        Assert.InRange(skipped, 2, 10);
    }

    [Theory, MemberData(nameof(Scenes))]
    public void A_scene_that_is_called_off_at_any_moment_gives_the_level_back(string name)
    {
        using var show = new Screening(name, isReplay: true);
        show.PlayUpToIt();
        for (var round = 0; Watch(show, 1 + 9 * round); round++)
        {
            show.Scene.Dispose();

            Assert.Empty(SkipDrill.FindKept(show));
            show.Scene.DebugForcePlay();
            show.Work(() => show.Get<MCamera>().CameraMover.Locked);
        }
    }

    [Theory, MemberData(nameof(Scenes))]
    public void A_scene_whose_people_are_gone_ends(string name)
    {
        using var show = new Screening(name);
        show.PlayUpToIt();
        show.Game.Play(8);
        show.Get<ICurrentLevel>().Level.Node.All<Hero>().Single().Node.Parent!.Destroy();
        show.Game.Play(10);
        AssertGivenBack(show);
    }

    [Theory, MemberData(nameof(Scenes))]
    public void A_scene_that_the_player_quits_is_over_for_good(string name)
    {
        using var show = new Screening(name);
        show.PlayUpToIt();
        show.Game.Play(16);

        show.Game.Restart();
        show.Game.EnterLevel();
        show.Game.Play(5);
        show.Hire(2);

        Assert.False(show.Scene.IsNotEnded);
        AssertGivenBack(show);
    }

    /// <summary>In the second case, the scene was cut short before the banner was for sale.</summary>
    [Theory]
    [InlineData("sold", false)]
    [InlineData("rest-of-the-fish", true)]
    public void The_banner_can_be_bought_from_its_scene_on_however_that_ends(string name, bool isThere)
    {
        using var show = new Screening(name);
        Assert.Equal(isThere, Banner().Look.ActiveSelf);

        show.PlayUpToIt();
        show.Game.Restart();
        show.Game.EnterLevel();

        Assert.True(Banner() is { Look.ActiveSelf: true, Button.CanClick: true });

        UnlockableObjectComponent Banner() => SabrinasBanner.On(show.Get<ICurrentLevel>().Level)!;
    }

    [Fact]
    public void Lily_rests_on_the_beach_from_her_day_off_until_somebody_takes_pictures()
    {
        using var show = new Screening("june-thinks");
        PrefsManager.DeleteKey(PrefKeys.OregonLevel3MainTutorialEnded);
        show.PlayUpToIt();
        show.Pupil.Attend();
        Assert.True(Lily().Node.IsActive);

        show.Game.Restart();
        show.Game.EnterLevel();
        Assert.True(Lily().Node.IsActive);

        Girl Lily() => show.Get<ICurrentLevel>().Level.Node.All<Girl>().Single();
    }

    [Fact]
    public void A_chest_that_comes_during_a_scene_waits_for_its_end()
    {
        using var show = new Screening("bad-fuel");
        show.PlayUpToIt();
        var chest = show.Get<MUI>().GetWindow<LootBoxScreen>();

        show.Get<RewardService>().ApplyReward(new(RewardId.ChestRare, RewardType.Chest, 1, RewardSource.QuestChapter)).Detach();
        show.Game.Play(8);
        Assert.False(chest.IsOpened.CurrentValue);

        show.Work(() => chest.IsOpened.CurrentValue);
    }

    [Fact]
    public void What_flies_to_the_main_screen_lands_before_a_scene_hides_it()
    {
        using var show = new Screening("june-thinks");
        var ui = show.Get<MUI>();
        show.PlayUpToIt(meanwhile: () => show.Get<RewardService>().ApplyReward(new(RewardId.CurrencyGem, RewardType.Currency, 8), ui.Overlay).Detach());
        Assert.False(show.Get<RewardAnimator>().IsFlying);
    }

    [Theory]
    [InlineData("june-thinks")]
    [InlineData("eleven-miles")]
    public void The_story_goes_on_before_an_offer_and_a_letter_that_were_there_first(string name)
    {
        using var show = new Screening(name);
        show.Pupil.Attend();
        var (queue, screen) = (show.Get<QueuedEventsController>(), new TaskCompletionSource());
        queue.AddEvent(new(Urgency.Page, _ => screen.Task));
        show.Get<MUI>().ShowWindow<VipWindow>();
        queue.AddEvent(new(Urgency.Introduction, _ => Task.CompletedTask));

        show.Scene.DebugForcePlay();
        show.Work(() => show.Scene.IsDue);
        screen.SetResult();
        show.Game.Play(.7);

        Assert.Same(show.Scene, queue.CurrentHolder);
    }

    /// <summary>The title card says that Nevada celebrates.</summary>
    [Theory]
    [InlineData(4, false)]
    [InlineData(20, true)]
    public void Whoever_skips_the_arrest_before_Victor_has_come_sees_no_title_card(int seconds, bool isShown)
    {
        using var show = new Screening("arrest", isReplay: true);
        show.PlayUpToIt();
        show.Game.Play(seconds);
        Patience.Until(() => show.SkipButton is not null, () => show.Game.Play(.1), 40);
        var cards = 0;
        show.Get<MUI>().WindowOpened.Subscribe(window => cards += window is TutorialFader ? 1 : 0);

        show.SkipButton!.Click();
        show.Work(() => !show.Scene.IsPlaying);

        Assert.Equal(isShown ? 1 : 0, cards);
    }

    /// <summary>Nevada's last clue has been on the board since the plan was carried out.</summary>
    [Theory]
    [InlineData("pre-arrest", true)]
    [InlineData("arrest", false)]
    public void What_a_scene_has_brought_to_light_is_shown_unless_the_player_has_seen_it(string name, bool isNews)
    {
        using var show = new Screening(name);
        var shown = false;
        show.Get<MUI>().WindowOpened.Subscribe(window => shown |= window is EvidenceFound);
        show.PlayUpToIt();
        show.Pupil.Attend();

        Assert.Equal(isNews, shown);
    }

    /// <summary>The player is given the money for the whole level.</summary>
    [Theory]
    [InlineData("nobody-calls")]
    [InlineData("the-bill")]
    [InlineData("in-the-lining")]
    public void Whoever_leaves_a_state_as_soon_as_he_can_has_seen_its_last_scene(string name)
    {
        using var show = new Screening(name);
        show.Pupil.Attend();
        show.Open();
        show.Finish();
        var (exit, stats) = (show.Get<LevelUpPresenter>(), show.Get<GameStats>());
        var level = stats.LevelNumber;

        Patience.Until(() => !show.Scene.IsNotEnded, Leave, 100);
        Assert.Equal(level, stats.LevelNumber);
        Patience.Until(() => stats.LevelNumber == level + 1, Leave, 600);

        void Leave()
        {
            if (show.Pupil.IsTaught)
            {
                show.Pupil.Step();
                return;
            }
            show.Pupil.Tap(exit.Button.Node);
            show.Game.Play(1);
            if (show.Get<MUI>().Open<LevelUpPopup>() is { } popup)
                show.Pupil.Tap(popup.Node.All<KitButton>().Single(button => button.Look == Look.Orange).Node);
            show.Game.Play(1);
        }
    }

    [Fact]
    public void Whoever_steps_forward_to_speak_is_not_seen_behind_himself()
    {
        using var show = new Screening("victor");
        var talk = show.Get<MUI>().GetWindow<PlayerDialogueScreen>();
        show.PlayUpToIt();
        Patience.Until(() => talk.CurrentLine is not null, () => show.Game.Play(.1), 400);
        var level = show.Get<ICurrentLevel>().Level.Node;
        Assert.Equal((false, true), (IsSeen(level.All<Victor>().Single()), IsSeen(level.All<Hero>().Single())));

        talk.SkipAllDialogues();
        show.Game.Play(.1);
        Assert.True(IsSeen(level.All<Victor>().Single()));

        static bool IsSeen(SceneCharacter person) => person.Node.All<MeshRenderer>().Any(part => part.IsRunning);
    }

    [Fact]
    public void The_sign_in_the_woods_is_what_one_sees_until_June_has_come()
    {
        using var show = new Screening("a-letter-from-above");
        var camera = show.Get<MCamera>();
        var sign = new SignOfNothing(show.Get<ICurrentLevel>()).Place!.Value;
        Assert.InRange(Far(), 0, 6);

        show.PlayUpToIt();
        show.Pupil.Attend();
        Assert.InRange(Far(), 10, 100);

        float Far() => Vector2.Distance(camera.CameraMover.View.Ground, new(sign.X, sign.Z));
    }

    [Fact]
    public void No_scene_plays_behind_a_page_that_the_player_reads()
    {
        using var show = new Screening("june-thinks");
        var ui = show.Get<MUI>();
        show.PlayUpToIt(meanwhile: () =>
        {
            ui.ShowWindowByFade<MapPopup>();
            show.Game.Play(60);
            Assert.True(show.Scene.IsNotEnded);
            ui.CloseWindow<MapPopup>();
        });
    }

    [Fact]
    public void The_first_scene_does_not_keep_the_road_empty_for_as_long_as_the_player_taps_on()
    {
        using var show = new Screening("victor");
        var hand = (Hand)show.Game.Runtime.Input.Source!;
        show.PlayUpToIt(meanwhile: () =>
        {
            for (var tap = 0; tap < 200 && show.Scene.IsNotEnded; tap++)
            {
                foreach (var business in show.Get<Infos>().All<WaystallBuilding>())
                    show.Get<SStationIncome>().ForceHandCollect(business);
                hand.Press(show.Game.Runtime.Screen.Size / 2);
                show.Game.Runtime.Step();
                hand.Release();
                show.Game.Play(.25);
            }
            Assert.False(show.Scene.IsNotEnded);
        });
    }

    [Fact]
    public void What_stands_by_the_road_is_not_for_sale_during_a_scene()
    {
        using var show = new Screening("june-thinks");
        var window = show.Get<MUI>().GetWindow<UIObjectUnlockWindow>();
        show.PlayUpToIt(meanwhile: () =>
        {
            window.OpenFor(show.Get<ICurrentLevel>().Level.Node.All<UnlockableObjectComponent>().First());
            show.Game.Play(40);
        });
        Assert.Equal((false, false), (show.Scene.IsNotEnded, window.IsOpened.CurrentValue));
    }

    [Fact]
    public void The_villain_comes_before_his_truck_when_both_are_due()
    {
        using var show = new Screening("garbage");
        PrefsManager.DeleteKey(PrefKeys.StartTutorial1Ended);
        show.Game.Restart();
        show.Game.EnterLevel();
        var (stats, steps) = (show.Get<MLevelStats>().Stats, new List<TutorialKey>());
        foreach (var scene in show.Get<BaseTutorialService>().Tutorials)
            scene.StepCompleted += steps.Add;
        stats.SetStationLevel(show.Business.Station, 1);
        stats.AddVisitors(1);
        show.Hire(1);
        show.Work(() => show.Business.Visitors == 2);

        stats.SetStationLevel(show.Business.Station, GarbageTutorial.StartStationLevel);
        show.Work(() => steps.Count == 2);
        show.Work(() => steps.Count == 3);
        show.Work(() => steps.Count == 4);

        Assert.Equal([TutorialKey.AntagonistArrived, TutorialKey.AntagonistLeft, TutorialKey.Vault0Started, TutorialKey.Vault0Ended], steps);
    }

    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(0, 1, "victor garbage")]
    [InlineData(0, 3, "victor garbage girl bad-fuel")]
    [InlineData(1, 9, "sunny-side rest-of-the-fish sold june-thinks say-cheese")]
    public void Scenes_of_levels_that_lie_behind_count_as_told(int state, int level, string told)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.StateNumber, state);
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetBool(PrefKeys.HasSceneReplay, true);
        using var game = new GameHost(save, isWatched: false, withTutorials: true);
        game.EnterLevel();

        Assert.Equal(told, string.Join(' ', Screening.Scenes.Where(scene => PrefsManager.GetBool(scene.Value.Key)).Select(scene => scene.Key)));
    }

    [Fact]
    public void In_the_next_round_every_scene_is_told_again()
    {
        using var show = new Screening("victor");
        StateTutorials.ResetAllTutorialPrefs();
        Assert.Equal(["wrong-turn"], Screening.Scenes.Where(scene => PrefsManager.GetBool(scene.Value.Key)).Select(scene => scene.Key));
    }

    /// <summary>The board counts the scenes, and would show somebody else's clue.</summary>
    [Fact]
    public void Every_scene_that_brings_something_to_light_has_its_clue()
    {
        using var show = new Screening("victor");
        var scenes = show.Get<BaseTutorialService>().Tutorials.OfType<StoryScene>().Where(scene => scene.IsEvidence).Select(scene => scene.TutorialKeyString);
        Assert.Empty(scenes.Except(Case.All.SelectMany(state => state.Clues).Select(clue => clue.Scene)));
    }

    /// <returns>Whether the scene goes on after so many seconds.</returns>
    static bool Watch(Screening show, double seconds)
    {
        for (var end = show.Game.Runtime.Clock.RealTime + seconds; show.Game.Runtime.Clock.RealTime < end && show.Pupil.IsTaught;)
            show.Pupil.Step();
        return show.Pupil.IsTaught;
    }

    void AssertGivenBack(Screening show) => Assert.Empty(SkipDrill.FindKept(show).ToList().Concat(_log.Errors));
}
