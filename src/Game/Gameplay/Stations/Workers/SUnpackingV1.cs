using System.Numerics;

namespace Game;

/// <summary>Lets new workers out of their boxes when the player taps them.</summary>
public sealed class SUnpackingV1 : BaseSystem
{
    const float BoxHeight = 1.9f;

    readonly Dictionary<EmployeeInfo, BuildingBoxUI> _boxes = [];
    readonly HashSet<EmployeeInfo> _known = [];
    readonly Signal _clicked = new(), _unpacked = new();
    readonly StationSounds _sounds;

    public SUnpackingV1(Infos infos, Linker lifetime, StationSounds sounds) : base(infos, lifetime)
    {
        _sounds = sounds;
        Follow<EmployeeInfo>(Pack);
    }

    /// <summary>The first box that waits at a business.</summary>
    public BuildingBoxUI? GetBoxUI(StationType type) => _boxes.FirstOrDefault(box => box.Key.EmployeeType.Type == type).Value;

    /// <summary>Ends with the next tap on a box.</summary>
    public Task OnUnpackedClickedAsync(CancellationToken token) => _clicked.Wait(token);

    /// <summary>Ends when the next worker is out of his box.</summary>
    public Task OnUnpackedAsync(CancellationToken token) => _unpacked.Wait(token);

    void Pack(EmployeeInfo employee)
    {
        if (!_known.Add(employee) || employee.IsUnpacked.Value)
            return;
        var building = Infos.All<WaystallBuilding>().First(building => building.Station == employee.EmployeeType);
        var tip = LotSigns.PinOver(building.Site, employee.ChillPoint + new Vector3(0, BoxHeight, 0));
        var box = _boxes[employee] = BuildingBoxUI.Make(tip, building.Site.Model.Accent);
        box.Clicked += () => Unpack(employee, building);
        building.Node.Add(box.Node);
        box.Transform.Position = employee.ChillPoint;
        employee.Node.ActiveSelf = false;
    }

    void Unpack(EmployeeInfo employee, WaystallBuilding building)
    {
        if (!_boxes.Remove(employee, out var box))
            return;
        _clicked.Fire();
        box.Node.Destroy();
        _sounds.Play(Effects.Unlock, employee.ChillPoint);
        Fx.Play(building.Node, Fx.Dust(new(1, .6f, 1), Color.Hex(0xE0B070)), employee.ChillPoint);
        Fx.Play(building.Node, Fx.Confetti(building.Site.Model.Accent, Color.Hex(0xFFD84A)), employee.ChillPoint + new Vector3(0, .8f, 0));
        StepOut(employee).Detach();
    }

    async Task StepOut(EmployeeInfo employee)
    {
        const float cheering = 1.3f;
        employee.Node.ActiveSelf = true;
        employee.CharacterInfo.Gesture("Cheer");
        _ = employee.Transform.PunchScale(.35f, .5f, 6).Link(employee.Node);
        await Wait.Seconds(cheering, Lifetime.Token);
        employee.CharacterInfo.Rest();
        employee.IsUnpacked.Value = true;
        _unpacked.Fire();
    }
}
