namespace LiveOps;

/// <summary>A hash of texts that is the same on every machine and in every run.</summary>
public static class StringExtensions
{
    /// <summary>It stands in the balance and in file names, so it must never change.</summary>
    public static int GetDeterministicHashCode(this string text)
    {
        unchecked
        {
            uint even = 352654597, odd = even;
            for (var i = 0; i < text.Length; i += 2)
            {
                even = (even * 33) ^ text[i];
                if (i + 1 < text.Length)
                    odd = (odd * 33) ^ text[i + 1];
            }
            return (int)(even + odd * 1566083941);
        }
    }
}
