using R3;

namespace Features;

/// <summary>The first time that there is a profile, the gear lights up and says so. The player may look, or drive on.</summary>
sealed class ProfileLesson(BaseTutorialService tutorials, FeatureGates gates, MUI ui, TipController tips)
    : QueuedTutorial(tutorials, ProfileKeys.ProfileHintEnded, Urgency.Lesson, isGlobal: false)
{
    const double Glow = 5;

    protected override bool IsNews => true;

    public override void Subscribe() =>
        Disposable.Add(gates.Of("profile").State.Where(state => state == GateState.Open).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        End();
        var gear = ui.GetWindow<GameScreen>().SettingsButton;
        var guide = Run.Guide();
        await guide.Settle();
        tips.ShowTip("profile_hint", gear.Rect, TipDirection.Down);
        await guide.Flash(gear, Glow);
    }
}

/// <summary>A module of its own, so that games without lessons can leave it out.</summary>
sealed class ProfileLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<ProfileLesson>(TutorialOrder.PlayerNameUx);
}
