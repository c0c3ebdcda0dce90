namespace LiveOps;

/// <summary>How a rule compares the value of a player with its own.</summary>
public enum FilterCondition : byte
{
    None, Greater, GreaterOrEqual, Less, LessOrEqual, Equal, NotEqual, InList, NotInList, InRange,
}
