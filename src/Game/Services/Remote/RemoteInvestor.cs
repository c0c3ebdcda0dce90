namespace Game;

static class RemoteInvestor
{
    /// <summary>The investor as the remote values want him in the level that begins.</summary>
    public static InvestorSettings GetInvestorSettings(this MRemoteConfig remote) => new()
    {
        RewardSeconds = remote.GetDoubleValue(RemoteConfigNames.InvestorV4Seconds),
        PlainSeconds = remote.GetBooleanValue(RemoteConfigNames.UseInvestorV4) ? null : remote.GetDoubleValue(RemoteConfigNames.InvestorRewardSeconds),
        EarlyWeights = (remote.GetDoubleValue(RemoteConfigNames.InvestorV4K1Below39), remote.GetDoubleValue(RemoteConfigNames.InvestorV4K2Below39)),
        LateWeights = (remote.GetDoubleValue(RemoteConfigNames.InvestorV4K1), remote.GetDoubleValue(RemoteConfigNames.InvestorV4K2)),
        ManagersScale = remote.GetDoubleValue(RemoteConfigNames.InvestorScaleCoeff),
        Cooldowns = remote.GetBooleanValue(RemoteConfigNames.InvestorCDEnabled) ? [.. ParseCooldowns(remote.GetStringValue(RemoteConfigNames.InvestorCD))] : [],
        ShowDuration = remote.GetIntValue(RemoteConfigNames.InvestorShowDuration),
        FirstIsFree = remote.GetBooleanValue(RemoteConfigNames.FirstInvestorIsFree),
    };

    /// <summary>In an event's level, the investor pays for the income without boosts, always takes the same time to come back, and gives no advice.</summary>
    public static InvestorSettings GetEventInvestorSettings(this MRemoteConfig remote) => remote.GetInvestorSettings() with
    {
        PlainSeconds = remote.GetDoubleValue(RemoteConfigNames.InvestorRewardSeconds),
        Cooldowns = [],
        IncludeManagersInQuestRewards = true,
    };

    /// <summary>Seconds, such as "30;60;120". What is no number is passed over. A list without any stands for the usual time, which then holds for everybody.</summary>
    static IEnumerable<float> ParseCooldowns(string text) =>
        text.Split(';').Select(piece => int.TryParse(piece, out var seconds) ? seconds : (float?)null).OfType<float>().DefaultIfEmpty(new InvestorSettings().AppearingStartDelay);
}
