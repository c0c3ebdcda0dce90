namespace Events;

/// <summary>One button for all events with a level of their own. It stands for the one that is on, or comes next.</summary>
sealed class LevelEventsButton(LevelEvents events, LevelEventEntry entry, TipController tips) : ISideButton
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.LevelEvents, Tones.Gold, [.. events.All.Select(one => (events.Of(one), one.Icon))]);

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;

    public RoundButton Build(Kit kit)
    {
        _button.Clicked += () =>
        {
            if (events.Open is { } open)
                entry.Show(open);
            else
                tips.ShowTip("event_soon", _button.Button.Rect);
        };
        return _button.Build(kit);
    }
}
