namespace LiveOps;

/// <summary>Something that the client has done, for the event log.</summary>
public sealed record LiveOpsDiagnosticEvent(string Type, IReadOnlyDictionary<string, object?> Parameters)
{
    public const string EventName = "liveops_diagnostics";
}
