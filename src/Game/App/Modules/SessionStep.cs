namespace Game;

/// <summary>What begins, in this order, once the player sees the level.</summary>
public enum SessionStep
{
    AppOpenAd,
    StartScreenPresenter,
    StartMoneyService,
    GameStartEventController,
    QueuedEventsController,
    UnlockClicks,
}
