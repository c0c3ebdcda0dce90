using System.Numerics;
using R3;

namespace Game;

/// <summary>A worker of a business.</summary>
public sealed class EmployeeInfo : BaseInfo<EmployeeInfo>
{
    const float WalkingSpeed = 1.7f;

    public StationId EmployeeType { get; private init; }

    /// <summary>Where the worker rests.</summary>
    public Vector3 ChillPoint { get; private init; }
    public CharacterInfo CharacterInfo { get; private init; }

    /// <summary>False while the worker still waits in his box.</summary>
    public ReactiveProperty<bool> IsUnpacked { get; } = new();

    /// <summary>The place that the worker serves now.</summary>
    public WaystallStation? CurrentStation { get; internal set; }

    public bool IsFree => IsUnpacked.Value && CurrentStation is null;

    public static EmployeeInfo Make(PersonLook look, StationId station, Vector3 chillPoint)
    {
        var character = CharacterInfo.Make(look, WalkingSpeed, mindsTraffic: true);
        var employee = new EmployeeInfo { EmployeeType = station, ChillPoint = chillPoint, CharacterInfo = character };
        character.Node.Add(employee);
        character.Node.Add(new Nap(employee));
        character.Node.Add(new SideStep(employee));
        PushableCharacterInfo.Add(character);
        return employee;
    }

    /// <summary>Lets somebody of the story work at a business until the result is disposed.</summary>
    public static IDisposable StandIn(CharacterInfo character, WaystallBuilding business, Vector3 chillPoint)
    {
        var employee = new EmployeeInfo { EmployeeType = business.Station, ChillPoint = chillPoint, CharacterInfo = character, IsUnpacked = { Value = true } };
        character.Node.Add(employee);
        business.UniqueEmployees.Add(employee);
        return Disposable.Create(() =>
        {
            business.UniqueEmployees.Remove(employee);
            employee.Enabled = false;
        });
    }
}
