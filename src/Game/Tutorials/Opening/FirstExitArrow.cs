namespace Game;

/// <summary>The first time that the player can go on to another level, an arrow shows him where, until he has looked at it.</summary>
sealed class FirstExitArrow(LevelUpPresenter road, GameStats stats, MUI ui, Signpost signpost, Linker level)
{
    public async Task Watch()
    {
        if (stats.LevelNumber > 0)
            return;
        using (signpost.PointAt(() => ui.OpenedWindows is [GameScreen] && road.CanLevelUp.CurrentValue ? road.Button.Node : null))
            await Wait.Until(() => road.CanLevelUp.CurrentValue && ui.Open<LevelUpPopup>() is not null, level.Token);
    }
}
