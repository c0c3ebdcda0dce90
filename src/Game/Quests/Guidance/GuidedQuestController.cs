namespace Game;

/// <summary>Answers a tap on an unfinished quest by showing where it can be done.</summary>
public sealed class GuidedQuestController(IEnumerable<IQuestGuide> guides)
{
    public bool IsGuided(Quest quest) => GuideOf(quest) is not null;

    /// <summary>False when there is nowhere to go.</summary>
    public bool TryProcess(Quest quest)
    {
        GuideOf(quest)?.ShowGuide(quest);
        return IsGuided(quest);
    }

    IQuestGuide? GuideOf(Quest quest) => guides.FirstOrDefault(guide => guide.LeadsTo(quest.Place));
}
