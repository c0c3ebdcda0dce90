namespace Shared;

/// <summary>
/// What scenes know of the evidence board. They may call it only while they have the screen, as its windows open at once. Without a board,
/// planned scenes begin as soon as they are due.
/// </summary>
public interface IEvidencePlan
{
    /// <summary>
    /// A state's last scene is ready. Leads the player to the board, and ends when he has executed the plan there: with its button, by closing
    /// the board, or with Escape.
    /// </summary>
    /// <param name="scene">The scene that waits. As it hasn't ended yet, its own evidence doesn't count as seen.</param>
    /// <param name="run">Undoes whatever the board takes from the player on the way. Its token ends with the level.</param>
    Task ExecuteAsync(IEvidenceTutorial scene, TutorialRun run);

    /// <summary>A scene has ended, and the level is the player's again. Shows him what it has brought to light, if anything, until he has seen it.</summary>
    Task ShowEvidenceAsync(IEvidenceTutorial scene, CancellationToken token);
}
