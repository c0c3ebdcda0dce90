namespace Game.Tests;

static class Journey
{
    /// <summary>Enters the level of an event directly, without its invitation.</summary>
    public static void EnterWorld(this GameHost game, string world)
    {
        game.Root!.Get<MSceneLoader>().LoadLevelEventLevel(game.Root!.All<IEventLevel>().Single(level => level.Id == world));
        game.EnterLevel();
    }
}
