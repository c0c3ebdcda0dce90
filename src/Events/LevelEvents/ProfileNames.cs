namespace Events;

/// <summary>The short names of an event's save keys in the player's profile. Other versions of the game read them, too.</summary>
/// <param name="Start">The beginning of most of them.</param>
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
