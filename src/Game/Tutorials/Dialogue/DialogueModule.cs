namespace Game;

/// <summary>All that people say: on the whole screen, and in bubbles over their heads.</summary>
sealed class DialogueModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<DialogueBubbleController>().Single<DialogueService>();
}
