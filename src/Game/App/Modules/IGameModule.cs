namespace Game;

/// <summary>
/// What a feature brings into the game: its services in each scope, and when they wake. Every module of the assemblies
/// that make up the game is found and used; a feature that isn't there leaves no trace.
/// </summary>
public interface IGameModule
{
    /// <summary>Services that outlive even a restart in place.</summary>
    void Process(ScopeBuilder services) { }

    /// <summary>Services of the whole run.</summary>
    void Root(ScopeBuilder services) { }

    /// <summary>Services of a running level, of the campaign or of an event.</summary>
    void Gameplay(ScopeBuilder services) { }

    /// <summary>Services that only the campaign's levels have.</summary>
    void Core(ScopeBuilder services) { }

    /// <summary>Services that only the levels of events have, and all of them.</summary>
    void EventLevel(ScopeBuilder services) { }
}
