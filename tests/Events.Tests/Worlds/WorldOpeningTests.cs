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
}
