namespace Game;

/// <summary>What compensations, badges and quests need to know of the vault's cards. The vault registers it; without one, nothing about it is owed or noted.</summary>
public interface ICompensatedVault
{
    IReadOnlyList<VaultCardStanding> Cards { get; }

    /// <summary>The player has all cards, and none has a next level.</summary>
    bool IsComplete { get; }

    /// <summary>From 0.</summary>
    int UniqueCardMaxLevel { get; }

    /// <summary>Cards that lead from a level, counted from 0, to the next.</summary>
    int GetCardsToUpgrade(int level);

    void SetLevel(string key, int level);
}

public enum VaultBuffRarity { Common, Rare, Epic, Legendary, Mythic, Ultimate, Unique }

/// <summary>What the player has put into one card of the vault.</summary>
/// <param name="Level">From 0; none while he doesn't have the card.</param>
/// <param name="Collected">Copies that he hasn't spent yet.</param>
/// <param name="Recipes">Those that he holds for forging it.</param>
/// <param name="ForgedFrom">Keys of the cards that it is made of.</param>
public sealed record VaultCardStanding(string Key, VaultBuffRarity Rarity, int? Level, int Collected = 0, int Recipes = 0,
    params IReadOnlyList<string> ForgedFrom);
