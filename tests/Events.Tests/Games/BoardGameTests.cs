using System.Numerics;
using LiveOps;
using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The board game, from the first spin to the grand prize.</summary>
public sealed class BoardGameTests
{
    /// <summary>The fuel of a whole run. Every few steps he loses the game: in a spin, before a chest, and in the midst of the last one.</summary>
    [Fact]
    public void A_run_of_fuel_comes_to_the_same_miles_and_prizes_however_often_the_game_is_killed()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        var (spent, opened, gems) = (0, 0, Gems(player));
        player.Get<GameStats>().Get(RewardId.Fuel).Add(600);
        for (var steps = 1; ; steps++)
        {
            Assert.True(steps < 1500, "It never ends.");
            var trip = player.Get<BoardGameProgress>();
            var (ready, price, score, multiplier) = (trip.Ready.Count(), trip.SpinCost, trip.Score, trip.Multiplier);
            var step = player.Get<RoadTrip>().StepAsync(default);
            if (step is { IsCompleted: true, Result: false })
                break;
            // What has been decided is on the disk. The show is lost with the game.
            if (steps % 23 == 0 || ready > 0)
            {
                player.Dispose();
                player = Enter(backend, save);
                player.OpenChests();
            }
            else
            {
                player.Ui.GetWindow<BoardGameScreen>().Show.Skip();
                Patience.Until(() => step.IsCompleted, () =>
                {
                    player.Ui.GetWindow<BoardGameScreen>().Show.Skip();
                    player.Game.Runtime.Step();
                }, 200);
            }
            (spent, opened) = (spent + (ready > 0 ? 0 : price), opened + (ready > 0 ? 1 : 0));
            trip = player.Get<BoardGameProgress>();
            Assert.Equal((650 - spent, opened), (Fuel(player), Enumerable.Range(0, 6).Count(trip.IsOpen)));
            Assert.True(ready > 0 || trip.Multiplier > multiplier || trip.Score > score);
        }
        Assert.InRange(player.Get<BoardGameProgress>().Score, 5000, 12000);
        Assert.True(opened >= 2 && Gems(player) >= gems + opened * 5);
        player.Dispose();
    }

    static int Fuel(Newcomer player) => player.Get<GameStats>().Get(RewardId.Fuel).CurrentAmount;
    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save)
    {
        var player = backend.Open(save);
        Visit(player);
        return player;
    }

    static void Visit(Newcomer player)
    {
        var live = player.Get<RoadTrip>().Event;
        if (live.State.CurrentValue != Active)
            WaitForClient(player.Game).Event.BeginAsync("Boardgame").Detach();
        PlayUntil(player.Game, () => live.State.CurrentValue == Active);
        player.Get<RoadTrip>().EnterAsync().Detach();
        player.WaitFor<BoardGameScreen>();
    }
}
