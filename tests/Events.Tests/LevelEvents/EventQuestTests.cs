namespace Events.Tests;

public sealed class EventQuestTests
{
    [Fact]
    public void Three_lines_of_quests_go_on_side_by_side_and_each_quest_brings_a_chest()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Get<MSceneLoader>().LoadLevelEventLevel(player.Game.Root!.All<IEventLevel>().Single(level => level.Id == "swamp"));
        player.Game.EnterLevel();
        player.HearTheNews();
        var panels = player.Get<LevelQuestPresenter>();
        Assert.Equal(["0_0", "1_0", "2_0"], Shown());

        player.Business(0).Unlock();
        player.Game.Play(2);
        panels.Claim(panels.ShownQuests[0]);
        player.Game.Play(2);
        player.OpenChests();

        Assert.Equal(["0_1", "1_0", "2_0"], Shown().Order());
        Assert.NotEmpty(player.Get<MManagersInventory>().Cards);

        IEnumerable<string> Shown() => panels.ShownQuests.Select(quest => quest.PrefsKey["swamp_louisiana_".Length..]);
    }
}
