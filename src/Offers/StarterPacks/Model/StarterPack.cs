namespace Offers;

/// <summary>
/// A pack that is on sale once in a player's life, for a day from when he first sees its window. Its countdown ends for real. Whoever doesn't look at it
/// finds its button for a day without a clock, and for another with one.
/// </summary>
public abstract class StarterPack(MRemoteConfig remote, FairClock clock, CollectionChoice collection, string name, string begunKey, string unseenKey, string soldKey)
    : LimitedOffer
{
    public override string Name => name;

    /// <summary>What is in the pack, for how long and at which price. A server may change it.</summary>
    public StarterPackContents Contents => field ??= remote.GetRecord<StarterPackContents>(
        name, contents => contents is { Hours: > 0, Rewards: not [] } && StoreProduct.All.ContainsKey(contents.Product));

    public Deal Deal => new(Contents.Product, name) { Seller = name, Offer = name, Title = Title, Rewards = Goods.Of(Contents.Rewards, name).For(collection) };
    public override IReadOnlyList<Deal> Deals => [Deal];

    public bool HasBegun => clock.GetBegin(begunKey) is not null;
    public override bool WantsAttention => IsUnseen && IsOnSale;
    public override TimeSpan Left => clock.GetLeft(begunKey, IsUnseen ? 2 * Length : Length);
    public override TimeSpan Countdown => Left > Length ? TimeSpan.Zero : Left;
    public override bool IsOnSale => !IsSold && base.IsOnSale;

    /// <summary>The pack was on sale, and never comes again.</summary>
    public bool Expired => HasBegun && !IsOnSale;

    public override bool IsDue => !HasBegun && CanBegin;

    TimeSpan Length => TimeSpan.FromHours(Contents.Hours);
    bool IsUnseen => PrefsManager.GetBool(unseenKey);
    bool IsSold => PrefsManager.GetBool(soldKey);

    /// <summary>The key of the title in its window.</summary>
    protected abstract string Title { get; }

    /// <summary>The player has done what this pack waits for.</summary>
    protected abstract bool CanBegin { get; }

    public override void Begin()
    {
        PrefsManager.DeleteKey(soldKey);
        clock.Begin(begunKey);
        PrefsManager.SetBool(unseenKey, true);
        TellChanged();
    }

    internal override void OnShown()
    {
        if (!WantsAttention)
            return;
        clock.Begin(begunKey);
        PrefsManager.DeleteKey(unseenKey);
    }

    internal override void End() => PrefsManager.SetTime(begunKey, clock.Now - 2 * Length);

    /// <summary>A payment may be confirmed long after the end. The player still gets what was on sale when he said yes.</summary>
    protected override void OnSold(Deal deal) => PrefsManager.SetBool(soldKey, true);
}

public sealed record StarterPackContents(string Product, double Hours, PackedReward[] Rewards);
