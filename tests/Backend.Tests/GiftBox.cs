using System.Text;

namespace Backend.Tests;

/// <summary>A machine whose saved game holds what came by letter, together with what the client remembers of the letters.</summary>
sealed class GiftBox(World world, TestGame game)
{
    public int Gifts { get; private set; }

    /// <summary>The player starts the game, does one thing, and leaves. Before he does, the game is saved at the backend, as always.</summary>
    public void Visit(string what)
    {
        var client = world.Start(game);
        switch (what)
        {
            case "claims":
                world.Wait(client.Mailbox.ClaimAsync("gift", () => Gifts++));
                break;
            case "deletes":
                client.Mailbox.DeleteAllClaimed();
                break;
            case "reads":
                // Any other letter will do: all that the client remembers is written anew.
                client.Mailbox.SetViewed($"{Guid.NewGuid()}");
                break;
            case "stays":
                client.Profile.KeepThisGame();
                break;
            case "takes":
                Assert.True(world.Wait(client.Login.TakeNewestAsync()));
                var saved = Encoding.UTF8.GetString(game.Progress).Split(' ');
                (Gifts, game.States["mail"]) = (int.Parse(saved[0]), saved[1]);
                return;
            case "leaves":
                Assert.True(world.Wait(client.Login.LeaveAsync(Pack())));
                return;
        }
        world.Play(minutes: .2);
        world.Wait(client.Profile.SaveUserProfileNowAsync(Pack()));
    }

    byte[] Pack() => Encoding.UTF8.GetBytes($"{Gifts} {game.States.GetValueOrDefault("mail")}");
}
