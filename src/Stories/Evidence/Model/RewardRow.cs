namespace Stories;

/// <summary>Which drawers of a row were emptied, saved as "0,1,0". Numbers that are missing at the end count as 0.</summary>
/// <param name="key">Where the row is saved.</param>
public sealed class RewardRow(string key, int steps)
{
    public bool this[int step] => Read()[step];

    public int Paid => Read().Count(isPaid => isPaid);

    public void Pay(params IEnumerable<int> paid)
    {
        var row = Read();
        foreach (var step in paid)
            row[step] = true;
        PrefsManager.SetString(key, string.Join(',', row.Select(isPaid => isPaid ? 1 : 0)));
    }

    bool[] Read()
    {
        var saved = PrefsManager.GetString(key).Split(',', StringSplitOptions.TrimEntries);
        return [.. Enumerable.Range(0, steps).Select(step => step < saved.Length && saved[step] == "1")];
    }
}
