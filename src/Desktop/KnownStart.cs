using System.Runtime;
using Backend;
using Engine;
using Game;

namespace Desktop;

/// <summary>Notes what code had to be compiled on the way into the level, so that another processor compiles it ahead of the next start.</summary>
sealed class KnownStart : IGameModule
{
    /// <summary>The only argument of a program that shall <see cref="Rehearse"/>.</summary>
    public const string Rehearsal = "--rehearse";

    const string Notes = "start";

    /// <param name="folder">Keeps the notes of this machine. The very first start goes by those of the rehearsal.</param>
    public KnownStart(DataFolder folder)
    {
        var rehearsed = Path.Combine(AppContext.BaseDirectory, Notes);
        if (File.GetLastWriteTimeUtc(rehearsed) > File.GetLastWriteTimeUtc(Path.Combine(folder.Path, Notes)))
            folder.Write(Notes, File.ReadAllBytes(rehearsed));
        Begin(folder.Path);
    }

    /// <summary>Ends the notes once the level can be tapped: code that is compiled later has no need to be ready at the start.</summary>
    public void Gameplay(ScopeBuilder services) => services.Wake(SessionStep.UnlockClicks, (Runtime _) => Task.Run(End).Detach());

    /// <summary>Plays a new game into its first level, without a window, and leaves the notes beside the program.</summary>
    public static void Rehearse()
    {
        Begin(AppContext.BaseDirectory);
        var folder = Directory.CreateTempSubdirectory();
        using (var backend = new InProcessBackend(new(folder.FullName), TimeProvider.System))
        using (var game = new GameHost(
            new MemoryStore(), TimeProvider.System, withTutorials: true, modules: [.. GameModules.In(), new BackendModule(backend.Access, new(folder.FullName))]))
            game.EnterLevel();
        End();
        folder.Delete(recursive: true);
    }

    static void Begin(string folder)
    {
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile(Notes);
    }

    static void End() => ProfileOptimization.StartProfile(null!);
}
