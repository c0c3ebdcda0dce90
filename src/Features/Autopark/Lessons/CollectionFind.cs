namespace Features;

/// <summary>Decides once what the player collects. A server may have said so; otherwise he chooses between the things under the garbage.</summary>
sealed class CollectionFind(CollectionChoice choice, MRemoteConfig remote, AutoparkChests chests, RewardService rewards, MUI ui)
{
    /// <summary>Seconds for which a server is waited for.</summary>
    const double Patience = 3;

    static readonly RewardSource Lesson = new("tutorial");

    /// <summary>Parts for one step: whoever looks at his first car can do something for it.</summary>
    const int FirstParts = 30;

    /// <summary>A first car comes with the decision for cars: nobody has the one without the other, wherever the game is broken off.</summary>
    public async Task<CollectionKind> Decide(CancellationToken token)
    {
        if (choice.Kind.CurrentValue != CollectionKind.Undecided)
            return choice.Kind.CurrentValue;
        var show = Task.CompletedTask;
        // A player who has just begun may be ahead of what a server says about him.
        await Flow.Race(token, _ => remote.RefreshAsync(), pause => Wait.Seconds(Patience, pause));
        if (bool.TryParse(remote.GetFeatureFlagString("autopark"), out var isCars))
            Keep(isCars ? CollectionKind.Cars : CollectionKind.Cards);
        else
        {
            var popup = ui.ShowWindowByFade<LostAndFoundPopup>();
            popup.Picked += Keep;
            try
            {
                await popup.WaitClosed(token);
            }
            finally
            {
                popup.Picked -= Keep;
            }
        }
        await show;
        return choice.Kind.CurrentValue;

        void Keep(CollectionKind kind) => PrefsManager.Together(() =>
        {
            choice.Decide(kind);
            if (kind != CollectionKind.Cars)
                return;
            rewards.ApplyReward(new(RewardId.CurrencyAutoparkParts, RewardType.Currency, FirstParts, Lesson)).Detach();
            show = GiveFirstCar();
        });
    }

    /// <summary>In a chest, as cars come.</summary>
    public Task GiveFirstCar()
    {
        chests.ForceNext(AutoparkCars.TutorialCarId);
        return rewards.ApplyReward(AutoparkRewards.Chest(1, Lesson));
    }
}
