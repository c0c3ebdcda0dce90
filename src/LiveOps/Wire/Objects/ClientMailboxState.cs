using MessagePack;

namespace LiveOps;

/// <summary>The letters that the player has seen, claimed and deleted on this device, by reason id.</summary>
[MessagePackObject]
public sealed class ClientMailboxState
{
    [Key(0)] public List<string> ViewedItems { get; set => field = value ?? []; } = [];
    [Key(1)] public List<string> ClaimedItems { get; set => field = value ?? []; } = [];
    [Key(2)] public List<string> DeletedItems { get; set => field = value ?? []; } = [];
}
