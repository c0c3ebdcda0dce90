using System.Numerics;
using R3;
using Robot;

namespace Events.Tests;

public sealed class WorldOpeningTests
{
    [Theory]
    [InlineData("tanks_playground", "TankEventStartTutorialEnded")]
    [InlineData("star_city", "StarCityStartTutorialEnded")]
    [InlineData("swamp", "SwampEventStartTutorialEnded")]
    [InlineData("event_harbor", "MafiaStartTutorialEnded")]
    [InlineData("gem_quarry", "GemExtractionStartTutorialEnded")]
    public void The_hosts_of_every_world_welcome_the_player_however_busy_his_hand_is(string world, string moment)
    {
        using var errors = new ErrorLog();
        var save = Newcomer.SaveOn(1);
        using var game = new GameHost(save, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or OpeningsModule)], isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.EnterWorld(world);
        HearHosts();
        // The game is restarted in the middle of what they say.
        game.Restart();
        game.EnterLevel();
        game.EnterWorld(world);
        var (ui, opening) = (game.Level!.Get<MUI>(), game.Level!.Get<BaseTutorialService>().Tutorials.OfType<WorldOpening>().First());
        var told = new List<string>();
        game.Level!.Get<QuestEvents>().CutsceneFinished.Subscribe(told.Add);
        HearHosts();
        new Pupil(game).Attend();
        game.Play(3);

        Assert.False(opening.IsNotEnded);
        Assert.Equal([moment], told);
        Assert.Contains(ui.OpenedWindows, window => window is LevelEventGameScreen);
        Assert.Empty(errors.Errors);

        // There is nothing else for him to do, so they don't wait until he has stopped tapping.
        void HearHosts()
        {
            var impatient = new Pupil(game);
            Patience.Until(() => game.Level!.Get<MUI>().OpenedWindows.OfType<PlayerDialogueScreen>().Any(), () => impatient.Tap(Vector2.One), 200);
        }
    }

    /// <summary>Mrs. Vung serves from morning to night, and isn't seen while she speaks.</summary>
    [Fact]
    public void Hosts_who_were_out_of_sight_go_on_with_what_they_do_all_day()
    {
        using var game = new GameHost(Newcomer.SaveOn(1), seed: 1);
        game.EnterLevel();
        var host = Habit.Of(Miners.MrsVung, "Serve");
        game.Level!.Get<ICurrentLevel>().Level.Node.Add(host);
        game.Play(1);
        var habit = host.Require<Animator>().StateOf();
        host.ActiveSelf = false;
        game.Play(1);
        host.ActiveSelf = true;
        game.Play(1);

        Assert.Equal(("Serve", "Serve"), (habit, host.Require<Animator>().StateOf()));
    }
}
