using Engine;
using Robot;

namespace Game.Tests;

/// <summary>The player visits the level of an event, and finds the campaign's as he has left it.</summary>
public sealed class EventLevelTests
{
    readonly TankFair _fair = new();

    [Fact]
    public void Smoke()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1), _fair);
        player.Get<MSceneLoader>().LoadLevelEventLevel(_fair);
        player.Game.EnterLevel();
        player.Game.Play(5);
        Assert.Equal(50, player.Level.CurrentAmount);
    }
}
