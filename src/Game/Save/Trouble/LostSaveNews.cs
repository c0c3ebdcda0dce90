namespace Game;

/// <summary>Tells the player, once, that the old save couldn't be read, and where it lies.</summary>
public sealed class LostSaveNews : ICompensator
{
    public Compensation? GetCompensation() => PrefsManager.Device.GetString(PrefKeys.LostSave) is { Length: > 0 } file ? Tell(file) : null;

    public static Compensation Tell(string file) =>
        new("save_lost_title", "save_lost_text".Localized(file), [], () => PrefsManager.Device.Delete(PrefKeys.LostSave))
        {
            SubTitle = "save_lost_subtitle",
        };
}
