namespace Backend;

/// <summary>A machine on which an account is played.</summary>
sealed record Device(int Id, int UsrId, string Language)
{
    public static Device Read(Row row) => new(row.GetInt(0), row.GetInt(1), row.GetText(2));
}
