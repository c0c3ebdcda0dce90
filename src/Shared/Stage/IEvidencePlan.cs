namespace Shared;

/// <summary>
/// What the scenes know of the evidence board. Both calls come from a scene that has the screen, so that the board's windows open
/// at once. Without a board, the plan is carried out as soon as it is due.
/// </summary>
public interface IEvidencePlan
{
    /// <summary>
    /// A state's last scene is ready. Leads the player to the board, and ends when he has executed the plan there: with its button, by
    /// closing the board, or with Escape.
    /// </summary>
    /// <param name="scene">Which hasn't ended yet, and so isn't among the evidence that counts as seen.</param>
    /// <param name="run">Undoes whatever the board takes from the player on the way. Its token ends with the level.</param>
    Task ExecuteAsync(IEvidenceTutorial scene, TutorialRun run);

    /// <summary>A scene has ended, and the level is the player's again. Shows him what it has brought to light, if anything, until he has seen it.</summary>
    Task ShowEvidenceAsync(IEvidenceTutorial scene, CancellationToken token);
}
