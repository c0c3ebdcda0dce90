namespace Game;

/// <summary>Vivian, the only one whom Victor fears.</summary>
public sealed class VictorsWife : SceneCharacter
{
    /// <inheritdoc cref="SceneCharacter.Make"/>
    public static VictorsWife Make() => Make<VictorsWife>(DialoguePlayerType.VictorsWife);

    public void StartAnger()
    {
        Act("MakeAngry");
        Feel(Mood.Angry);
    }
}
