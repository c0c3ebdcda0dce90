using Engine;
using Game;
using LiveOps;

namespace Desktop;

/// <summary>Carries a game to another machine: here it prints a code, there it takes the code and goes on with that game.</summary>
/// <param name="wish">The word <see cref="New"/>, or a code.</param>
sealed class MachineLink(string? wish) : IGameModule, IStartLogin
{
    public const string New = "new";

    string? _wish = wish;

    public void Process(ScopeBuilder services) => services.Instance<IStartLogin>(this);

    public async Task<bool> TryRestoreAsync(LoginService login, byte[] profile)
    {
        // Asked only once, because the game restarts with the save that it takes over.
        if (Interlocked.Exchange(ref _wish, null) is not { } text)
            return false;
        if (text == New)
        {
            Console.WriteLine(await login.CreateLinkCodeAsync(profile) is { } code
                ? $"Within {LinkCode.Lifetime.TotalMinutes} minutes, open the game on your other machine with --link {code}"
                : "The backend gave no code.");
            return false;
        }
        var isTaken = await login.EnterLinkCodeAsync(text) is { RestorableUsers: [var other, ..] } && await login.RestoreAsync(other.ExternalId);
        Console.WriteLine(isTaken
            ? "The game of your other machine goes on here."
            : "The code brought no game: it is mistyped, used or too old, or the backend is away.");
        return isTaken;
    }
}
