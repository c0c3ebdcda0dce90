namespace LiveOps;

/// <summary>Tells what a condition asks of a player who has several values.</summary>
public static class FilterConditionExtensions
{
    /// <summary>One fitting value is enough.</summary>
    public static bool IsPositive(this FilterCondition condition) =>
        condition is FilterCondition.Equal or FilterCondition.InList or FilterCondition.InRange
            or FilterCondition.Greater or FilterCondition.GreaterOrEqual
            or FilterCondition.Less or FilterCondition.LessOrEqual;

    /// <summary>Every value has to fit.</summary>
    public static bool IsNegative(this FilterCondition condition) =>
        condition is FilterCondition.NotEqual or FilterCondition.NotInList;
}
