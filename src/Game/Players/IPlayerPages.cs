namespace Game;

/// <summary>Shows what other players tell of themselves: their face, and the badges that they have. A feature registers it with the level's services.</summary>
public interface IPlayerPages
{
    void Show(PlayerCard player);
}

/// <summary>What other players see of somebody.</summary>
/// <param name="Badges">From <see cref="UserProfileService.GetEventProfileAsync"/>.</param>
public sealed record PlayerCard(string Nick, PublicProfile Profile, EventProfile Badges);
