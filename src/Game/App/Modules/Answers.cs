namespace Game;

public static class Answers
{
    /// <summary>For a question that one feature answers, or none: the campaign asks in the constructor, so that a second answer is noticed at the start.</summary>
    /// <exception cref="InvalidOperationException">There are two.</exception>
    public static T? Only<T>(this IEnumerable<T> answers) where T : class => answers.ToArray() switch
    {
        [] => null,
        [var only] => only,
        [var first, var second, ..] => throw new InvalidOperationException($"{first.GetType().Name} and {second.GetType().Name} are both {typeof(T).Name}."),
    };
}
