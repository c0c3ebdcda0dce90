namespace Features;

/// <summary>Decides once what the player collects. A server may have said so; otherwise he chooses between the things under the garbage.</summary>
sealed class CollectionFind(CollectionChoice choice, MRemoteConfig remote, AutoparkChests chests, LeftoverHammers hammers, RewardService rewards, MUI ui)
{
    /// <summary>Seconds that a server has for its answer.</summary>
    const double Patience = 3;

    /// <summary>A first car is saved together with the decision for cars: wherever the game is broken off, the player has both or neither.</summary>
    public async Task<CollectionKind> Decide(CancellationToken token)
    {
        if (choice.Kind.CurrentValue != CollectionKind.Undecided)
            return choice.Kind.CurrentValue;
        var show = Task.CompletedTask;
        // In a game that has just begun, what the server says about this player may still be on its way.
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
            hammers.Exchange();
            show = GiveFirstCar();
        });
    }

    /// <summary>Gives the lesson's car, in a chest.</summary>
    public Task GiveFirstCar()
    {
        chests.ForceNext(AutoparkCars.TutorialCarId);
        return rewards.ApplyReward(AutoparkRewards.Chest(1, new("tutorial")));
    }
}
