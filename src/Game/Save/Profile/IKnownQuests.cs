namespace Game;

/// <summary>Tells the ids of all quests that there are, so that a profile needs only their ends.</summary>
public interface IKnownQuests
{
    IEnumerable<string> Ids { get; }
}
