using Engine;

namespace LiveOps;

/// <summary>What the game gives the client to start with.</summary>
public sealed record LiveOpsSetup
{
    public required LiveOpsSettings Settings { get; init; }
    public required BackendAddress Backend { get; init; }
    public required DeviceInfo Device { get; init; }
    public required IUserLoginHandler LoginHandler { get; init; }
    public required IForceUpdateHandler ForceUpdateHandler { get; init; }
    public required IClientValueSource ValueSource { get; init; }
    public required IClientStateStorage StateStorage { get; init; }
    public required IKeyValueStore Store { get; init; }
    public required DataFolder Folder { get; init; }
    public required IPackagedBalance PackagedBalance { get; init; }
    public required FeatureStateRepository Features { get; init; }

    public required LiveOpsDiagnostics Diagnostics { get; init; }

    /// <summary>The game's clock; it stands still within a frame, so that all see the same moment.</summary>
    public required TimeProvider Time { get; init; }

    public Random Random { get; init; } = Random.Shared;
}
