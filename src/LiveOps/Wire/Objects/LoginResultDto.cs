using MessagePack;

namespace LiveOps;

/// <summary>How a login ended, and which saved games it found.</summary>
[MessagePackObject]
public sealed class LoginResultDto
{
    [Key(0)] public bool IsSuccess { get; init; }
    [Key(1)] public IReadOnlyList<RestorableUserDto>? RestorableUsers { get; init; }
    [Key(2)] public RestoredUserDto? RestoredUser { get; init; }

    [IgnoreMember] public bool HasRestore => RestorableUsers is { Count: > 0 };
}
