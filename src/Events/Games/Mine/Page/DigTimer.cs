using System.Numerics;

namespace Events;

/// <summary>The time left for the block that is being dug. Hidden while the bubble shows it.</summary>
public sealed class DigTimer(Pill time) : Component
{
    /// <summary>The block; null while the timer is hidden.</summary>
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

    /// <summary>Puts the timer on the lower part of the block, below the crack.</summary>
    internal void Stand(Vector2 block, float size) => this.At(Corner.Center, block.X, block.Y - size * .36f);

    protected override void OnCreate()
    {
        Node.Add(time.At(Corner.Center).Node);
        Node.ActiveSelf = Block is not null;
    }
}
