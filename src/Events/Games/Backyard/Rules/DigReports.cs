namespace Events;

/// <summary>Writes each hit to the event log, and each bed that is done. Beds of presents have an entry of their own.</summary>
sealed class DigReports(MAnalytics analytics, Excavation digs, BalanceProvider shovels, LiveEvent live)
{
    /// <param name="level">The bed that was hit.</param>
    public void Send(Hit hit, DiggingLevelConfig level)
    {
        var item = NameOf(hit);
        // If the hit has ended the bed, the number of chests has already grown.
        var chests = digs.Chests.CurrentValue - (hit.Done is { HasChest: true } ? 1 : 0);
        if (!level.HasChest)
        {
            SendBonus("dig", hit.Number, chests, ("type", item), ("item_name", item));
            if (hit.Done is not null)
                SendBonus("finished", hit.Number, chests);
            return;
        }
        Dig("dig", ("type", hit.Before switch { Turf.Stone => "reinforced", Turf.CrackedStone => "reinforced_damaged", _ => "common" }), ("item_type", item));
        if (hit.Done is not null)
            Dig("level_finished");

        void Dig(string action, params (string, object?)[] more) => Send("VictorsBackyardEvent_progress", action, hit.Number, chests + 1,
            [.. more, ("cell_to_finish", hit.Field.Cells.Count(cell => hit.Field[cell] == Turf.Dug))]);
    }

    /// <summary>The player has begun a bed of presents, or left it.</summary>
    /// <param name="action">"started" or "skip".</param>
    public void SendBonus(string action) => SendBonus(action, digs.Hits, digs.Chests.CurrentValue);

    void SendBonus(string action, int step, int chests, params (string, object?)[] more) => Send("victor_backyard_bonus_level", action, step, chests, more);

    void Send(string name, string action, int step, int level, params IEnumerable<(string, object?)> more) => analytics.Send(name,
    [
        ("action_type", action), .. more, ("step_number", step), ("balance", shovels.CurrentAmount), ("event_level", level), ("event_number", live.Number),
        ("liveops_event_id", live.Run?.EvtId ?? -1),
    ]);

    static string NameOf(Hit hit)
    {
        if (hit.Field[hit.Cell] != Turf.Dug)
            return "new_cell";
        if (hit.Below is not var (lying, (_, reward)))
            return "empty";
        var (width, height) = (lying.Relic.Size.X, lying.Relic.Size.Y);
        return reward switch
        {
            { Type: RewardType.Chest } => "chest",
            { Type: RewardType.DiggingDetail } => $"key_{Math.Max(width, height)}x{Math.Min(width, height)}_{lying.Place.Cells.Count(cell => hit.Field[cell] == Turf.Dug)}",
            { ID: RewardId.CurrencyGem } => "gems",
            { ID: RewardId.CurrencyShovel } => "shovels",
            { ID: RewardId.InvestorMoney } => "money",
            _ => $"{reward.ID}",
        };
    }
}
