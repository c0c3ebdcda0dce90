using Robot;
using static Game.Tests.OwnBackend;

namespace Features.Tests;

public sealed class NameLessonTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_second_business_s_first_worker_asks_once_what_goes_on_the_mug(bool hasAnswer)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(null, new Lesson());
        WaitForClient(player.Game);
        var (pupil, talk) = (new Pupil(player.Game), player.Ui.GetWindow<PlayerDialogueScreen>());
        player.Level.SetStationLevel(StationType.CarWash, 1);
        player.Level.AddEmployee(StationType.CarWash, 0);
        player.Get<QuestEvents>().OnWorkerHired();
        player.Game.Play(3);
        // A worker who is still in his crate asks nothing.
        Assert.Null(talk.CurrentLine);
        player.Get<SUnpackingV1>().GetBoxUI(StationType.CarWash)!.ForceClick();
        while (player.Open<NicknamePopup>() is null)
            pupil.Step();
        if (hasAnswer)
        {
            // Nobody can leave between his signature and a late answer, and lose the gems.
            backend.IsAway = true;
            player.Open<NicknamePopup>()!.Node.All<TextInput>().Single().Text = "Junebug";
            player.Open<NicknamePopup>()!.Node.All<KitButton>().Single(button => button.IsMain).Click();
            player.Ui.GoBack();
            player.Ui.GoBack();
            player.Game.Play(.5);
            backend.IsAway = false;
            PlayUntil(player.Game, () => player.Get<UserProfileService>().IsNickChosen.CurrentValue);
        }
        while (talk.CurrentLine is null)
            pupil.Step();
        Assert.StartsWith(hasAnswer ? "Junebug!" : "mug_cracked", talk.CurrentLine.Text);
        pupil.Attend();
        Assert.Equal((false, false, hasAnswer ? NameGift.Gems : 0),
            (player.Get<NameTutorial>().IsNotEnded, player.Get<NameGift>().IsWaiting.CurrentValue, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount));
    }

    sealed class Lesson : IGameModule
    {
        public void Core(ScopeBuilder services) => services.Tutorial<NameTutorial>(TutorialOrder.PlayerNameUx);
    }
}
