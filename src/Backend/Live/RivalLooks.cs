using System.Text;
using LiveOps;

namespace Backend;

/// <summary>Nicks and profiles as people choose them.</summary>
static class RivalLooks
{
    static readonly string[] First =
    [
        "Dusty", "Diesel", "Lucky", "Rusty", "Cactus", "Turbo", "Big", "Route", "Neon", "Chrome", "Desert", "Iron",
        "Lone", "Mad", "Old", "Silver", "Sunny", "Wild", "Gas", "Coyote", "Motel", "Midnight", "Pitstop", "Ranger",
        "Salty", "Sheriff", "Texan", "Thunder", "Velvet", "Whiskey",
    ];

    static readonly string[] Last =
    [
        "Joe", "Queen", "Driver", "Wolf", "Mary", "Hank", "King", "Ray", "Bandit", "Pete", "Rose", "Wheels",
        "Trucker", "Ace", "Annie", "Baron", "Boss", "Cowboy", "Duke", "Earl", "Fox", "Gus", "Hawk", "Jack", "Lou",
        "Mike", "Nomad", "Rider", "Sam", "Viper",
    ];

    const int Levels = 6, Avatars = 35;

    // What stands here several times comes more often.
    static readonly string[] Frames = ["standard", "standard", "standard", "standard", "blue", "blue", "gems", "military", "space", "mafia", "swamp"];
    static readonly string[] Countries = ["US", "US", "US", "US", "CA", "MX", "BR", "GB", "DE", "FR", "IT", "ES", "PL", "TR", "IN", "JP", "KR", "AU"];

    /// <summary>Level, avatar, frame and country, packed as a game sends them.</summary>
    public static byte[] DrawProfile(Random random) => ProfileCompressor.Compress(Encoding.ASCII.GetBytes($$"""
        {"_lvl":{{random.Next(1, Levels)}},"_avt":"un{{random.Next(Avatars) + 1}}","_frm":"{{Pick(random, Frames)}}","_ctr":"{{Pick(random, Countries)}}"}
        """));

    public static string DrawNick(Random random)
    {
        var name = Pick(random, First) + (random.Next(3) == 0 ? "_" : "") + Pick(random, Last);
        return random.Next(2) == 0 ? name : $"{name}{random.Next(1, 100)}";
    }

    static string Pick(Random random, string[] texts) => texts[random.Next(texts.Length)];
}
