namespace Events;

/// <summary>Notes each hit in the log of events, and each bed that is done.</summary>
sealed class DigReports(MAnalytics analytics, Excavation digs, BalanceProvider shovels, LiveEvent live)
{
    /// <param name="level">The bed that was hit.</param>
    public void Send(Hit hit, DiggingLevelConfig level)
    {
        Send(level, hit, "dig", ("type", hit.Field[hit.Cell] == Turf.CrackedStone ? "reinforced" : "common"), ("item_type", NameOf(hit)));
        if (hit.Done is not null)
            Send(level, hit, "level_finished");
    }

    void Send(DiggingLevelConfig level, Hit hit, string action, params (string, object?)[] more) =>
        analytics.Send(level.HasChest ? "VictorsBackyardEvent_progress" : "victor_backyard_bonus_level",
        [
            ("action_type", action), .. more, ("cell_to_finish", hit.Field.Cells.Count(cell => hit.Field[cell] == Turf.Dug)), ("balance", shovels.CurrentAmount),
            ("event_level", digs.Chests.CurrentValue + (hit.Done is null ? 1 : 0)), ("event_number", live.Number), ("liveops_event_id", live.Run?.EvtId ?? -1),
        ]);

    static string NameOf(Hit hit) => hit.Field[hit.Cell] != Turf.Dug ? "new_cell" : hit.Found is [var found, ..] ? $"{found.What.Reward.ID}" : hit.IsNear ? "part" : "empty";
}
