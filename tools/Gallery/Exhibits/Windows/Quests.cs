using Engine;
using Game;

namespace Gallery;

/// <summary>The quests of a level on the main screen.</summary>
sealed class Quests : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<CoreGameScreen>((_, level) => Collect(level, 5), "level-quests");
        yield return new LevelExhibit("quests", "quest-claim", level => level.Get<LevelQuestPresenter>().Claim(Collect(level, 2)));
    }

    /// <summary>Leaves the next one done, and waiting.</summary>
    static Quest Collect(Scope level, int amount)
    {
        var presenter = level.Get<LevelQuestPresenter>();
        for (var i = 0; ; i++)
        {
            var quest = presenter.ShownQuests[0];
            quest.ForceComplete();
            if (i == amount)
                return quest;
            presenter.Claim(quest);
            Runtime.Current.Play(3);
        }
    }
}
