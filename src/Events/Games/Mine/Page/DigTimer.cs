using System.Numerics;

namespace Events;

/// <summary>How long a block still takes, while nothing else is said about it.</summary>
public sealed class DigTimer(Pill time) : Component
{
    /// <summary>None while it is hidden.</summary>
    public Cell? Block
    {
        get;
        set
        {
            field = value;
            Node.ActiveSelf = value is not null;
        }
    }

    public string Text { get => time.Text; set => time.Text = value; }

    /// <summary>On the foot of the block, below the crack.</summary>
    internal void Stand(Vector2 block, float size) => this.At(Corner.Center, block.X, block.Y - size * .36f);

    protected override void OnCreate()
    {
        Node.Add(time.At(Corner.Center).Node);
        Node.ActiveSelf = Block is not null;
    }
}
