namespace Game;

/// <summary>The steps of tutorials that point at something.</summary>
public enum TutorialName
{
    None, StartTutorial, StartTutorialUnpacking, StartTutorialUpgradeMarker, StartTutorialHandCollection, ShopTutorial, EvidenceTutorial,
    StartTutorialHandCollectionManager, ManagerButtonTutorial, HybridEvent, OregonMainTutorial, RenovationTutorial, CaliforniaMainTutorial,
    EndlessOfferTutorial, NewLoginTutorialCircle, IncomeBoostButton, GoldRushTutorial, EvidenceTutorial_Part_1, EvidenceTutorial_Part_2,
    DailyRewardsMechanic, DailyRewardsMechanicV1, LuckySpin, LevelEventsUnlock, DailyChallenge, LevelEventGlobalManagers,
}
