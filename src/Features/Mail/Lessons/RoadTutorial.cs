using R3;

namespace Features;

/// <summary>
/// The letter has asked what is behind the hill. So June looks down the road, and learns what it takes to follow it. Then she asks for a rating, where
/// there is a page for it.
/// </summary>
sealed class RoadTutorial(BaseTutorialService tutorials, GameStats stats, LevelUpPresenter road, MRemoteConfig remote, MUI ui)
    : QueuedTutorial(tutorials, MailKeys.RoadTutorialEnded, Urgency.Scene)
{
    public override void Subscribe()
    {
        if (stats.LevelNumber > 0 || stats.OverallLevelNumber > 0)
            End();
        else
            Disposable.Add(Tutorials.Queue.EventCompleted.AsUnitObservable().Prepend(Unit.Default)
                .Where(_ => Tutorials.GetTutorial<LetterTutorial>() is { IsNotEnded: false }).Take(1).Subscribe(_ => CreateEvent()));
    }

    protected override async Task Play(CancellationToken token)
    {
        End();
        var guide = Run.Guide(typeof(LevelUpPopup));
        await guide.Explain(road.Button.Node, "hint_level_up");
        var popup = road.Show();
        await guide.Explain(popup.Conditions, "hint_level_up_conditions");
        await guide.LetStay(popup);
        await road.Follow(popup, token);
        if (!popup.HasChosenToLeave && remote.GetStringValue(RemoteConfigNames.StoreUrl).Length > 0)
            await ui.ShowWindowByFade<RateUsPopup>(WindowOpenSource.AutoTrigger).WaitClosed(token);
    }
}
