using System.Runtime;
using Engine;
using Game;

namespace Desktop;

/// <summary>Notes what code had to be compiled on the way into the level, so that another processor compiles it ahead of the next start.</summary>
sealed class KnownStart : IGameModule
{
    const string File = "start";

    public KnownStart(DataFolder notes)
    {
        ProfileOptimization.SetProfileRoot(notes.Path);
        ProfileOptimization.StartProfile(File);
    }

    /// <summary>What comes later wouldn't be needed soon enough to be worth the memory.</summary>
    public void Gameplay(ScopeBuilder services) => services.Wake(SessionStep.UnlockClicks, (Runtime _) => ProfileOptimization.StartProfile(null!));
}
