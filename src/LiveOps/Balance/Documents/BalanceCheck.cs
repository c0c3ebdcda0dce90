using System.Text.RegularExpressions;

namespace LiveOps;

/// <summary>
/// Finds what would go wrong silently in the game: events and offers that could never come, rules that could never fit,
/// and products whose price nobody could tell.
/// </summary>
static class BalanceCheck
{
    public static void Run(ClientBalanceRaw balance)
    {
        string[] faults = [.. CheckCommon(balance), .. CheckEvents(balance.UnifiedBalance), .. CheckOffers([.. balance.GetOfferSettings()])];
        if (faults.Length > 0)
            throw new InvalidDataException(string.Join('\n', faults));
    }

    static IEnumerable<string> CheckCommon(ClientBalanceRaw balance)
    {
        if (balance.VersionDetail is not { BalanceVersion: > 0 })
            yield return "BalanceVersion must be at least 1";
        if (balance.VersionDetail?.Platforms?.ContainsKey(AppPlatform.Android) != true)
            yield return "VersionDetail has no entry for Android";
        if (balance.VersionDetail?.Platforms?.Values.Any(needs => needs is { MinBuildVersion.Revision: >= 0 }) == true)
            yield return "MinBuildVersion must have three numbers, or even the newest game would be too old";
        if (balance.CommonBalance is not { NickLength: not null, NickRegex: ['^', .., '$'] })
            yield return "Nicks need a length, and an expression that is anchored at both ends";
        else if (balance.CommonBalance.NickLength.Min > balance.CommonBalance.NickLength.Max)
            yield return "NickLength runs backwards, so no nick would do";
        else if (FindFault(balance.CommonBalance.NickRegex) is { } fault)
            yield return $"NickRegex can't be read: {fault}";
        if (balance.Mailbox is { MaxStoredItems: 0 } or { MaxStoredTime.Ticks: <= 0 })
            yield return "Without both MaxStoredItems and MaxStoredTime, the mailbox would lose its letters";
        foreach (var type in SegmentFilterUtility.SegmentTriggers.Keys.Except([FilterType.ActivitySegment, FilterType.PaymentCountSegment]))
            if (balance.UserSegmentation?.SpendSegments?.ContainsKey(type) != true)
                yield return $"{type} has no thresholds";
    }

    static string? FindFault(string expression)
    {
        try
        {
            _ = new Regex(expression);
            return null;
        }
        catch (RegexParseException error)
        {
            return error.Message;
        }
    }

    static IEnumerable<string> CheckEvents(UnifiedBalance? balance)
    {
        var events = balance?.Event?.GetAllEvents() ?? [];
        var groups = (balance?.Event?.EventGroups ?? []).OfType<IEventGroupSettings>().ToList();
        var bots = (balance?.EventBot?.Bots ?? []).OfType<EventBotSettings>().ToList();

        string[] doubles = [.. FindDoubles(events.Select(item => item.Id)), .. FindDoubles(groups.Select(item => item.Id)), .. FindDoubles(bots.Select(item => item.Id))];
        foreach (var fault in doubles)
            yield return fault;
        if (!events.Any(item => item is INewbieEventSettings { IsEnabled: true }))
            yield return "Who starts without a newbie event never gets one";
        foreach (var bot in bots.Where(bot => events.All(item => item.Id != bot.EventSettingsId)))
            yield return $"{bot.Id} plays in no event";
        foreach (var item in events)
        {
            if (string.IsNullOrEmpty(item.ExternalId))
                yield return $"{item.Id} has no ExternalId, so no game knows what to play";
            if (!groups.Exists(group => group.IdHash == item.GroupIdHash && group.MaxEvents > 0))
                yield return $"{item.Id} has no group with room for it";
            if (item is EventSettings { HasLeaderboard: true, BucketSize: < 2 } or NewbieEventSettings { HasLeaderboard: true, BucketSize: < 2 })
                yield return $"{item.Id} has a leaderboard without seats";
            if (!item.HasLeaderboard && bots.Exists(bot => bot.EventSettingsId == item.Id))
                yield return $"{item.Id} has no leaderboard to show its rivals on";
            foreach (var fault in RuleCheck.FindFaults(item, item.JoinFilters))
                yield return fault;
        }
    }

    static IEnumerable<string> CheckOffers(IReadOnlyList<OfferSettings> items)
    {
        var offers = items.SelectMany(item => item.Offers ?? []).ToList();
        var groups = items.SelectMany(item => item.OfferGroups ?? []).ToList();

        foreach (var fault in FindDoubles(offers.Select(item => item.Id)).Concat(FindDoubles(groups.Select(item => item.Id))))
            yield return fault;
        foreach (var item in offers)
        {
            if (!groups.Exists(group => group.IdHash == item.GroupIdHash && group.MaxOffers > 0))
                yield return $"{item.Id} has no group with room for it";
            if (item.Bundles is not { Count: > 0 } || item.Bundles.Any(bundle => bundle.Cost is null))
                yield return $"{item.Id} has nothing to sell, or no price for it";
            else if (item.HasLevels && !item.Bundles.Select(bundle => bundle.Level).Order().SequenceEqual(Enumerable.Range(1, item.Bundles.Count)))
                yield return $"{item.Id} needs one bundle for each level from 1 on";
            else if (item.Type == OfferType.Piggy && item.Bundles.Any(bundle => bundle.Cost.RealCurrency is null))
                yield return $"{item.Id} is a piggy bank, which only a product breaks";
            else if (item.Type == OfferType.Piggy && item.Bundles.Any(bundle => bundle.MinGems < 1 || bundle.MaxGems < bundle.MinGems))
                yield return $"{item.Id} would be sold empty, or with fewer gems than it has to hold";
            if (item is { LifetimeBehaviour: OfferLifetimeBehaviour.Duration, Duration.Ticks: <= 0 })
                yield return $"{item.Id} would be over at once";
            foreach (var fault in RuleCheck.FindFaults(item, item.PopupRepeatTriggers))
                yield return fault;
        }

        var prices = offers.SelectMany(item => item.Bundles ?? []).Select(bundle => bundle.Cost?.RealCurrency).OfType<CostItem>().Distinct();
        foreach (var product in prices.GroupBy(price => price.ProductId).Where(product => product.Count() > 1))
            yield return $"The product '{product.Key}' has several prices";
    }

    /// <summary>The client tells things apart by their hashes, so two ids with the same hash are one.</summary>
    static IEnumerable<string> FindDoubles(IEnumerable<string?> ids) =>
        from id in ids group id by id?.GetDeterministicHashCode() into same where same.Count() > 1 select $"{same.Last()} stands twice";
}
