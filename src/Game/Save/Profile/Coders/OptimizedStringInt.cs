namespace Game;

/// <summary>A name and its number, as short as they can be written.</summary>
sealed class OptimizedStringInt
{
    public string _k = "";
    public int _v;
}
