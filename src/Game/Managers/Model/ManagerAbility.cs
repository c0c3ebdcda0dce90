namespace Game;

/// <summary>What a manager can do besides making his own station earn more.</summary>
public abstract record ManagerAbility;

/// <summary>He collects the income of his station whatever level it asks for.</summary>
public sealed record AutomatisationAbility : ManagerAbility;

/// <summary>While he works anywhere, all businesses of these trades earn more, and the more the higher his level.</summary>
public sealed record StationsBoostAbility(params IReadOnlyList<ManagerStationType> Types) : ManagerAbility;
