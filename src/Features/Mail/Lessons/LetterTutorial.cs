using LiveOps;
using R3;

namespace Features;

/// <summary>June finds the letter of the man who sold her the pump.</summary>
sealed class LetterTutorial(
    BaseTutorialService tutorials, MailBoxController mailbox, RewardService rewards, FeatureGates gates, GameStats stats, ICurrentLevel current,
    DialogueBubbleController bubbles, MCamera camera, MUI ui)
    : QueuedTutorial(tutorials, MailKeys.LevelUpButtonTutorialEnded, Urgency.Scene)
{
    static readonly SceneShot Shot = new(30, 22, -12);

    protected override bool KeepsScreen => true;
    protected override int Breath => 20;

    public override void Subscribe()
    {
        if (stats.OverallLevelNumber > 0)
        {
            End();
            return;
        }
        mailbox.IsUnfound = true;
        Disposable.Add(gates.Of("mailbox").State.Where(state => state == GateState.Open).Take(1).Subscribe(_ => CreateEvent()));
    }

    protected override async Task Play(CancellationToken token)
    {
        End();
        mailbox.IsUnfound = false;
        if (mailbox.First is not { } letter)
            return;
        await FindLetter();
        await Read(letter, token);
    }

    /// <summary>The letter is written before the player's eyes. What lies in it stays there if the backend doesn't answer.</summary>
    async Task Read(MailBoxLetter letter, CancellationToken token)
    {
        var sender = Senders.NameOf(Senders.Of(letter.Sender)).Localized();
        var sheet = ui.ShowModeledWindowByFade<MailScreen, Letter>(new(letter.BodyText, "mail_signature".Localized(sender)), WindowOpenSource.AutoTrigger);
        await Flow.Race(token, sheet.OnCloseClickedAsync, sheet.WaitClosed);
        // The sheet also closes when the game ends. Then the letter stays new, and its button shows where it is.
        await Wait.NextFrame(token);
        mailbox.SetAsViewed(letter);
        Take(letter, sheet).Detach();
        if (sheet.IsOpened.CurrentValue)
            sheet.CloseByFade();
        await sheet.WaitClosed(token);
    }

    /// <summary>The player doesn't wait for the backend.</summary>
    async Task Take(MailBoxLetter letter, Window sheet)
    {
        if (await mailbox.MarkAsClaimed(letter) != ResponseError.None)
            return;
        mailbox.TellRewarded(letter);
        rewards.ApplyRewardsSimultaneously(letter.Rewards, _ => sheet.Exists() ? sheet.Node : null, addToCache: false).Detach();
    }

    async Task FindLetter()
    {
        var site = current.Level.Sites[0];
        var june = Hero.Make();
        current.Level.Node.Add(june.Node);
        using var scene = new CompositeDisposable(Run.HideInvestor(), Run.HideWorldUI(), Run.LockInteractive(), Run.LockCamera(), Run.HideGameScreen(), Run.ShowCinemaBars());
        using var stage = Run.Undo(() => june.Node.Destroy());
        using var view = Run.Undo(() => camera.SetMainCamera());
        june.TeleportTo(Pose.Facing(site.At(-1.6f, 8.6f), site.At(-1, 20)));
        camera.SetSceneCamera(june.Transform, Shot);
        await Run.Phase(async token =>
        {
            june.Act("PickUp");
            await Wait.Seconds(1.2, token);
            june.Feel(Mood.Surprised);
            await bubbles.SayAsync(june.DialoguePoint, "letter_found", 3, token);
        }, skip: bubbles.FreeAll);
    }
}

/// <summary>A module of its own, so that games without lessons can leave it out.</summary>
sealed class LetterLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<LetterTutorial>(TutorialOrder.Mail).Tutorial<RoadTutorial>(TutorialOrder.Road);
}
