using MessagePack;

namespace LiveOps;

/// <summary>The experiments of the player, each with its variant, and those the backend imposes.</summary>
[MessagePackObject]
public sealed class UserExperimentContainerDto
{
    [Key(0)] public IReadOnlyDictionary<string, int> Experiments { get; set => field = value ?? NoExperiments; } = NoExperiments;
    [Key(1)] public IReadOnlyDictionary<string, int> ForcedExperiments { get; set => field = value ?? NoExperiments; } = NoExperiments;

    static readonly IReadOnlyDictionary<string, int> NoExperiments = new Dictionary<string, int>();
}
