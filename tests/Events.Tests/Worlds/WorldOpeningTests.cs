using Robot;

namespace Events.Tests;

public sealed class WorldOpeningTests
{
    [Theory, InlineData("tanks_playground"), InlineData("star_city"), InlineData("swamp"), InlineData("event_harbor"), InlineData("gem_quarry")]
    public void The_hosts_of_every_world_welcome_the_player_once_he_has_time_for_it(string world)
    {
        using var errors = new ErrorLog();
        var save = Newcomer.SaveOn(1);
        using var game = new GameHost(save, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or OpeningsModule)], isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.EnterWorld(world);
        game.Play(1);
        // The game is restarted before anybody has said a word.
        game.Restart();
        game.EnterLevel();
        var (ui, opening) = (game.Level!.Get<MUI>(), game.Level!.Get<BaseTutorialService>().Tutorials.OfType<WorldOpening>().First());
        Patience.Until(() => ui.OpenedWindows.OfType<PlayerDialogueScreen>().Any(), () => game.Play(1), 20);
        new Pupil(game).Attend();
        game.Play(3);

        Assert.False(opening.IsNotEnded);
        Assert.Contains(ui.OpenedWindows, window => window is LevelEventGameScreen);
        Assert.Empty(errors.Errors);
    }
}
