namespace Game;

/// <summary>A name and its number.</summary>
sealed class OptimizedStringInt
{
    public string _k = "";
    public int _v;
}
