using LiveOps;
using static Game.RewardId;

namespace Offers;

/// <summary>All that pays every day once it is bought: gem passes and the subscriptions for tickets.</summary>
public sealed class DailyPasses : IRewardProvider, IRewardVisualSource, IClientValueSource
{
    // Made late: it needs all that give rewards.
    readonly Lazy<RewardService> _rewards;

    public DailyPasses(MRemoteConfig remote, FairClock clock, MIAPManager store, Lazy<RewardService> rewards)
    {
        _rewards = rewards;
        PassPlan[] plans =
        [
            new(GemPassWeek, "gem_pass_7", 7, PassKeys.GemWeekDays, PassKeys.GemWeekClaimed, new(PassIcons.Meter, "product_gem_pass") { Rarity = RarityLook.Epic }),
            new(GemPassMonth, "gem_pass_30", 30, PassKeys.GemMonthDays, PassKeys.GemMonthClaimed, new(PassIcons.GoldenMeter, "product_gem_pass") { Rarity = RarityLook.Legendary }),
            new(ProgressTicketSubscriptionRegular, "tickets_30", 30, PassKeys.TicketDays, PassKeys.TicketsClaimed,
                new(Icon.Ticket, "season_ticket") { Rarity = RarityLook.Epic }),
            new(ProgressTicketSubscriptionVip, "tickets_vip_30", 30, PassKeys.VipTicketDays, PassKeys.VipTicketsClaimed,
                new(Icon.Ticket, "season_ticket_vip") { Rarity = RarityLook.Legendary }),
        ];
        var daily = remote.GetRecord<Dictionary<string, PackedReward[]>>("daily_passes", daily => plans.All(plan => daily.GetValueOrDefault(plan.ProductId) is { Length: > 0 }));
        All = [.. plans.Select(plan => new DailyPass(plan, Goods.Of(daily[plan.ProductId], plan.ProductId), clock, store))];
    }

    public DailyPass GemWeek => All[0];
    public DailyPass GemMonth => All[1];
    public DailyPass Tickets => All[2];
    public DailyPass VipTickets => All[3];
    public IReadOnlyList<DailyPass> All { get; }

    public bool Gives(Reward reward) => All.Any(pass => pass.IsFor(reward));
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Begin(reward, null).Detach();

    public Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed) => Begin(reward, startPoint);

    RewardLook? IRewardVisualSource.GetLook(Reward reward) => All.FirstOrDefault(pass => pass.IsFor(reward))?.Look;

    public bool? IsGemPassActive() => GemWeek.IsRunning || GemMonth.IsRunning;

    Task Begin(Reward reward, Node? from) => All.Single(pass => pass.IsFor(reward)).Begin(reward, _rewards.Value, from);
}
