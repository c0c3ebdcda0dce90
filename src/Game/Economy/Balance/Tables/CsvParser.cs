using System.Reflection;

namespace Game;

/// <summary>Which way the fields of one record run in a sheet.</summary>
public enum ParseMode
{
    /// <summary>Nothing is read: one record with empty fields.</summary>
    None = 0,

    /// <summary>A record is a column.</summary>
    Vertical = 1,

    /// <summary>A record is a row.</summary>
    Horizontal = 2,
}

/// <summary>
/// Reads blocks of a designer's sheet as lists of records. The fields of a record are the parameters of its constructor,
/// so a tuple will do; a number, a text or a name is a record of one field.
/// </summary>
public sealed class CsvParser(IReadOnlyList<IReadOnlyList<string>> table)
{
    static readonly Logger Log = Logger.For<CsvParser>();

    /// <summary>The first cell that holds this text, row by row.</summary>
    /// <exception cref="FormatException">No cell holds the text.</exception>
    public (int Row, int Column) FindTagIndex(string tag)
    {
        foreach (var (row, cells) in table.Index())
            foreach (var (column, cell) in cells.Index())
                if (cell == tag)
                    return (row, column);
        throw new FormatException("[CsvParser]:FindTagIndex can't find tag: " + tag);
    }

    /// <param name="includeHeader">A row with the names of the fields lies between the tag and the records.</param>
    /// <param name="lastColumnOptional">Whether the last field may be missing, as in older sheets. The header tells.</param>
    public List<T> ParseUnderTag<T>(string tag, ParseMode mode, bool includeHeader = false, bool lastColumnOptional = false) => ParseData<T>(
        tag, mode, (includeHeader ? 2 : 1, 0),
        includeHeader && lastColumnOptional && mode == ParseMode.Horizontal ? GetPresentFieldCount<T>(tag) : null);

    /// <param name="offset">From the tag to the first cell.</param>
    public List<T> ParseData<T>(string tag, ParseMode mode, (int Rows, int Columns) offset, int? fieldCount = null)
    {
        var (row, column) = FindTagIndex(tag);
        return ParseData<T>((row + offset.Rows, column + offset.Columns), mode, fieldCount);
    }

    /// <summary>The first record is always read. The block ends before the next one that begins with an empty cell.</summary>
    /// <param name="fieldCount">The number of fields that the sheet has. All others stay empty.</param>
    /// <exception cref="FormatException">A cell is missing or can't be read.</exception>
    public List<T> ParseData<T>((int Row, int Column) start, ParseMode mode, int? fieldCount = null)
    {
        var (records, constructor, fields) = (new List<T>(), ConstructorOf<T>(), FieldsOf<T>());
        do
        {
            object[] values = [.. fields.Select((field, index) => CsvCell.GetValue(field.Type, Text(records.Count, index)))];
            records.Add((T)(constructor?.Invoke(values) ?? values[0]));
        }
        while (mode != ParseMode.None && Cell(Place(records.Count, 0)) is { Length: > 0 });
        return records;

        (int, int) Place(int record, int field) =>
            mode == ParseMode.Vertical ? (start.Row + field, start.Column + record) : (start.Row + record, start.Column + field);

        string Text(int record, int field) => mode == ParseMode.None || field >= fieldCount
            ? ""
            : Cell(Place(record, field)) ?? throw new FormatException($"[CsvParser]: the table has no cell {Place(record, field)}");
    }

    int GetPresentFieldCount<T>(string tag)
    {
        var ((row, column), fields) = (FindTagIndex(tag), FieldsOf<T>());
        var (last, header) = (fields[^1].Name, Cell((row + 1, column + fields.Length - 1)));
        if (header is not null && NormalizeHeader(header) == NormalizeHeader(last))
            return fields.Length;
        Log.Warning(header is null
            ? $"[CsvParser]: '{tag}' block ends before the '{last}' column, the column is treated as absent"
            : $"[CsvParser]: '{tag}' has no '{last}' column, its last header is '{header}' — the column is treated as absent");
        return fields.Length - 1;
    }

    string? Cell((int Row, int Column) place) => table.ElementAtOrDefault(place.Row)?.ElementAtOrDefault(place.Column);

    static string NormalizeHeader(string header) => header.Replace("_", "").Trim().ToLowerInvariant();

    static (string Name, Type Type)[] FieldsOf<T>() =>
        ConstructorOf<T>()?.GetParameters().Select(field => (field.Name!, field.ParameterType)).ToArray() ?? [("Value", typeof(T))];

    /// <summary>Null for a type that fits into one cell.</summary>
    static ConstructorInfo? ConstructorOf<T>() => typeof(T).IsAssignableTo(typeof(IConvertible)) ? null : typeof(T).GetConstructors().Single();
}
