namespace Shared;

/// <summary>When a scene is due. The scenes of a level are told in the order of their moments.</summary>
/// <param name="Level">Counted from 0 within the state.</param>
/// <param name="Business">That it waits for, by its place in the order of the level.</param>
/// <param name="BusinessLevel">That this business has then.</param>
public readonly record struct SceneMoment(StateName State, int Level, int Business, int BusinessLevel)
{
    /// <summary>The player has planned it on the board, and says when.</summary>
    public bool IsPlanned { get; init; }

    /// <summary>From this level of the business on, somebody stands there already and waits for his scene.</summary>
    public int? SeenFrom { get; init; }

    /// <summary>Of the state's levels and all before.</summary>
    public int OverallLevel => (int)State * Campaign.LevelsInState + Level;

    /// <summary>On the same level, and told earlier.</summary>
    public bool IsBefore(SceneMoment other) =>
        (State, Level) == (other.State, other.Level) && (Business, BusinessLevel).CompareTo((other.Business, other.BusinessLevel)) < 0;
}
