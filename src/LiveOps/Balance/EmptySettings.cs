using MessagePack;

namespace LiveOps;

/// <summary>A place in the balance that is kept for settings yet to come.</summary>
[MessagePackObject]
public sealed record EmptySettings;
