using MessagePack;

namespace LiveOps;

/// <summary>The experiments of the player.</summary>
public sealed class UserExperimentApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> ApplyAsync(UserExperimentContainerDto data) =>
        provider.CallAsync<UserExperimentContainerDto, ResponseDto>("IUserExperimentApiService/ApplyAsync", data);
}

/// <summary>The experiments of the player, each with its variant, and those the backend imposes.</summary>
[MessagePackObject]
public sealed class UserExperimentContainerDto
{
    [Key(0)] public IReadOnlyDictionary<string, int> Experiments { get; set => field = value ?? NoExperiments; } = NoExperiments;
    [Key(1)] public IReadOnlyDictionary<string, int> ForcedExperiments { get; set => field = value ?? NoExperiments; } = NoExperiments;

    static readonly IReadOnlyDictionary<string, int> NoExperiments = new Dictionary<string, int>();
}

/// <summary>What the backend knows of the habits of the player.</summary>
[MessagePackObject]
public sealed class UserSegmentContainerDto
{
    /// <summary>When the account was made.</summary>
    [Key(0)] public DateTime CreatedDateTime { get; init; }

    [Key(1)] public sbyte PaymentRank { get; init; }
    [Key(2)] public sbyte MonthPaymentRank { get; init; }
    [Key(3)] public sbyte PaymentCount { get; init; }
    [Key(4)] public byte PreviousLoginDays { get; init; }
}

/// <summary>The ad segments, one a tier.</summary>
[MessagePackObject]
public sealed class AdSegmentContainerDto
{
    [Key(0)] public IReadOnlyList<AdSegmentDto>? Segments { get; init; }
}

/// <summary>What showing ads to a tier of countries brings.</summary>
[MessagePackObject]
public sealed class AdSegmentDto
{
    [Key(0)] public string? Tier { get; init; }
    [Key(1)] public double EcpmMedian { get; init; }
    [Key(2)] public int ImpressionNumber { get; init; }
}
