namespace Game;

/// <summary>A field to dig in, as the player left it.</summary>
public sealed class DigLevelSavedData
{
    public List<DiggingRewardSavedData> _allSavedData = [];
    public int _levelIndex;
    public int _mode;
    public bool _orderCompleted;
    public bool _pingedStart;
    public bool _animatedStart;
    public int _version;
}

/// <summary>One thing that lies in the field.</summary>
public sealed class DiggingRewardSavedData
{
    public List<DigCell> _cells = [];
    public List<int> _cellStatuses = [];
    public List<int> _cellMaxHp = [];
    public int _sizeX;
    public int _sizeY;
    public bool _rotated;
}

public struct DigCell
{
    public int x;
    public int y;
}
