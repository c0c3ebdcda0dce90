namespace Game;

/// <summary>A face that a player can go by.</summary>
/// <param name="Id">As saves and profiles have it.</param>
public sealed record Avatar(string Id, PersonLook Look, RarityLook Colors)
{
    /// <summary>The manager whose card brings this face along.</summary>
    public ManagerCardConfig? Manager { get; init; }

    /// <summary>The reward that gives this face, if there is one.</summary>
    public RewardId Reward { get; init; }
}

/// <summary>All faces, in the order in which the player chooses from them.</summary>
public static class Avatars
{
    /// <summary>The face that everybody begins with.</summary>
    public static readonly Avatar Start = new("un1", Cast.June, RarityLook.Legendary);

    /// <summary>June is also a manager. On that card she wears her Sunday hat.</summary>
    static readonly PersonLook JuneOnSunday = Cast.June with { Name = "June-on-Sunday", HatColor = 0xFFC62E, HatBand = 0xE0313E, Top = 0xE0313E, Accent = 0xFFC62E };

    /// <summary>The number of a face that is a reward. Managers get the other numbers in the order of their list, so new ones belong at its end.</summary>
    const int GameService = 36;

    public static IReadOnlyList<Avatar> All { get; } =
    [
        Start,
        .. ManagersConfig.CoreCards.Select((manager, i) =>
            new Avatar($"un{(i + 2 < GameService ? i + 2 : i + 3)}", manager.Look == Cast.June ? JuneOnSunday : manager.Look, manager.Colors) { Manager = manager }),
        new($"un{GameService}", Cast.Rusty, RarityLook.Mythic) { Reward = RewardId.AvatarGameService },
    ];

    /// <summary>For an id that this version doesn't know, the face that everybody begins with.</summary>
    public static Avatar Of(string id) => All.FirstOrDefault(avatar => avatar.Id == id) ?? Start;
}
