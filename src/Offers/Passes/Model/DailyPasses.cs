using LiveOps;
using static Game.RewardId;

namespace Offers;

/// <summary>All that pays every day once it is bought: gem passes and the subscriptions for tickets.</summary>
public sealed class DailyPasses : IRewardProvider, IClientValueSource
{
    public DailyPasses(MRemoteConfig remote, FairClock clock, MIAPManager store)
    {
        var daily = Json.FromText<Dictionary<string, PackedReward[]>>(remote.GetStringValue("daily_passes"))!;
        GemWeek = Make(new(GemPassWeek, "gem_pass_7", 7, PassKeys.GemWeekDays, PassKeys.GemWeekClaimed));
        GemMonth = Make(new(GemPassMonth, "gem_pass_30", 30, PassKeys.GemMonthDays, PassKeys.GemMonthClaimed));
        Tickets = Make(new(ProgressTicketSubscriptionRegular, "tickets_30", 30, PassKeys.TicketDays, PassKeys.TicketsClaimed));
        VipTickets = Make(new(ProgressTicketSubscriptionVip, "tickets_vip_30", 30, PassKeys.VipTicketDays, PassKeys.VipTicketsClaimed));
        All = [GemWeek, GemMonth, Tickets, VipTickets];

        DailyPass Make(PassPlan plan) => new(plan, Goods.Of(daily[plan.ProductId], plan.ProductId), clock, store);
    }

    public DailyPass GemWeek { get; }
    public DailyPass GemMonth { get; }
    public DailyPass Tickets { get; }
    public DailyPass VipTickets { get; }
    public IReadOnlyList<DailyPass> All { get; }

    public bool Gives(Reward reward) => All.Any(pass => pass.IsFor(reward));
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => All.Single(pass => pass.IsFor(reward)).Extend(reward);

    public bool? IsGemPassActive() => GemWeek.IsRunning || GemMonth.IsRunning;
}
