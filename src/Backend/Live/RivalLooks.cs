using System.Text;
using LiveOps;

namespace Backend;

/// <summary>The computer drivers as others see them: names, faces, and the badges that they show off.</summary>
static class RivalLooks
{
    /// <summary>More than any leaderboard has seats.</summary>
    static readonly string[] Nicks =
    [
        "TacoTuesday", "MotelMo", "Flat_Tyrell", "RhondaRoute", "SirHonksalot", "Diesel_Dan", "QueenOfDiesel", "GasGiant", "LadyLugnut",
        "MabelOnWheels", "Otto_Mobile", "AnitaBrake", "Phil_R_Up", "CarmenGetIt", "ExitOnlyEddie", "MissTheExit", "LeftLaneLarry", "U_Turn_Ursula",
        "NoBrakesNadine", "RoadRagu", "ManifoldManny", "PotholePete", "CactusJackie", "LowBeamLou", "HighBeamHelga", "TollBoothTed", "SpareTyra",
        "BumperStan", "GrannyTurbo", "SnackStopSue", "Map_Upside_Down", "ArentWeThereYet", "MilesAway", "MilesFurther", "Axel_Grease", "WheelyGood",
        "ClutchClara", "VanGoes", "VanStayed", "HubcapHubert", "RustBucketList", "HonkIfYouHank", "SlowPokeSally", "FastFoodFred", "BurritoBandit",
        "DustyDashboard", "WiperBlade_Wade", "ParkingParker", "PattyOMelt", "JerryCan", "JerryCant", "TumbleTweed", "ScenicRuth", "DetourDave",
        "Wrong_Way_Ray", "OneMoreMotel", "KetchupKelly", "MustardMitch", "OctaneOlga", "TankTopTina", "NitroNigel", "PitStopPam", "BlinkerFluid",
        "SeatWarmerSam", "GloveBoxGlen", "TrunkFullOfCorn", "CountessCorner", "BaronVonRoad", "EmptyOnE", "LastGasp83", "AsphaltAsh",
        "ConeOfShame", "SpeedBumpBob", "MergeMarge", "YieldYolanda", "StopSignSimon", "RadioRoz", "CassetteDeckDeb", "NapAtTheWheel", "SirLoinSteak",
        "LemonCarLemmy", "HatchbackHattie", "TwoDoorTheodore", "Four_Wheel_Doris", "CruiseCtrlCarl", "DriveThruDrew", "SunroofSonny",
        "ElbowOutEllie", "TanLinesTom", "BackseatBarb", "MyOtherCarIsTwo", "WaffleWagon", "CoyoteWithACar", "NotARobot_7", "BeepBeepBetty",
        "MajorMotorist", "PancakePaul", "SyrupSyd", "OverheatedOwen", "CheckEngineEve", "ItsOnlyALight",
    ];

    const int Levels = 6;

    /// <summary>Avatars are numbered. The first shows the hero, with whom players begin, and so does number 32: rivals have neither.</summary>
    const int FirstFace = 2, LastFace = 35, SundayFace = 32;

    /// <summary>Badges are numbered: so many tiers of each.</summary>
    const int Tiers = 10;

    /// <summary>The badges of each kind. One of it hangs in front.</summary>
    static readonly int[][] Badges = [[1, 6, 8], [16, 17, 18, 19], [0, 2, 3, 4, 5, 7, 9, 10, 11]];

    // What stands here several times comes more often.
    static readonly string[] Frames = ["standard", "standard", "standard", "standard", "blue", "blue", "gems", "military", "space", "mafia", "swamp"];
    static readonly string[] Countries = ["US", "US", "US", "US", "CA", "MX", "BR", "GB", "DE", "FR", "IT", "ES", "PL", "TR", "IN", "JP", "KR", "AU"];

    /// <summary>Level, avatar, frame and country, packed as a game sends them.</summary>
    public static byte[] DrawProfile(Random random) => Pack($$"""
        {"_lvl":{{random.Next(1, Levels)}},"_avt":"un{{DrawFace(random)}}","_frm":"{{Pick(random, Frames)}}","_ctr":"{{Pick(random, Countries)}}"}
        """);

    /// <summary>The highest tier of each badge, and those that hang in front.</summary>
    public static byte[] DrawBadges(Random random)
    {
        int[][] badges = [.. Badges.Select(kind => kind.Where(_ => random.Next(3) > 0).Select(badge => badge * Tiers + random.Next(1, 4)).ToArray())];
        return Pack($$"""{"_ids":[{{string.Join(',', badges.SelectMany(kind => kind))}}],"_fav":[{{string.Join(',', badges.Select(kind => kind.FirstOrDefault()))}}]}""");
    }

    /// <summary>In an order of each group's own, so that no two in it have the same.</summary>
    public static string[] DrawNicks(Random random)
    {
        string[] nicks = [.. Nicks];
        random.Shuffle(nicks);
        return nicks;
    }

    static int DrawFace(Random random)
    {
        var face = random.Next(FirstFace, LastFace);
        return face < SundayFace ? face : face + 1;
    }

    static byte[] Pack(string profile) => ProfileCompressor.Compress(Encoding.ASCII.GetBytes(profile));

    static string Pick(Random random, string[] texts) => texts[random.Next(texts.Length)];
}
