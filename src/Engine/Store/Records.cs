namespace Engine;

/// <summary>Turns records into compact text and back: members under their declared names, private ones too.</summary>
public static class Records
{
    public static string ToText(object record) => throw new NotImplementedException();

    public static T FromText<T>(string text) where T : new()
    {
        var record = new T();
        Fill(record, text);
        return record;
    }

    /// <summary>Lays the text over an existing record: missing members keep their value, unknown ones are ignored.</summary>
    public static void Fill(object record, string text) => throw new NotImplementedException();
}
