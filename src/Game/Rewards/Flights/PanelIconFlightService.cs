using Engine;

namespace Game;

/// <summary>Shows the player where to find a new button of the main screen, once for each.</summary>
public sealed class PanelIconFlightService(MUI ui, RewardSounds sounds)
{
    readonly Played _saved = PrefsManager.GetRecord<Played>(PrefKeys.PanelIconFlightPlayedState);

    /// <summary>
    /// Hides the button until it flies to its place, perhaps after a popup that tells of it. It is back in any case when the
    /// result is disposed.
    /// </summary>
    /// <param name="flightId">Tells buttons apart, over all runs of the game.</param>
    public PanelIconFlight Reserve(Node button, string flightId) =>
        new(button, ui.Overlay, sounds, isNew: !_saved.PlayedIds.Contains(flightId), () => MarkPlayed(flightId));

    /// <summary>The player knows the button already.</summary>
    public void MarkPlayed(string flightId)
    {
        if (_saved.PlayedIds.Contains(flightId))
            return;
        _saved.PlayedIds.Add(flightId);
        PrefsManager.SetRecord(PrefKeys.PanelIconFlightPlayedState, _saved);
    }

    sealed class Played
    {
        public List<string> PlayedIds = [];
    }
}
