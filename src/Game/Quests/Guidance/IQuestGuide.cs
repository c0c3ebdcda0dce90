namespace Game;

/// <summary>Where the player can work on a quest.</summary>
public enum QuestPlace
{
    None, Business, LevelUpgrades, Managers, Chests, Shop, ProfitBoosters, Vault, BattlePass, HybridEvent, LevelEvent, CardMadness, Backyard,
}

/// <summary>Leads the player to a place. The feature that the place belongs to registers it with the level's services.</summary>
public interface IQuestGuide
{
    bool LeadsTo(QuestPlace place);

    void ShowGuide(Quest quest);
}

/// <summary>A quest that is worked on at one of the businesses.</summary>
public interface IZoomTarget
{
    /// <param name="buildings">In build order.</param>
    Building GetZoomTarget(IEnumerable<Building> buildings);
}
