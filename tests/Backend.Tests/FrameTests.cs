using Engine;
using LiveOps;

namespace Backend.Tests;

public class FrameTests
{
    [Fact]
    public void The_client_lives_in_the_frames_of_the_game_and_keeps_up_by_itself()
    {
        using var game = new Runtime();
        var world = new World(game);
        var player = new TestGame();
        var client = Play(world.StartAsync(player));
        client.Trigger.TryTrigger(TriggerType.SessionStarted, player.Playing);
        Assert.NotNull(client.PiggyOffer.GetState());

        var thread = Environment.CurrentManagedThreadId;
        var updates = new List<int>();
        client.Users.Changed += () => updates.Add(Environment.CurrentManagedThreadId);
        Assert.True(Play(client.Profile.ChangeNickAsync("Dusty")).IsSuccess);
        for (var minute = 0; minute < 30; minute++)
        {
            game.Step(60);
            Play(client.Time.GetServerUtcStampAsync());
        }
        Assert.True(updates.Count >= 3, "the client did not reload");
        Assert.All(updates, id => Assert.Equal(thread, id));
        Play(world.DisposeAsync().AsTask().ContinueWith(_ => true));

        T Play<T>(Task<T> task)
        {
            while (!task.IsCompleted)
            {
                game.Step();
                Thread.Sleep(1);
            }
            return task.GetAwaiter().GetResult();
        }
    }
}
