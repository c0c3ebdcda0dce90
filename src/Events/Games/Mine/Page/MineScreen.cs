namespace Events;

/// <summary>The mine, what the player has in it, and what he can buy there. It shows what it is told; what a tap means is for others to say.</summary>
public sealed partial class MineScreen : GamePage
{
    MAudio _audio;

    protected override SoundRecipe Song => Songs.GoldRush;

    /// <summary>Acts out what happens in the mine.</summary>
    public IMineShow Show => _mine;

    /// <summary>Nuggets in the block that opens next. They rise out of it.</summary>
    public int Found { private get; set; }

    /// <summary>The player means a block.</summary>
    public event Action<Cell>? BlockTapped { add => _mine.Tapped += value; remove => _mine.Tapped -= value; }

    /// <summary>Builds all that such a mine is made of.</summary>
    public static object Rehearse(MineField mine)
    {
        var stage = new MineStage();
        stage.Build(mine);
        return stage;
    }

    /// <summary>Takes the taps on all blocks.</summary>
    public Node Mountain => _mine.Node;

    /// <summary>Where a block is on the screen: rewards fly from there, and words stand beside it.</summary>
    public Rect PlaceOf(Cell block)
    {
        var (place, size) = (_mine.Seen(block), _mine.CellSize);
        return _anchor.At(Corner.Center, place.X, place.Y).Sized(size, size).Rect;
    }

    void Construct(MAudio audio) => _audio = audio;

    protected override void OnAwakeInner()
    {
        _mine.Heard += sound => _audio.Play(sound);
        _mine.Opened += block => _found.Rise(block, $"+{Found}");
    }
}
