using Game;
using Robot;

namespace Balance;

/// <summary>The documents of events with a level of their own. They keep what the robot has found out, also when they are written anew.</summary>
sealed class EventFolder(BalanceFolder folder)
{
    public const int PassSteps = 20;

    public void Write(EventTarget target) => Write(Read(target));

    public void Write(EventNumbers level)
    {
        var document = EventDocument.Of(level);
        LevelEventBalanceConfig.Read(Document.ToText(document), [.. level.Target.Stations.Select(station => new StationId(station))]);
        folder.Write($"{level.Target.Name}_balance", document);
        if (level.Target.Event.Machine is { } machine)
            folder.Write($"{level.Target.Name}_machine", machine.HasReels ? MachineNumbers.Reels : MachineNumbers.Suction);
    }

    /// <summary>Businesses that have been added since have no pace yet.</summary>
    public EventNumbers Read(EventTarget target) => folder.Read($"{target.Name}_balance") is { } known
        ? new(target, [.. target.Stations.Select((_, station) => (double?)known["_paces"]!.AsArray().ElementAtOrDefault(station) ?? 1)],
            [.. known["_bpTiers"]!.AsArray().Select(tier => (double)tier!["_req"]!)])
        : new(target, [.. target.Stations.Select(_ => 1d)], [.. Enumerable.Range(1, PassSteps).Select(step => 1000d * step)]);
}
