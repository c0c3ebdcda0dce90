using R3;

namespace Shared;

/// <summary>
/// Something that is on sale for a while. Each offer has its own rules, contents and window; its button, its turn among the others and how it
/// handles payments are the same for all. Most derive from <see cref="LimitedOffer{TRecord}"/>, and a module registers them in one line, with
/// <see cref="LimitedOfferRegistration.Offer{TOffer, TWindow}"/>.
/// </summary>
public abstract class LimitedOffer : ISeller
{
    readonly Subject<Unit> _changed = new();

    /// <summary>Saved with whatever the player buys, so that a late payment finds the offer.</summary>
    public abstract string Name { get; }

    /// <summary>Decides which offer comes first, where several could begin.</summary>
    public abstract GameStartEventType Order { get; }

    /// <summary>Time until the offer ends; zero while it doesn't run.</summary>
    public abstract TimeSpan Left { get; }

    /// <summary>The offer runs, and there is something left to buy or to take.</summary>
    public virtual bool IsOnSale => Left > TimeSpan.Zero;

    /// <summary>The offer's button and window are there: it is on sale, or the player still gets something from it.</summary>
    public virtual bool IsThere => IsOnSale;

    /// <summary>The time that the offer's button counts down.</summary>
    public virtual TimeSpan Countdown => Left;

    /// <summary>The offer could begin, as far as its own rules are concerned.</summary>
    public abstract bool IsDue { get; }

    /// <summary>Fires when the player has done what the offer answers to. Then it begins at once, with its window, whatever else is on sale.</summary>
    public virtual Observable<Unit> Moment => Observable.Empty<Unit>();

    /// <summary>The offer comes back, on its days of the calendar or with each level. It takes no turn among those that come once in a player's life.</summary>
    public virtual bool ComesBack => false;

    /// <summary>The offer's window wants to open by itself, at the next good moment.</summary>
    public virtual bool WantsAttention => false;

    /// <summary>The player has seen the offer's window, and it opens again on a later day when nothing else does.</summary>
    public virtual bool ReturnsLater => false;

    /// <summary>A lesson will lead the player to the offer. Until then, its button has a padlock.</summary>
    public bool AwaitsLesson
    {
        get;
        set
        {
            field = value;
            TellChanged();
        }
    }

    /// <summary>How many things the player can take now for nothing.</summary>
    public virtual int Gifts => 0;

    /// <summary>Gives the player one of the free things, if there is one.</summary>
    /// <param name="from">Where the goods fly from, in their order.</param>
    /// <returns>Ends when the player has seen it all.</returns>
    public virtual Task TakeGift(params IReadOnlyList<Node> from) => Task.CompletedTask;

    /// <summary>What can be bought now.</summary>
    public abstract IReadOnlyList<Deal> Deals { get; }

    /// <summary>All that comes with a purchase, also what comes later.</summary>
    public virtual IReadOnlyList<Reward> GetGoods(Deal deal) => deal.Rewards;

    /// <summary>Fires when the offer has begun, and when something of it was bought or taken.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>Begins a run, even if the offer isn't due.</summary>
    public abstract void Begin();

    /// <summary>Ends the run, as if its time were over.</summary>
    internal abstract void End();

    /// <summary>Something that the offer gave is still being shown.</summary>
    internal bool IsGiving => !Giving.IsCompleted;

    private protected Task Giving { get; set; } = Task.CompletedTask;

    /// <summary>Called when the offer's window opens, by itself or because the player wants to see it.</summary>
    internal virtual void OnShown() { }

    /// <summary>Called every second while the offer isn't on sale. Sends the player a letter with what he has earned and not taken.</summary>
    internal virtual void Settle() { }

    protected void TellChanged() => _changed.OnNext(default);

    /// <summary>
    /// Called when a purchase was paid, perhaps long after the offer's end. Whatever this saves reaches the disk together with the goods.
    /// </summary>
    protected abstract void OnSold(Deal deal);

    bool ISeller.OnSold(Purchase purchase)
    {
        OnSold(purchase.Deal);
        TellChanged();
        return true;
    }
}
