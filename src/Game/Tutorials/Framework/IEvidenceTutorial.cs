namespace Game;

/// <summary>A scene of a state's story: where and when it is told.</summary>
public interface IEvidenceTutorial
{
    StateName State { get; }

    /// <summary>Counted from 0 within the state.</summary>
    int TutorialLevelIndex { get; }

    /// <summary>The business that it waits for, by its place in the level's order.</summary>
    int TutorialStationIndex { get; }
    int TutorialStationLevel { get; }

    /// <summary>False for a scene that proves nothing against the villain.</summary>
    bool IsEvidence => true;

    string TutorialKeyString { get; }
    bool IsNotEnded { get; }
}
