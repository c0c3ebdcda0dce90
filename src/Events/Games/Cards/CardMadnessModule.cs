namespace Events;

/// <summary>The card table, and the ways to it.</summary>
sealed class CardMadnessModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Instance(CardMadnessGame.Definition).Single<WinStreakFactor>(typeof(IRewardFactor));

    public void Core(ScopeBuilder services) => services
        .Single<CardGame>()
        .Single<CardMadnessGame>(typeof(IMiniGame))
        .Single<CardStall>(typeof(ISeller))
        .Single<CardRescue>(typeof(IRewardProvider))
        .Single<CardMadnessGuide>(typeof(IQuestGuide))
        .Single<CardMadnessButton>(typeof(ISideButton))
        .Single<CardMadnessInvitation>(typeof(IEventInvitation))
        .Wake(GameplayStep.GoldRushEvent, (CardMadnessGame game) => game.OnAwake());
}
