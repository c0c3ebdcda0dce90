using System.Numerics;
using static Game.PrefKeys;

namespace Stories.Tests;

public sealed class ClueBoardTests : IDisposable
{
    readonly ErrorLog _log = new();

    public void Dispose()
    {
        _log.Dispose();
        Assert.Empty(_log.Errors);
    }

    /// <summary>All clues get onto the board, also those that had dropped onto it before.</summary>
    [Theory]
    [InlineData(2, 0, "Five clues, and he's ours.")]
    [InlineData(4, 4, "Five clues, and he's ours.")]
    [InlineData(5, 4, "Five clues! Now all we need is a plan. And pie.")]
    [InlineData(6, 5, "One truck, 900 hats, key in.\nThe rest is pie.")]
    [InlineData(7, 0, "Case closed. The pie stays open.")]
    public void All_that_was_found_gets_onto_the_board(int found, int revealed, string verdict)
    {
        using var player = EvidenceTests.Begin(level: 5, found, save => save.SetInt(EvidenceCollectedRewards, revealed));

        var board = Open(player);

        Assert.Equal(found, PrefsManager.GetInt(EvidenceCollectedRewards));
        Assert.Contains(verdict, board.Node.All<Label>().Select(label => label.Text));
        Assert.Equal(found, board.Node.All<GemTag>(includeInactive: false).Count());
    }

    [Fact]
    public void A_board_that_is_closed_too_early_goes_on_with_the_next_clue()
    {
        using var player = EvidenceTests.Begin(level: 4, found: 5);
        var board = player.Get<EvidenceButton>().Board;
        board.ContinueOpen();
        player.Game.Play(.8);
        board.Close();
        Assert.InRange(PrefsManager.GetInt(EvidenceCollectedRewards), 1, 4);

        Open(player);

        Assert.Equal(5, PrefsManager.GetInt(EvidenceCollectedRewards));
        // The photograph that was falling hangs there as large as the others.
        Assert.All(board.Node.All<ClueNote>(), note => Assert.Equal(Vector3.One, note.Node.Find("print")!.Transform.LocalScale));
    }

    /// <summary>The latest photograph is the largest, and California's first one stands highest.</summary>
    [Fact]
    public void A_photograph_on_the_map_is_seen_whole_in_a_wide_window()
    {
        using var player = EvidenceTests.Begin(level: 12, found: 1);
        var (screen, evidence) = (player.Game.Runtime.Screen, player.Get<Evidence>());
        screen.Resize(1280, 720);
        evidence.Note([.. evidence.Drawers]);

        var tick = Open(player).Node.All<Image>(includeInactive: false).Single(image => image.Sprite == Icon.Done);

        Assert.InRange(Engine.Hand.PlaceOf(tick.Rect).Y, 0, 720);
    }

    /// <summary>
    /// Nevada's plan is a clue itself. A later one leads to the last clue, which the player isn't shown before. The button comes after all that.
    /// </summary>
    [Theory]
    [InlineData(5, 6, 7)]
    [InlineData(11, 11, 11)]
    [InlineData(17, 10, 10)]
    public void A_plan_that_waits_is_carried_out_with_escape_too(int level, int found, int shown)
    {
        using var player = EvidenceTests.Begin(level, found);
        player.Get<Evidence>().IsPlanDue = true;
        player.Get<EvidenceButton>().Board.ContinueOpen();
        player.Game.Play(.3);
        Assert.False(player.Get<EvidenceButton>().Board.ExecuteButton.CanClick);
        var board = Open(player);
        Assert.Equal((shown, true, false),
            (board.Node.All<GemTag>(includeInactive: false).Count(), board.ExecuteButton.CanClick, board.Node.All<WindowFrame>().First().CloseButton.CanClick));

        player.Ui.GoBack();
        player.Game.Play(1);

        Assert.False(board.IsOpened.CurrentValue);
    }

    /// <summary>In the second round, a level's number isn't its place in the state any more.</summary>
    [Theory]
    [InlineData(1, 1, "Next clue: Gas Station, level 10")]
    [InlineData(19, 1, "Next clue: Gas Station, level 10")]
    [InlineData(18, 1, "Next clue: RED CANYON")]
    [InlineData(20, 2, "Next clue: Gas Station, level 20")]
    [InlineData(7, 1, "Next clue: Gas Station, level 1")]
    public void The_next_clue_is_at_a_business_of_this_level_or_on_another_one(int level, int found, string next)
    {
        using var game = new GameHost(EvidenceTests.SaveOf(level, found), isWatched: false, withTutorials: true);
        game.EnterLevel();

        Assert.Equal(next, game.Level!.Get<NextClue>().Text);
    }

    [Fact]
    public void A_single_clue_is_not_worth_a_board_and_its_button_says_where_the_next_one_is()
    {
        using var game = new GameHost(EvidenceTests.SaveOf(level: 1, found: 1), isWatched: false, withTutorials: true);
        game.EnterLevel();
        new Robot.Pupil(game).Attend();
        game.Level!.Get<EvidenceButton>().Round.Click();
        Assert.Contains(game.Level.Get<MUI>().Overlay.All<Label>(includeInactive: false), label => label.Text == "Next clue: Gas Station, level 10");
    }

    [Fact]
    public void Clues_of_scenes_that_the_player_has_passed_by_are_counted_from_the_start()
    {
        using var game = new GameHost(EvidenceTests.SaveOf(level: 4, found: 1), isWatched: false, withTutorials: true);
        game.EnterLevel();

        Assert.Equal("4", game.Level!.Get<EvidenceButton>().Round.Badge.Text);
    }

