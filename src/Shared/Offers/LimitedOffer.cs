using R3;

namespace Shared;

/// <summary>
/// Something that is on sale for a while. Such an offer is its rules, its contents and its window; its button, its turn among the
/// others and what becomes of a payment are the same for all. Most are a <see cref="LimitedOffer{TRecord}"/>, and a module names them
/// in one line, with <see cref="LimitedOfferRegistration.Offer{TOffer, TWindow}"/>.
/// </summary>
public abstract class LimitedOffer : ISeller
{
    readonly Subject<Unit> _changed = new();

    /// <summary>It is saved with whatever the player buys.</summary>
    public abstract string Name { get; }

    /// <summary>Decides which comes first, where several could begin.</summary>
    public abstract GameStartEventType Order { get; }

    /// <summary>Nothing while it doesn't run.</summary>
    public abstract TimeSpan Left { get; }

    /// <summary>It runs, and there is something left to buy or to take.</summary>
    public virtual bool IsOnSale => Left > TimeSpan.Zero;

    /// <summary>Its button and its window are there: it is on sale, or still owes the player something.</summary>
    public virtual bool IsThere => IsOnSale;

    /// <summary>What its button counts down.</summary>
    public virtual TimeSpan Countdown => Left;

    /// <summary>As far as it is up to the offer itself, it could begin.</summary>
    public abstract bool IsDue { get; }

    /// <summary>It has its days, and comes back.</summary>
    public virtual bool IsOfCalendar => false;

    /// <summary>Begins together with its window, and not before the player can look at it.</summary>
    public virtual bool WaitsForVisit => false;

    /// <summary>Its window would open by itself, if there is a moment for it.</summary>
    public virtual bool WantsAttention => false;

    /// <summary>What can be taken now for nothing.</summary>
    public virtual int Gifts => 0;

    /// <summary>Takes one of them, if there is one.</summary>
    /// <param name="from">Where the goods fly from, in their order.</param>
    /// <returns>Ends when the player has seen it all.</returns>
    public virtual Task TakeGift(params IReadOnlyList<Node> from) => Task.CompletedTask;

    /// <summary>What can be bought now.</summary>
    public abstract IReadOnlyList<Deal> Deals { get; }

    /// <summary>All that comes with a purchase, also what comes later.</summary>
    public virtual IReadOnlyList<Reward> GetGoods(Deal deal) => deal.Rewards;

    /// <summary>It has begun, or something of it was bought or taken.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>A run begins now, also when it isn't due.</summary>
    public abstract void Begin();

    /// <summary>As if its time were over.</summary>
    internal abstract void End();

    /// <summary>Something that it gave is still being shown.</summary>
    internal bool IsGiving => !Giving.IsCompleted;

    private protected Task Giving { get; set; } = Task.CompletedTask;

    /// <summary>The window has opened by itself.</summary>
    internal virtual void OnShown() { }

    /// <summary>Asked every second while it isn't on sale: what the player has earned and not taken goes to him by letter.</summary>
    internal virtual void Settle() { }

    protected void TellChanged() => _changed.OnNext(default);

    /// <summary>Something of it is the player's, perhaps long after its end. What this saves reaches the disk together with the goods.</summary>
    protected abstract void OnSold(Deal deal);

    bool ISeller.OnSold(Purchase purchase)
    {
        OnSold(purchase.Deal);
        TellChanged();
        return true;
    }
}
