namespace LiveOps;

/// <summary>Where the client keeps its files.</summary>
public sealed record LiveOpsFolder(string Path);
