namespace Game;

/// <summary>The value travels in a shorter form.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class ShortenedByAttribute<T> : ShortenedByAttribute where T : KeyCoder
{
    public override Type Coder => typeof(T);
}

abstract class ShortenedByAttribute : Attribute
{
    public abstract Type Coder { get; }
}
