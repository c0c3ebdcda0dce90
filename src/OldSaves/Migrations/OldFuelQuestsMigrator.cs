using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace OldSaves;

/// <summary>Levels used to ask for a fuel order. One that began then has that quest in its saved numbers, and gets the one that took its place.</summary>
static class OldFuelQuestsMigrator
{
    const int FillFuelOrders = 56;

    public static void TryMigrate(int level)
    {
        var saved = PrefsManager.GetString(PrefKeys.LevelBalanceKey);
        // The first versions saved the numbers as they were written, with their blanks.
        if (!Regex.IsMatch(saved, $"\"Type\": ?{FillFuelOrders},"))
            return;
        var (begun, today) = (JsonNode.Parse(saved)!, JsonNode.Parse(BalanceDocument.Packaged($"core_level_balance_0_{level % Campaign.Levels.Count}"))!);
        var (old, quests) = (QuestsOf(begun), QuestsOf(today));
        for (var place = 0; place < old.Count; place++)
            if ((int)old[place]!["Type"]! == FillFuelOrders && quests.ToList().FindIndex(quest => IsSame(quest!, old[place]!)) is >= 0 and var found)
                (old[place], RewardsOf(begun)[place]) = (quests[found]!.DeepClone(), RewardsOf(today)[found]!.DeepClone());
        PrefsManager.SetString(PrefKeys.LevelBalanceKey, begun.ToJsonString());
    }

    static JsonArray QuestsOf(JsonNode level) => level["_levelQuests"]!.AsArray();
    static JsonArray RewardsOf(JsonNode level) => level["_levelQuestsRewards"]!.AsArray();
    static bool IsSame(JsonNode quest, JsonNode other) => (string?)quest["Pref"] == (string?)other["Pref"];
}
