namespace Backend;

/// <summary>Nicks as people choose them.</summary>
static class RivalNames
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

    public static string Draw(Random random)
    {
        var name = First[random.Next(First.Length)] + (random.Next(3) == 0 ? "_" : "") + Last[random.Next(Last.Length)];
        return random.Next(2) == 0 ? name : $"{name}{random.Next(1, 100)}";
    }
}
