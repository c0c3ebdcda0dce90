namespace Game;

/// <summary>Tells the player, once, that the other machine's game doesn't open here, and that he has his former one back.</summary>
public sealed class FormerGameNews : ICompensator
{
    public Compensation? GetCompensation() => FormerGame.IsBack ? Tell() : null;

    public static Compensation Tell() =>
        new("save_back_title", "save_back_text", [], () => PrefsManager.Device.SetBool(PrefKeys.IsFormerGameBack, false)) { SubTitle = "save_back_subtitle" };
}
