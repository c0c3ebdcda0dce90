namespace Game;

/// <summary>Names one station of a level: by its kind or, where the kind is dynamic, by the id that its level gives it.</summary>
public readonly record struct StationId(StationType Type, string DynamicTypeId = "")
{
    public static implicit operator StationId(StationType type) => new(type);

    public override string ToString() => Type == StationType.Dynamic ? $"{Type} '{DynamicTypeId}'" : Type.ToString();
}
