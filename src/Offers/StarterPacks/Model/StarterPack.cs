namespace Offers;

/// <summary>A pack of which there is one in a player's life. It is on sale for a day, and its countdown ends for real.</summary>
public abstract class StarterPack(MRemoteConfig remote, FairClock clock, string name, string begunKey, string soldKey) : ISeller
{
    public string Name => name;

    /// <summary>What a server may change of it.</summary>
    public StarterPackContents Contents => field ??= Json.FromText<StarterPackContents>(remote.GetStringValue(name))!;

    public Deal Deal => new(Contents.Product, name) { Seller = name, Offer = name, Rewards = Goods.Of(Contents.Rewards, name) };

    public bool HasBegun => clock.GetBegin(begunKey) is not null;
    public TimeSpan Left => clock.GetLeft(begunKey, TimeSpan.FromHours(Contents.Hours));
    public bool IsOnSale => !IsSold && Left > TimeSpan.Zero;

    /// <summary>It was there, and never comes again.</summary>
    public bool Expired => HasBegun && !IsOnSale;

    bool IsSold => PrefsManager.GetInt(soldKey) == 1;

    /// <summary>When its turn is, by what the player has done.</summary>
    public abstract bool CanBegin { get; }

    public void Begin()
    {
        if (!HasBegun)
            clock.Begin(begunKey);
    }

    /// <summary>As if it had never been there.</summary>
    internal void Forget()
    {
        PrefsManager.DeleteKey(begunKey);
        PrefsManager.DeleteKey(soldKey);
    }

    /// <summary>A payment may be confirmed long after the end. What was on sale when the player said yes is his.</summary>
    bool ISeller.OnSold(Purchase purchase)
    {
        Begin();
        PrefsManager.SetInt(soldKey, 1);
        return true;
    }
}

/// <param name="Value">How much more is in it than in the gem pack of its price.</param>
public sealed record StarterPackContents(string Product, double Hours, double Value, PackedReward[] Rewards);
