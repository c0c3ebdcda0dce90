namespace Game;

/// <summary>Rusty, who ran the pump before June and has mislaid most of it.</summary>
public sealed class OldMan : SceneCharacter
{
    /// <inheritdoc cref="SceneCharacter.Make"/>
    public static OldMan Make() => Make<OldMan>(DialoguePlayerType.OldMan);

    public Task WalkThoughtfully(Pose to, CancellationToken token) => GoTo(to, WalkStyle.Thoughtful, token);

    public void SetSearching() => Act("Search");
}
