using Gallery;

namespace Events;

/// <summary>The lesson in which the hosts of each event lead to their pass.</summary>
sealed class EventLessonExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() => ILevelEventModule.All.Select(one => new LevelExhibit("event-lessons", $"to-the-pass-of-{one.Id}", level =>
    {
        var guide = level.Get<BaseTutorialService>().BeginRun().Guide(typeof(PassScreen));
        guide.Speaker = one.Pass.AtBar!.Speaker;
        guide.Lead(() => level.Get<MUI>().GetWindow<LevelEventGameScreen>().PassButton.Node, () => false, one.Pass.AtBar.Text).Detach();
    }) { Event = one.Id });
}
