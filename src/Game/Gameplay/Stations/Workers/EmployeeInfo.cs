using System.Numerics;
using Engine;

namespace Game;

/// <summary>A worker of a business.</summary>
public sealed class EmployeeInfo : BaseInfo<EmployeeInfo>
{
    public StationId EmployeeType { get; private init; }

    /// <summary>Where the worker rests.</summary>
    public Vector3 ChillPoint { get; private init; }
    public CharacterInfo CharacterInfo { get; private init; }

    /// <summary>The place that the worker serves now.</summary>
    public WaystallStation? CurrentStation { get; internal set; }

    public static EmployeeInfo Make(PersonLook look, StationId station, Vector3 chillPoint)
    {
        var character = CharacterInfo.Make(look);
        var employee = new EmployeeInfo { EmployeeType = station, ChillPoint = chillPoint, CharacterInfo = character };
        character.Node.Add(employee);
        PushableCharacterInfo.Add(character);
        return employee;
    }
}
