using Engine;
using MessagePack;

namespace LiveOps;

/// <summary>A state that is kept as text with the saved game.</summary>
public sealed class StoredState<T>(Func<string> read, Action<string> write) where T : class, new()
{
    static readonly Logger Log = new("LiveOps.StoredState");

    /// <summary>Null until it could be read; an empty one written too early would wipe out the real one.</summary>
    public T? Data { get; private set; }

    public bool Load()
    {
        try
        {
            Data = Decode(read());
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error, "Failed to get state from storage");
            return false;
        }
    }

    /// <summary>On a failure the last good text stays.</summary>
    public void Save()
    {
        if (Data is null)
            return;
        try
        {
            write(Convert.ToBase64String(BalanceSerializer.Serialize(Data)));
        }
        catch (Exception error)
        {
            Log.Error(error, "Failed to save state");
        }
    }

    T Decode(string text)
    {
        if (string.IsNullOrWhiteSpace(text))
            return new();
        try
        {
            return BalanceSerializer.Deserialize<T?>(Convert.FromBase64String(text)) ?? new();
        }
        catch (Exception error) when (error is FormatException or MessagePackSerializationException)
        {
            Log.Error(error, "Failed to deserialize and prepare state");
            return new();
        }
    }
}
