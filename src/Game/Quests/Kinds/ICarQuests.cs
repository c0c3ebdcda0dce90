namespace Game;

/// <summary>Makes the quests of the vault speak of cars, for a player who collects those.</summary>
public interface ICarQuests
{
    /// <summary>How many of it are asked for in place of so many cards. None for a player who has the vault.</summary>
    double? GetAmount(CarQuestKind kind, double cards);
}

public enum CarQuestKind { Get, Upgrade, Serve }
