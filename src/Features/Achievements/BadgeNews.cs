using R3;

namespace Features;

/// <summary>Tells of a new badge with a tip, as soon as nothing else asks for the player's attention. Of several new badges, only the last is named.</summary>
sealed class BadgeNews(GameAchievementService achievements, FeatureGates gates, QueuedEventsController queue, ClocksService clocks, TipController tips, MUI ui, Linker level)
{
    Badge? _latest;

    public void OnAwake()
    {
        level.Own(achievements.Earned.Subscribe(badge => _latest = badge));
        level.Own(clocks.Seconds.Where(_ => _latest is not null).Subscribe(_ => TryTell()));
    }

    void TryTell()
    {
        var screen = ui.GetWindow<GameScreen>();
        if (!gates.Of("profile").IsOpen || queue.HasCurrentEvent || ui.IsWorldCovered.CurrentValue || screen.IsHidden)
            return;
        tips.ShowTip("badge_new".Localized(_latest!.Name.Localized()), screen.SettingsButton.Rect, TipDirection.Down);
        _latest = null;
    }
}
