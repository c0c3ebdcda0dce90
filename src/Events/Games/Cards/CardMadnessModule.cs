namespace Events;

/// <summary>The card game, and all ways to it.</summary>
sealed class CardMadnessModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<WinStreakFactor>(typeof(IRewardFactor));

    public void Core(ScopeBuilder services) => services
        .Single<CardGame>()
        .Game<CardMadnessGame, CardMadnessComingSoonPopup, CardMadnessAnnounceMainScreen>(CardMadnessGame.Definition,
            new(GameScreenScrollElementType.CardMadness, new(0xC48CFF, 0x6A2CD0), Icon.Cards, RewardId.CurrencyCardMadnessToken)
            {
                LessonEnded = CardMadnessKeys.FirstLessonEnded, Quests = QuestPlace.CardMadness,
            })
        .Single<CardRescue>(typeof(IRewardProvider))
        .Single<CardMadnessDebugPage>(typeof(IDebugPage));
}
