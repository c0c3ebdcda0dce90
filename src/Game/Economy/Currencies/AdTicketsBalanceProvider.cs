using R3;

namespace Game;

/// <summary>Tickets that replace an ad. With the right purchase they are never used up.</summary>
sealed class AdTicketsBalanceProvider(CurrencyStats stats, ReadOnlyReactiveProperty<bool> areEndless)
    : BalanceProvider(stats, RewardId.CurrencyAdTicket)
{
    public override void Spend(int amount, string cause = "", string source = "", string sourceDetail = "",
        double itemAmount = 1, int sale = 0, string itemType = "")
    {
        if (!areEndless.CurrentValue)
            base.Spend(amount, cause, source, sourceDetail, itemAmount, sale, itemType);
    }
}
