using System.Numerics;
using R3;

namespace Game;

/// <summary>The faces of the two who work at all stations of an event, beside its main building, also while they are still missing. A tap leads to both of them.</summary>
public sealed class EventManagersSign(ICurrentLevel current, Whereabouts player, MManagersInventory inventory, LevelEventManagersConfig managers, MUI ui, Linker level)
{
    /// <summary>Metres from the middle of the building towards the road. Where the road leads around it, the sign is at its left.</summary>
    const float Aside = 5.2f, AsideOnIsland = -4.4f;

    /// <summary>Between the middles of the two faces.</summary>
    const float Step = 118;

    readonly ReactiveProperty<bool> _isStaffed = new();

    /// <summary>One of the two has been found.</summary>
    public ReadOnlyReactiveProperty<bool> IsStaffed => _isStaffed;

    /// <summary>For what points at it.</summary>
    public Button Button { get; private set; }

    internal void OnAwake()
    {
        if (current.Level.MainBuilding is not { } building)
            return;
        var (profit, speed) = (Find(managers.ProfitManager), Find(managers.SpeedManager));
        var faces = new[] { profit, speed }.Select(Face).ToArray();
        Button = faces[0];
        var sign = WorldSign.Of(WorldObjectRenderType.HandCollectionUi, [.. faces.Select((face, place) => face.At(Corner.Center, 0, (.5f - place) * Step).Node)]);
        sign.Place = PlaceBeside(building.Middle, current.Level.Map);
        building.Node.Add(sign.Node);
        level.Own(inventory.CollectionUpdated.Prepend(Unit.Default).Subscribe(_ =>
            _isStaffed.Value = inventory.GetManagerCard(profit.ID) is not null || inventory.GetManagerCard(speed.ID) is not null));

        EventManagerFace Face(ManagerCardConfig manager)
        {
            var face = Kit.Make("manager", new EventManagerFace(manager));
            face.Build(new());
            face.Clicked += () => ui.ShowModeledWindowByFade<LevelEventDoubleAssignManagerScreen, LevelEventDoubleAssignManagerScreenModel>(
                new(player.Event!.Look.NameKey, profit, speed));
            return face;
        }
    }

    internal static Vector3 PlaceBeside(Vector3 building, LevelMap map)
    {
        var fromRoad = building.X - map.Road.X(building.Z);
        return building + new Vector3(MathF.Abs(fromRoad) < 1 ? AsideOnIsland : fromRoad > 0 ? -Aside : Aside, 0, 0);
    }

    ManagerCardConfig Find(ManagerStationType type) => inventory.AllCards.First(card => card.HasStationType(type));
}
