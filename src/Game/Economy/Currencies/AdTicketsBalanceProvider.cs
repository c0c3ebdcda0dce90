using R3;

namespace Game;

/// <summary>Tickets that replace an ad. With the right purchase they are never used up.</summary>
sealed class AdTicketsBalanceProvider(CurrencyStats stats, ReadOnlyReactiveProperty<bool> areEndless)
    : BalanceProvider(stats, RewardId.CurrencyAdTicket)
{
    public override void Spend(int amount, Purpose? purpose = null)
    {
        if (!areEndless.CurrentValue)
            base.Spend(amount, purpose);
    }
}
