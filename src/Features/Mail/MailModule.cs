namespace Features;

/// <summary>Letters: those of the backend, and those that the game itself writes.</summary>
sealed class MailModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<LocalLetters>(typeof(ILocalLetters))
        .Single<MailBoxController>()
        .Single<MailTab>(typeof(ISettingsTab), typeof(IMailbox))
        .Single<MailDebugPage>(typeof(IDebugPage))
        .Single<JourneyTriggers>(typeof(ITriggers))
        .Single<ScriptedMailsService>()
        .Single<UpdateNotes>()
        .Wake(GameplayStep.ScriptedMailsServiceInitialize, (ScriptedMailsService mails) => mails.Initialize())
        .Wake(GameplayStep.ScriptedMailsServiceInitialize, (UpdateNotes notes) => notes.TryWrite())
        .Wake(GameplayStep.MailBoxController, (MailBoxController mailbox) => mailbox.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Single<MailBoxButton>(typeof(ISideButton))
        .Single<FirstLetter>()
        .Wake(GameplayStep.MailBoxPanelPresenter, (FirstLetter first) => first.OnAwake());
}
