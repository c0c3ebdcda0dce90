namespace Gallery;

/// <summary>
/// The order in which players meet the texts of the folders. The names of languages come last: a language is only offered once all else is
/// translated.
/// </summary>
static class ReadingOrder
{
    static readonly string[] Places =
    [
        // The first day.
        "Game/Ui/Localisation/common", "Game/App/Loading", "Game/App/Text", "Game/Tutorials/Dialogue", "Stories/Cast", "Game/Tutorials",
        "Game/Gameplay", "Game/Ui/Buildings", "Game/Economy/Upgrades", "Game/Quests/quests", "Game/Ui/Stars", "Offers/Boosters", "Game/Economy",
        "Stories/Nevada/Victor", "Game/Managers/crew", "Game/Managers/Cards", "Stories/Nevada/Garbage", "Game/Ui/Letter", "Features/Mail", "Backend",
        "Game/Rewards/Chests", "Game/Rewards", "Game/Ui/Settings", "Game/Services", "Offers/Shop", "Offers/Core", "Shared", "Features/MiniOrders",
        "Features/Orders", "Game/Ui", "Game/App", "Game/Save",
        // The first week.
        "Stories/Nevada/Girl", "Features/Vault", "Stories/Evidence", "Features/DailyReward", "Features/Autopark", "Offers/Bourbon",
        "Game/Quests/Challenge", "Stories/Nevada/BadFuel", "Events/Calendar", "Events/LevelEvents", "Events/Worlds/Machines", "Events/Worlds/Tanks",
        "Offers/StarterPacks", "Stories/Nevada/Agents", "Events/Festivals", "Events/Exchange", "Stories/Nevada/FakeWorkers",
        "Events/GeneralLeaderboard", "Events/Leaderboards", "Events/Worlds/StarCity", "Offers",
        // The first month.
        "Stories/Nevada/PreArrest", "Stories/Nevada/Arrest", "Events/Games/Frame", "Events/Games/Mine", "Events/Worlds/Swamp", "Features/Achievements",
        "Features/Profile", "Stories/Nevada", "Stories/Oregon/Arrival", "Events/Worlds/Harbor", "Events/Games/Board", "Stories/Oregon/Dump",
        "Stories/Oregon/Banner", "Events/Worlds", "Events/Quests", "Events/Games/Cards", "Stories/Oregon/DayOff", "Stories/Oregon/Beach",
        "Events/Games/Backyard", "Features", "Events",
        // The rest of the story.
        "Stories/Oregon/Rustling", "Stories/Oregon/Roundabout", "Stories/Oregon/Scale", "Stories/Oregon/Forest", "Stories/Oregon/Training",
        "Stories/Oregon/HisName", "Stories/Oregon",
        "Stories/California/OldMan", "Stories/California/Trailer", "Stories/California/Pipe", "Stories/California/Nothing",
        "Stories/California/HelloHat", "Stories/California/Pedometer", "Stories/California/Bucket", "Stories/California/ElevenMiles",
        "Stories/California/Foam", "Stories/California/Grease", "Stories/California/Lining",
        "", "Game/Ui/Localisation/language",
    ];

    /// <param name="path">The path of a file, beginning with src. The file has the place of the folder closest to it.</param>
    public static int Of(string path)
    {
        var inSources = path["src/".Length..];
        return Places.Index().Where(place => inSources.StartsWith(place.Item)).MaxBy(place => place.Item.Length).Index;
    }
}
