namespace Backend;

/// <summary>What a backend needs to run. The keys are those of the clients.</summary>
public sealed record BackendSettings
{
    public const string DatabaseFile = "backend.db";

    public required string DatabasePath { get; init; }
    public required string ApiKey { get; init; }
    public required string SecretKey { get; init; }

    /// <summary>
    /// Whether the name of a machine is enough to find the saved games made on it. Within one game it is;
    /// on a network anybody could claim one.
    /// </summary>
    public bool TrustsMachineNames { get; init; }

    public BackendContent Content { get; init; } = BackendContent.FromAssets();
    public TimeProvider Time { get; init; } = TimeProvider.System;
}
