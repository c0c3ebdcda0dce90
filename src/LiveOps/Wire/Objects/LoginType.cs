namespace LiveOps;

/// <summary>How a player proves who he is. The numbers are the letters that stand for it in the accounts table.</summary>
public enum LoginType
{
    /// <summary>The name of the machine; enough for a game that asks nobody else.</summary>
    Device = 'E',
    Token = 'A',
    Signed = 'G',
    Social = 'F',
    Code = 'P',
}
