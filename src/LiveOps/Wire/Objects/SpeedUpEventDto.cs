using MessagePack;

namespace LiveOps;

/// <summary>The wish of a tester's tool that an event come sooner. No game sends it.</summary>
[MessagePackObject]
public sealed class SpeedUpEventDto
{
    [Key(0)] public string? SettingsId { get; set; }
    [Key(1)] public TimeSpan Delta { get; set; }
    [Key(2)] public string? DebugId { get; set; }
    [Key(3)] public bool IsForce { get; set; }
    [Key(4)] public bool IsAnnounce { get; set; }
}
