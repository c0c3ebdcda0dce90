namespace Offers;

/// <summary>A pack as it was put on sale, and how much of it the player has got. It stays so, whatever a server changes meanwhile.</summary>
public sealed class ThreeDayPack
{
    public string Product = "";

    /// <summary>The share of each day.</summary>
    public Reward[][] Days = [];

    /// <summary>Shares that the player has got, and when he got the last one, in ticks.</summary>
    public int Taken;
    public long TakenAt;

    public bool IsOwing => Taken > 0 && Taken < Days.Length;
}

/// <summary>What is on sale for three days.</summary>
public sealed class ThreeDayRecord : OfferRecord
{
    public Dictionary<RetentionOfferType, ThreeDayPack> Packs = [];
}

/// <summary>What a server may change of a pack.</summary>
/// <param name="Days">What each of the days brings.</param>
public sealed record ThreeDayContents(string Product, PackedReward[][] Days);

/// <summary>The sizes of packs that are sold side by side.</summary>
public enum RetentionOfferType { Max, Mid, Min }

public enum RetentionOfferState { WaitingForPurchase, WaitingForTimer, WaitingForClaim, Expired, Taken }
