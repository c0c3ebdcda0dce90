using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Turns records into compact text and back: members under their declared names, private ones too, in the order in
/// which they are declared, those of a base class first.
/// </summary>
public static class Records
{
    /// <summary>Fails on a number that is not finite, before anything can be stored.</summary>
    public static string ToText(object record)
    {
        var text = new StringBuilder();
        Form.Of(record.GetType()).Write(text, record);
        return text.ToString();
    }

    /// <summary>An empty text gives an empty record.</summary>
    /// <exception cref="JsonException">The text can't be read.</exception>
    public static T FromText<T>(string text) where T : new()
    {
        var record = new T();
        Fill(record, text);
        return record;
    }

    /// <summary>Lays what strangers wrote over an existing record. Unlike a save, which another version may have written, it names only what there is.</summary>
    /// <inheritdoc cref="Fill"/>
    public static void FillFromStranger(object record, string text)
    {
        EnumForm.IsStrict = true;
        try
        {
            Fill(record, text);
        }
        finally
        {
            EnumForm.IsStrict = false;
        }
    }

    /// <summary>Lays the text over an existing record: missing members keep their value, unknown ones are ignored.</summary>
    /// <exception cref="JsonException">The text can't be read.</exception>
    public static void Fill(object record, string text)
    {
        var form = Form.Of(record.GetType());
        try
        {
            using var json = JsonDocument.Parse(text.Length == 0 ? "{}" : text);
            form.Read(json.RootElement, record);
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException or OverflowException)
        {
            throw new JsonException($"{record.GetType().Name} can't be read from its text: {error.Message}", error);
        }
    }
}
