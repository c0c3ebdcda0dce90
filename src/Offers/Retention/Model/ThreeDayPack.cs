namespace Offers;

/// <summary>A pack as it was put on sale, and how much of it the player has got. What a server changes later doesn't concern it.</summary>
public sealed class ThreeDayPack
{
    public string Product = "";

    /// <summary>What each day brings.</summary>
    public Reward[][] Days = [];

    /// <summary>How many shares the player has got, and when he got the last one, in ticks.</summary>
    public int Taken;
    public long TakenAt;

    public bool IsOwing => Taken > 0 && Taken < Days.Length;
}

/// <summary>The packs of an offer, as long as one of them still pays.</summary>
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
