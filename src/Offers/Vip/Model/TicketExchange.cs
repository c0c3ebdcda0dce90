namespace Offers;

/// <summary>Turns tickets into gems for players who never have to watch a commercial.</summary>
sealed class TicketExchange(MRemoteConfig remote, MAds ads) : IRewardInterceptor
{
    public Reward? Replace(Reward reward) => reward.ID == RewardId.CurrencyAdTicket && ads.AreAllFree
        ? reward.TurnedInto(RewardId.CurrencyGem, RewardType.Currency, (int)reward.GetRawAmount().GetValue() * remote.GetIntValue("vip_ticket_gems")) : reward;
}
