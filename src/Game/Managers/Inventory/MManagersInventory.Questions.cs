namespace Game;

/// <summary>Whom the player has, and whom he can still find.</summary>
public partial class MManagersInventory
{
    /// <summary>Managers of the highway that the player has, wherever he is.</summary>
    public virtual int CollectedUniqueManagerAmount => _cards.Count;

    public virtual bool HaveAllManagersMaxLevel => _cards.Count == AllCards.Count && _cards.TrueForAll(card => card.IsMaxLevel);

    /// <summary>Null while the player hasn't found him.</summary>
    public virtual ManagerCard? GetManagerCard(string id) => _cards.Find(card => card.Config.ID == id);

    /// <exception cref="InvalidOperationException">The player hasn't found him.</exception>
    public ManagerCard GetActiveCardByID(string id) => GetManagerCard(id) ?? throw new InvalidOperationException($"Card with ID {id} not found");

    public bool PlayerHas(string id) => GetManagerCard(id) is not null;
    public bool IsCardFound(ManagerCardConfig config) => PlayerHas(config.ID);

    /// <summary>The player's managers who can work in a trade.</summary>
    public IEnumerable<ManagerCard> GetCorrectTypeCards(ManagerStationType type) => _cards.Where(card => card.Config.CanBeSelected(type));

    public ManagerCard? GetAnyManagerByStationType(ManagerStationType type) => GetCorrectTypeCards(type).FirstOrDefault();

    /// <summary>Whether chests of a level can hold him. Lily is in none before the player has met her.</summary>
    public static bool IsCardUnlockedByLevel(int level, ManagerCardConfig config) =>
        level >= config.UnlockLevel && (config.ID != ManagersConfig.LilyCardID || StateTutorials.KnowsLily);

    public IReadOnlyList<ManagerCardConfig> GetUnlockedNotFoundCards() => NotFound(isUnlocked: true);
    public IReadOnlyList<ManagerCardConfig> GetLockedNotFoundCards() => NotFound(isUnlocked: false);

    /// <summary>Those whom a chest of a level can hold.</summary>
    public virtual IReadOnlyList<ManagerCardConfig> GetUnlockedOrFoundCards(int chestLevel, bool isEventBox = false) =>
        [.. ManagersConfig.CoreCards.Where(config => IsCardUnlockedByLevel(chestLevel, config) || IsCardFound(config))];

    ManagerCardConfig[] NotFound(bool isUnlocked) =>
        [.. AllCards.Where(config => !IsCardFound(config) && IsCardUnlockedByLevel(_args.GameStats.ManagersLevel, config) == isUnlocked)];
}
