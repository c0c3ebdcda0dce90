using System.Numerics;

namespace Game;

/// <summary>
/// The model of a state, as it stands on the map's table, for other windows. At the first stop of a state, the sheet is pulled off the landmark here.
/// At all other stops, that happens when the player opens the map.
/// </summary>
sealed class StateModel : Component
{
    /// <summary>Seconds before the sheet is pulled off, and those that this takes.</summary>
    const float Wait = 1.1f, Pull = .5f;

    /// <summary>Metres that the view shows at least from top to bottom, and a margin at the sides.</summary>
    const float High = 8.6f, Margin = .7f;

    /// <summary>Metres by which the view moves south, because a box stands in front of the land.</summary>
    const float South = .1f;

    readonly StateMap _map;
    readonly int _stop;
    readonly Node _table = new("table");
    readonly ModelView _view;
    readonly Node[] _numbers;
    readonly Node? _sheet, _sight;
    float _time;

    /// <param name="level">The level to which the player comes, counted from 0 over all rounds of the campaign.</param>
    /// <param name="number">The number of that level as the player counts it.</param>
    public StateModel(int level, int number)
    {
        var kit = new Kit();
        (_map, _stop) = (StateMap.Of(Campaign.State(level)), level % Campaign.LevelsInState);
        Node[] furniture = [.. StateTable.Furnish(_map, level - _stop, SeenUpTo(level) % Campaign.LevelsInState)];
        _table.Add(furniture);
        if (_stop == 0)
        {
            _table.Add(_sheet = StateTable.SheetOver(_map, Campaign.Level(level), _stop));
            // The landmark is hidden at first, because its tips would show through the sheet.
            (_sight = furniture[1]).ActiveSelf = false;
        }
        _view = kit.Outlook(_table, StateTable.Lamp, pitch: 55, field: 18);
        _numbers = [.. _map.Stops.Select((_, stop) => Number(kit, number + stop - _stop, stop).Node)];
    }

    /// <summary>Builds the models that take longest. Most of them already exist if the player comes from the level before.</summary>
    public static Mesh[] Prepare(int level) => StateTable.Ahead(SeenUpTo(level));

    protected override void OnCreate() => Node.Add(_view.Fill().With(_numbers));

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var (land, width) = StateTable.Extent(_map);
        _view.Look(land + new Vector3(0, 0, South), Math.Max(High, (width + Margin) * Rect.Height / Math.Max(1, Rect.Width)));
        foreach (var (stop, number) in _numbers.Index())
            number.On(_view, StateTable.Number(_map, stop, isNext: stop == Math.Max(_stop, 1)));
    }

    /// <summary>The sheet is moved without a tween, because tweens end with the level, and this window may stay open longer.</summary>
    protected override void OnUpdate()
    {
        if (_sheet is not { ActiveSelf: true })
            return;
        var share = Math.Clamp(((_time += Clock.UnscaledDelta) - Wait) / Pull, 0, 1);
        StateTable.Pull(_sheet, StateTable.Thing(_map, _stop), share);
        (_sight!.ActiveSelf, _sheet.ActiveSelf) = (share > 0, share < 1);
    }

    /// <summary>The last level whose landmark isn't covered.</summary>
    static int SeenUpTo(int level) => level % Campaign.LevelsInState == 0 ? level : level - 1;

    Image Number(Kit kit, int number, int stop)
    {
        var size = stop == _stop ? 118 : 80;
        var look = stop == _stop ? Tones.Gold : stop < _stop ? Tones.Green : Tones.Locked;
        return Kit.Picture(Surfaces.Disc(look, size), size, size).With(kit.Value($"{number}", Letters.Outlined(size * .5f)).Fill());
    }
}
