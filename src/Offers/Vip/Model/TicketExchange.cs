namespace Offers;

/// <summary>Whoever needs to watch nothing has no use for tickets: he gets gems.</summary>
sealed class TicketExchange(MRemoteConfig remote, MAds ads) : IRewardInterceptor
{
    public Reward? Replace(Reward reward) => reward.ID == RewardId.CurrencyAdTicket && ads.AreAllFree
        ? reward.TurnedInto(RewardId.CurrencyGem, RewardType.Currency, (int)reward.GetRawAmount().GetValue() * remote.GetIntValue("vip_ticket_gems")) : reward;
}
