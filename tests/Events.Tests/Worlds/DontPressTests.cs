using R3;

namespace Events.Tests;

public sealed class DontPressTests
{
    [Fact]
    public void Who_presses_on_hears_thirteen_remarks_finds_a_code_and_is_offered_gems_at_the_twelfth()
    {
        using var player = new Newcomer(Newcomer.SaveOn(3));
        player.Get<MSceneLoader>().LoadLevelEventLevel(player.Game.Root!.All<IEventLevel>().Single(level => level.Id == "tanks_playground"));
        player.Game.EnterLevel();
        player.HearTheNews();
        player.Tap(player.Ui.GetWindow<LevelEventGameScreen>().PassButton.Node);
        var button = player.WaitFor<PassScreen>().Node.All<Label>().Single(label => label.Text == "DON'T PRESS").Node.GetInParents<KitButton>()!;

        var (remarks, opened) = (new List<string>(), new List<string>());
        player.Ui.WindowOpened.Subscribe(window => opened.Add($"{remarks.Count + 1} {window.GetType().Name}"));
        for (var press = 0; press < 15; press++)
        {
            button.Click();
            // The code and the offer would cover the remark, so it comes after them.
            if (player.Ui.OpenedWindows[^1] is not PassScreen and var cover)
                cover.Close();
            player.Game.Play(1);
            remarks.Add(player.Tip);
        }
        Assert.Equal(13, remarks.Distinct().Count());
        Assert.Single(remarks[12..].Distinct());
        Assert.Single(player.Get<PromoCodeController>().ReceivedPromoCodes);
        Assert.Equal(["1 PromoCodePopup", "12 ShopScreen"], opened);
    }
}
