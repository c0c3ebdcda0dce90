namespace Game;

/// <summary>Shows the player where to find a new button of the main screen, once for each.</summary>
public sealed class PanelIconFlightService(MUI ui, MAudio audio)
{
    readonly Played _saved = PrefsManager.GetRecord<Played>(PrefKeys.PanelIconFlightPlayedState);

    /// <summary>
    /// Hides the button until it flies to its place, perhaps after a popup that tells of it. It is back in any case when the
    /// result is disposed.
    /// </summary>
    /// <param name="flightId">Tells buttons apart, over all runs of the game.</param>
    public PanelIconFlight Reserve(Node button, string flightId) => Reserve(button, flightId, _ => Task.CompletedTask);

    /// <summary>The same for a button in one of the side columns, which is scrolled to first. None while its feature doesn't show it.</summary>
    public PanelIconFlight? TryReserve(GameScreenScrollElementType type) => ButtonOf(type) is { } button ? Reserve(type, button, GetElementFlightId(type)) : null;

    /// <summary>The same for one of several buttons that share a place in the columns.</summary>
    public PanelIconFlight Reserve(GameScreenScrollElementType type, RoundButton button, string flightId) =>
        Reserve(button, flightId, token => ColumnOf(type).Focus(button, token));

    /// <summary>Opens the window of something new, and shows afterwards where it is found from now on.</summary>
    public Task Introduce(GameScreenScrollElementType type, Func<Window> open, CancellationToken token) => Introduce(TryReserve(type), open, token);

    /// <inheritdoc cref="Introduce(GameScreenScrollElementType, Func{Window}, CancellationToken)"/>
    /// <param name="reserved">That of its button. None when it has no button.</param>
    public async Task Introduce(PanelIconFlight? reserved, Func<Window> open, CancellationToken token)
    {
        using var flight = reserved;
        await open().WaitClosed(token);
        // The window may have led the player elsewhere, or have given him a chest to open.
        if (flight is not null && ui.OpenedWindows is [GameScreen])
            await flight.Play(token);
    }

    /// <summary>For players of versions without these flights, the buttons that they have now count as known.</summary>
    public void TryMigrateExistingIcons(bool playedEarlierVersion)
    {
        if (_saved.Migrated)
            return;
        _saved.Migrated = true;
        if (playedEarlierVersion)
            _saved.PlayedIds.AddRange(Enum.GetValues<GameScreenScrollElementType>().Where(type => ButtonOf(type) is not null).Select(GetElementFlightId));
        Save();
    }

    /// <summary>The player knows the button already.</summary>
    public void MarkPlayed(string flightId)
    {
        if (_saved.PlayedIds.Contains(flightId))
            return;
        _saved.PlayedIds.Add(flightId);
        Save();
    }

    PanelIconFlight Reserve(Node button, string flightId, Func<CancellationToken, Task> focus) =>
        new(button, ui.Overlay, audio, isNew: !_saved.PlayedIds.Contains(flightId), token =>
        {
            MarkPlayed(flightId);
            return focus(token);
        });

    static string GetElementFlightId(GameScreenScrollElementType type) => $"element:{type}";

    GameScreenScroll ColumnOf(GameScreenScrollElementType type) => ui.GetWindow<GameScreen>().ColumnOf(type);
    RoundButton? ButtonOf(GameScreenScrollElementType type) => ColumnOf(type).Shown.FirstOrDefault(shown => shown.Type == type).Button;
    void Save() => PrefsManager.SetRecord(PrefKeys.PanelIconFlightPlayedState, _saved);

    sealed class Played
    {
        public List<string> PlayedIds = [];
        public bool Migrated;
    }
}
