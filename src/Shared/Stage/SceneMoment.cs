namespace Shared;

/// <summary>When a scene is due. The scenes of a level are told in the order of their moments.</summary>
/// <param name="Level">Counted from 0 within the state.</param>
/// <param name="Business">The business that the scene waits for, by its place in the order of the level.</param>
/// <param name="BusinessLevel">The level that this business has to reach.</param>
public readonly record struct SceneMoment(StateName State, int Level, int Business, int BusinessLevel)
{
    /// <summary>The scene is planned on the evidence board, and begins when the player says so there.</summary>
    public bool IsPlanned { get; init; }

    /// <summary>From this level of the business on, people of the scene already stand there and wait.</summary>
    public int? SeenFrom { get; init; }

    /// <summary>The level's number in the whole campaign.</summary>
    public int OverallLevel => (int)State * Campaign.LevelsInState + Level;

    /// <summary>Whether this scene is on the same level as another, and told earlier.</summary>
    public bool IsBefore(SceneMoment other) =>
        (State, Level) == (other.State, other.Level) && (Business, BusinessLevel).CompareTo((other.Business, other.BusinessLevel)) < 0;
}
