using R3;

namespace Game;

/// <summary>A manager whom the player has found. The inventory changes and saves him.</summary>
/// <param name="level">From 0; the card shows one more.</param>
public sealed class ManagerCard(ManagerCardConfig config, int duplicates = 0, int level = 0)
{
    readonly Subject<Unit> _updated = new();

    public ManagerCardConfig Config => config;

    /// <summary>From 0; the card shows one more.</summary>
    public int Level { get; private set; } = level;

    /// <summary>Copies beyond the first, which pay for his next levels.</summary>
    public int Duplicates { get; private set; } = duplicates;

    public bool IsMaxLevel => MManagers.IsMaxLevel(Level);

    /// <summary>Fires when his level or his duplicates have changed.</summary>
    public Observable<Unit> Updated => _updated;

    public bool CanAutomateByLevel(int level) => Level >= level || config.Abilities.OfType<AutomatisationAbility>().Any();
    public bool CanAutomateByRarity(ManagerRarity rarity) => config.Rarity >= rarity;
    public bool CanAutomate(AutomationRequirement requirement) => CanAutomateByLevel(requirement.Level) && CanAutomateByRarity(requirement.Rarity);

    internal void AddDuplicates(int count)
    {
        Duplicates += count;
        _updated.OnNext(Unit.Default);
    }

    internal void SetLevel(int level, int duplicatesLeft)
    {
        (Level, Duplicates) = (level, duplicatesLeft);
        _updated.OnNext(Unit.Default);
    }
}
