using Engine;

namespace Game;

/// <summary>A worker of a business.</summary>
public sealed class EmployeeInfo : BaseInfo<EmployeeInfo>
{
    public StationId EmployeeType { get; init; }

    /// <summary>Where the worker rests.</summary>
    public System.Numerics.Vector3 ChillPoint { get; init; }
    public CharacterInfo CharacterInfo => field ??= Node.Require<CharacterInfo>();

    /// <summary>The place that the worker serves now.</summary>
    public WaystallStation? CurrentStation { get; internal set; }

    public static EmployeeInfo Make(PersonLook look, StationId station, System.Numerics.Vector3 chillPoint)
    {
        var employee = new EmployeeInfo { EmployeeType = station, ChillPoint = chillPoint };
        var person = People.Make(look);
        person.Add(new NavAgent());
        person.Add(new CharacterInfo());
        person.Add(employee);
        return employee;
    }
}
