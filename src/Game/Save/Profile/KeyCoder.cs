namespace Game;

/// <summary>Shortens what is kept under a key for the way to the backend, and restores it.</summary>
abstract class KeyCoder
{
    public abstract string Shorten(string value);

    /// <summary>Null when the value can't be restored; what the device has then stays as it is.</summary>
    public abstract string? Restore(string value);
}

/// <summary>Shortens a record by writing it as another, with shorter names and without what can be told from the rest.</summary>
abstract class RecordCoder<TRecord, TShort> : KeyCoder
    where TRecord : class, new()
    where TShort : class, new()
{
    public sealed override string Shorten(string value) => Records.ToText(Shorten(Records.FromText<TRecord>(value)));
    public sealed override string Restore(string value) => Records.ToText(Restore(Records.FromText<TShort>(value)));

    protected abstract TShort Shorten(TRecord record);
    protected abstract TRecord Restore(TShort record);

    protected static int Flag(bool value) => value ? 1 : 0;
    protected static bool Flag(int value) => value == 1;
}
