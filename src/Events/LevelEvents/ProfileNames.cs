namespace Events;

/// <summary>What the keys of an event's level are called in the player's profile, which other versions of the game read, too.</summary>
/// <param name="Start">With which most of them begin.</param>
public sealed record ProfileNames(string Start, string LastPlayed, string UnpaidAbsence, string Announced)
{
    internal IEnumerable<(string Name, string ShortName)> Of(LevelEvent level)
    {
        var (keys, calendar) = (LevelKeys.OfEvent(level.Recipe.Name), level.Definition.Keys);
        return
        [
            (keys.Slow, Start + "LvlSttSlw"), (keys.DynamicSlow, Start + "LvlSttDynSlw"), (keys.Fast, Start + "LvlSttFst"), (keys.Upgrades, Start + "LvlUpg"),
            (keys.Investor, Start + "InvSn"), (keys.MoneyCash, Start + "MnCsh"), (keys.LastPlayed, LastPlayed), (keys.UnpaidAbsence, UnpaidAbsence),
            (level.Recipe.Managers.SaveKey, Start + "LvlEvMngsSvK"), (calendar.Run, Start + "EvTmr"), (calendar.Announced, Announced),
        ];
    }
}
