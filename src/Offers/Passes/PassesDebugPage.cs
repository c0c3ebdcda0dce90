namespace Offers;

sealed class PassesDebugPage(RewardService rewards, MUI ui) : IDebugPage
{
    public string Name => "Passes";

    [DebugAction("Gems for a week")]
    public void GiveWeek() => Give(RewardId.GemPassWeek, RewardType.GemPass);

    [DebugAction("Gems for a month")]
    public void GiveMonth() => Give(RewardId.GemPassMonth, RewardType.GemPass);

    [DebugAction("Tickets for a month")]
    public void GiveTickets() => Give(RewardId.ProgressTicketSubscriptionRegular, RewardType.Progress);

    [DebugAction("Tickets and gems for a month")]
    public void GiveVipTickets() => Give(RewardId.ProgressTicketSubscriptionVip, RewardType.Progress);

    [DebugAction("Open")]
    public void Open() => ui.ShowWindowByFade<GemPassWindow>();

    void Give(RewardId pass, RewardType type) => rewards.ApplyRewardImmediate(new(pass, type, 1, RewardSource.DebugMenu));
}
