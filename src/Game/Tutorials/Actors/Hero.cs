namespace Game;

/// <summary>June, as she stands in the level.</summary>
public sealed class Hero : SceneCharacter
{
    /// <inheritdoc cref="SceneCharacter.Make"/>
    public static Hero Make() => Make<Hero>(DialoguePlayerType.Hero);

    /// <summary>Takes a call, or ends it.</summary>
    public void PickUpPhone(bool start) => Act(start ? "TalkOnPhone" : "Idle");
}
