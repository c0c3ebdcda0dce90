using R3;

namespace Game;

/// <summary>
/// Whether a feature is there for the player: not yet heard of, seen behind a padlock, or open. It closes again only if he chooses the other collection.
/// </summary>
public sealed class FeatureGate
{
    readonly ReactiveProperty<GateState> _state;
    readonly Func<bool> _isAllowed;

    /// <param name="isAllowed">Whether the feature is for this player at all. If not, nothing opens it.</param>
    internal FeatureGate(string name, FeatureOpening? opening, StationId? business, GateState known, Func<bool> isAllowed) =>
        (Name, Opening, Business, _state, _isAllowed) = (name, opening, business, new(isAllowed() ? known : GateState.Hidden), isAllowed);

    public string Name { get; }

    /// <summary>Null where the feature itself decides, as an event of the calendar does.</summary>
    public FeatureOpening? Opening { get; }

    /// <summary>The business that opens the feature at a certain level, if it is one of this level's.</summary>
    public StationId? Business { get; }

    public ReadOnlyReactiveProperty<GateState> State => _state;
    public bool IsOpen => _state.Value == GateState.Open;

    /// <summary>Fires if the feature opens while the player is on this level.</summary>
    public Observable<Unit> Opened => _state.Skip(1).Where(state => state == GateState.Open).AsUnitObservable();

    /// <summary>Shows the feature behind its padlock, however far the player is.</summary>
    public void Announce() => Raise(GateState.Locked);

    /// <summary>Opens the feature, however far the player is: a lesson has led there, or the player already owns what it sells.</summary>
    public void Open() => Raise(GateState.Open);

    /// <summary>The player has just chosen the other collection.</summary>
    internal void CloseIfForbidden()
    {
        if (!_isAllowed())
            _state.Value = GateState.Hidden;
    }

    void Raise(GateState state)
    {
        if (_state.Value < state && _isAllowed())
            _state.Value = state;
    }
}

public enum GateState { Hidden, Locked, Open }
