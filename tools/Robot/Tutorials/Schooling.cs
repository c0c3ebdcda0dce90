using Art;
using Engine;
using Game;

namespace Robot;

/// <summary>A new player's way through a level: he follows every tutorial, takes his quests' rewards, and plays sensibly in between.</summary>
/// <param name="crew">Looks after the player's managers. Without it, only tutorials do.</param>
public sealed class Schooling(GameHost game, Pupil pupil, ICrew? crew = null)
{
    /// <summary>Seconds until all that flies has landed.</summary>
    const double Landing = 3;

    readonly Scope _level = game.Level!;
    double _errands = 60;

    /// <summary>Fires when the player has the screen to himself again.</summary>
    public event Action? Dismissed;

    public Visitor Player { get; } = new(game, crew);

    /// <summary>Minutes of play, without the tutorials.</summary>
    public double Minutes { get; private set; }

    /// <summary>Whether the level is done. That of an event leads nowhere, and is done once all is built.</summary>
    public bool IsDone => _level.Find<LevelUpPresenter>()?.CanLevelUp.CurrentValue ?? Player.IsDone;

    /// <summary>Plays until the time is over or the level is done.</summary>
    public void Play(double minutes)
    {
        Attend();
        for (var end = Minutes + minutes; Minutes < end && !IsDone; Minutes += 1 / 60d)
        {
            if (Minutes >= _errands)
                RunErrands();
            if (Claimable() is { } panel)
                pupil.Tap(panel.Button.Node);
            else if (!pupil.FollowArrow())
                Player.Act();
            game.Play(1);
            Attend();
        }
    }

    /// <summary>Leaves a level that is done for the next one, by tapping.</summary>
    public void MoveOn()
    {
        var (ui, stats) = (_level.Get<MUI>(), _level.Get<GameStats>());
        var number = stats.LevelNumber;
        // The last chapter's chest is still on its way.
        game.Play(Landing);
        Attend();
        pupil.Tap(_level.Get<LevelUpPresenter>().Button.Node);
        game.Play(Landing);
        pupil.Tap(ui.OpenedWindows.OfType<LevelUpPopup>().Single().Node.All<KitButton>().Single(button => button.Look == Look.Orange).Node);
        game.Play(1);
        if (stats.LevelNumber == number)
            throw new InvalidOperationException($"The way out of level {number} leads nowhere. Open: {string.Join(", ", ui.OpenedWindows)}");
        pupil.Attend();
        game.EnterLevel();
    }

    /// <summary>Follows lessons and scenes until the player has the screen to himself.</summary>
    public void Attend()
    {
        if (!pupil.IsTaught)
            return;
        while (pupil.IsTaught)
        {
            pupil.Attend();
            game.Play(Landing);
        }
        Dismissed?.Invoke();
    }

    /// <summary>Tells quests once an hour that the player has pulled a card for the vault: no lesson asks him to.</summary>
    void RunErrands()
    {
        _errands += 60;
        _level.Get<QuestEvents>().OnCardAdding(1);
    }

    LevelQuestPanel? Claimable() => _level.Get<MUI>().GetWindow<GameScreen>().LevelQuestViewContainer.Panels
        .FirstOrDefault(panel => panel is { Bound: true, IsAtRest: true, State: LevelQuestPanelState.Completed });
}
