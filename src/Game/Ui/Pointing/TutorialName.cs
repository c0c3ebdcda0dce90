namespace Game;

/// <summary>The steps of tutorials that put a light on something.</summary>
public enum TutorialName
{
    StartTutorialUnpacking, StartTutorialUpgradeMarker, StartTutorialHandCollection, ShopTutorial, EvidenceTutorial,
    StartTutorialHandCollectionManager, ManagerButtonTutorial, HybridEvent, RenovationTutorial, EndlessOfferTutorial,
    NewLoginTutorialCircle, IncomeBoostButton, GoldRushTutorial, EvidenceTutorial_Part_1, EvidenceTutorial_Part_2, DailyRewardsMechanic,
    DailyRewardsMechanicV1, DailyChallenge,
}
