namespace Game;

/// <summary>Answers a tap on an unfinished quest by showing where it can be done.</summary>
public sealed class GuidedQuestController(IEnumerable<IQuestGuide> guides)
{
    readonly Dictionary<QuestPlace, IQuestGuide> _guides = guides.ToDictionary(guide => guide.Place);

    public bool IsGuided(Quest quest) => _guides.ContainsKey(quest.Place);

    /// <summary>False when there is nowhere to go.</summary>
    public bool TryProcess(Quest quest)
    {
        _guides.GetValueOrDefault(quest.Place)?.ShowGuide(quest);
        return IsGuided(quest);
    }
}