    [Theory]
    [InlineData(8, 5)]
    [InlineData(14, 11)]
    public void A_tap_on_the_model_leads_to_what_its_clue_pays(int level, int found)
    {
        using var player = EvidenceTests.Begin(level, found);

        player.Tap(Open(player).FirstPaying!);
        player.Game.Play(1);

        Assert.NotNull(player.Open<ClueCabinet>());
    }

    /// <summary>Five hang on notes, and two on badges.</summary>
    [Fact]
    public void A_tap_on_gems_leads_to_them_wherever_they_hang_on_the_board()
    {
        using var player = EvidenceTests.Begin(level: 5, found: 7);
        foreach (var gems in Open(player).Node.All<GemTag>(includeInactive: false).ToArray())
        {
            player.Tap(gems.Node);
            player.Game.Play(1);

            Assert.NotNull(player.Open<ClueCabinet>());
            player.Open<ClueCabinet>()!.Close();
        }
    }

    /// <summary>It is larger than the others.</summary>
    [Fact]
    public void The_latest_photograph_on_the_model_answers_a_tap_at_its_upper_edge()
    {
        using var player = EvidenceTests.Begin(level: 7, found: 1);
        var latest = Open(player).Node.All<Image>().Single(image => image.Sprite == MapPapers.PhotoPin && image.Transform.LocalScale.X > 1);
        var edge = Node.Ui("edge").Sized(20, 20).At(Corner.Top);
        latest.Node.Add(edge);

        player.Tap(edge);
        player.Game.Play(1);

        Assert.NotNull(player.Open<ClueCabinet>());
    }

    /// <summary>One player has quit the scene with his first clue, the other has seen it to its end.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Whoever_has_quit_the_scene_of_his_first_clue_is_led_to_the_board_and_its_gems(int told)
    {
        var save = EvidenceTests.SaveOf(level: 1, found: 2);
        save.SetInt(Case.All[0].Told, told);
        using var game = new GameHost(save, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or EvidenceLessonsModule)], isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.Play(60);
        new Robot.Pupil(game).Attend();

        Assert.True(game.Level!.Get<Evidence>().HasPaid);
    }

    [Fact]
    public void Whoever_takes_the_gems_while_the_lesson_waits_is_not_led_to_them()
    {
        using var game = new GameHost(EvidenceTests.SaveOf(level: 1, found: 2), modules: [.. GameModules.In().Where(module => module is not ITutorialModule or EvidenceLessonsModule)], isWatched: false, withTutorials: true);
        game.EnterLevel();
        new Robot.Pupil(game).Attend();
        game.Play(20);
        var evidence = game.Level!.Get<Evidence>();
        evidence.Claim(evidence.Ready, _ => null).Detach();
        var wasTaught = false;
        game.Level.Get<BoardLesson>().Moved += _ => wasTaught = true;
        game.Play(60);

        Assert.Equal((false, false), (wasTaught, game.Level.Get<BoardLesson>().IsNotEnded));
    }

    [Fact]
    public void The_first_look_at_a_later_states_model_leads_to_a_clue_that_pays()
    {
        using var game = new GameHost(EvidenceTests.SaveOf(level: 7, found: 1), modules: [.. GameModules.In().Where(module => module is not ITutorialModule or EvidenceLessonsModule)], isWatched: false, withTutorials: true);
        game.EnterLevel();
        var pupil = new Robot.Pupil(game);
        pupil.Attend();
        game.Play(60);
        var (lesson, map, track) = (game.Level!.Get<MapLesson>(), game.Level.Get<EvidenceButton>().Board, game.Level.Get<MUI>().GetWindow<ClueCabinet>());
        Assert.Equal((true, false), (lesson.IsNotEnded, map.IsOpened.CurrentValue));

        map.OpenByFade();
        game.Play(3);
        Assert.Equal((true, false), (lesson.IsPlaying, lesson.IsNotEnded));
        for (var step = 0; step < 20 && lesson.IsPlaying; step++)
            pupil.Step();
        Assert.Equal((false, true), (lesson.IsPlaying, track.IsOpened.CurrentValue));
    }

    [Fact]
    public void A_closed_drawer_names_the_level_of_its_clue()
    {
        using var game = new GameHost(EvidenceTests.SaveOf(level: 7, found: 1), isWatched: false, withTutorials: true);
        game.EnterLevel();

        Assert.Equal([7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12, 12], Enumerable.Range(0, 12).Select(game.Level!.Get<NextClue>().LevelOf));
    }

    /// <summary>One clue was found, the other wasn't. Neither alone opens a drawer that has to be bought.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void A_top_secret_drawer_says_that_it_has_to_be_bought(int step)
    {
        using var player = EvidenceTests.Begin(level: 2, found: 3);
        player.Ui.ShowWindowByFade<ClueCabinet>();
        player.Game.Play(1);

        player.Tap(player.Open<ClueCabinet>()!.Node.All<DrawerView>().Single(view => view.Drawer == new Drawer(step, IsSecret: true)).Front.Node);

        Assert.EndsWith("with the key below.", player.Tip);
    }

    static ClueBoard Open(Newcomer player)
    {
        var board = player.Get<EvidenceButton>().Board;
        board.ContinueOpen();
        player.Game.Play(8);
        return board;
    }
}
