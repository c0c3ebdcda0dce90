namespace LiveOps;

/// <summary>Keeps the player's experiments within the saved game: a JSON object from experiment to variant.</summary>
public interface IFeatureStateStorage
{
    string GetExperimentState();
    void SetExperimentState(string state);
}
