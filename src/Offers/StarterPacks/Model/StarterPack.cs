namespace Offers;

/// <summary>A pack that is on sale once in a player's life, for a day. Its countdown ends for real.</summary>
public abstract class StarterPack(MRemoteConfig remote, FairClock clock, CollectionChoice collection, string name, string begunKey, string soldKey) : LimitedOffer
{
    /// <summary>The offer has begun in this session, and its window hasn't opened yet.</summary>
    bool _isUnseen;

    public override string Name => name;

    /// <summary>What is in the pack, for how long and at which price. A server may change it.</summary>
    public StarterPackContents Contents => field ??= remote.GetRecord<StarterPackContents>(
        name, contents => contents is { Hours: > 0, Rewards: not [] } && StoreProduct.All.ContainsKey(contents.Product));

    public Deal Deal => new(Contents.Product, name) { Seller = name, Offer = name, Rewards = Goods.Of(Contents.Rewards, name).For(collection) };
    public override IReadOnlyList<Deal> Deals => [Deal];

    public bool HasBegun => clock.GetBegin(begunKey) is not null;
    public override bool WantsAttention => _isUnseen && IsOnSale;
    public override TimeSpan Left => clock.GetLeft(begunKey, TimeSpan.FromHours(Contents.Hours));
    public override bool IsOnSale => !IsSold && base.IsOnSale;

    /// <summary>The pack was on sale, and never comes again.</summary>
    public bool Expired => HasBegun && !IsOnSale;

    public override bool IsDue => !HasBegun && CanBegin;

    /// <summary>The day begins when the player first sees the offer.</summary>
    public override bool WaitsForVisit => true;

    bool IsSold => PrefsManager.GetInt(soldKey) == 1;

    /// <summary>The player has done what this pack waits for.</summary>
    protected abstract bool CanBegin { get; }

    public override void Begin()
    {
        PrefsManager.DeleteKey(soldKey);
        clock.Begin(begunKey);
        _isUnseen = true;
        TellChanged();
    }

    internal override void OnShown() => _isUnseen = false;

    internal override void End() => PrefsManager.SetTime(begunKey, clock.Now.AddHours(-Contents.Hours));

    /// <summary>A payment may be confirmed long after the end. The player still gets what was on sale when he said yes.</summary>
    protected override void OnSold(Deal deal) => PrefsManager.SetInt(soldKey, 1);
}

public sealed record StarterPackContents(string Product, double Hours, PackedReward[] Rewards);
