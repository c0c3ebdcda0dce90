namespace Game;

/// <summary>What other players see of this one. An empty avatar or frame is the one that everybody begins with.</summary>
public sealed class PublicProfile
{
    public int _lvl;
    public string _avt = "", _frm = "", _ctr = "";
}
