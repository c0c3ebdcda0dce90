namespace Game;

/// <summary>Makes the quests of the vault speak of cars, for a player who collects those.</summary>
public interface ICarQuests
{
    /// <summary>The goal for a car collector, in place of so many cards. Null for a player who has the vault.</summary>
    double? GetAmount(CarQuestKind kind, double cards);
}

public enum CarQuestKind { Get, Upgrade, Serve }
