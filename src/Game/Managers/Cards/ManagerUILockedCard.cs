namespace Game;

/// <summary>The shadow of a manager who lives further down the highway, and the level that leads to him.</summary>
public sealed class ManagerUILockedCard : ManagerUICard
{
    static readonly Material Silhouette = new("ui_tint");

    static ManagerUILockedCard() => Silhouette.Set("_TintColor", Color.Hex(RarityLook.Locked.Dark));

    GameStats _stats;
    Label _when;

    void Construct(GameStats stats) => _stats = stats;

    public void Initialize(ManagerCardConfig config)
    {
        Dress(config, RarityLook.Locked, "");
        // A player who already has the level sees the manager once the story is through.
        if (config.UnlockLevel <= _stats.ManagersLevel)
            _when.SetText("manager_not_met");
        else
            _when.SetText("manager_unlock_level", config.UnlockLevel % Campaign.LevelsInState + 1,
                $"state_{Campaign.State(config.UnlockLevel)}".Localized());
    }

    protected override Node Decorate(Kit kit, Node face)
    {
        (Interactable, Portrait.Material) = (false, Silhouette);
        _when = kit.Value("", Letters.Outlined(44, RarityLook.Locked.Dark)).Sized(Width - 50, 104).At(Corner.Bottom, 0, 12);
        return face.With(kit.Icon(Icon.Lock, 117).At(Corner.Center, 0, 44), _when);
    }
}
