using MessagePack;

namespace LiveOps;

/// <summary>How a change of nick ended.</summary>
[MessagePackObject]
public sealed class ChangeNickResultDto
{
    [Key(0)] public bool IsSuccess { get; init; }
    [Key(1)] public ResponseError Error { get; init; }

    /// <summary>The allowed length as "3-16" when the length was wrong.</summary>
    [Key(2)] public string? ErrorDetail { get; init; }
}
