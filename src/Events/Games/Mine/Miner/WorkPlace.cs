using System.Numerics;

namespace Events;

/// <summary>How the miner stands at a block: where, in which direction, and with which move.</summary>
readonly record struct WorkPlace(Vector3 Place, float Turn, string Blow)
{
    /// <summary>The distance from the middle of his cell, away from the block, and how far he turns towards the player, in degrees.</summary>
    const float Near = -.42f, Openness = 26;

    const float Front = .05f;

    /// <param name="drills">Whether he uses the drill in place of the pickaxe.</param>
    public static WorkPlace Of(MineField field, Cell room, Cell block, bool drills = false)
    {
        var (middle, floor) = (field.Middle(room), field.Floor(room));
        // On the ground, he stands in front of the board there.
        var front = room.Y < 0 ? .3f : Front;
        var side = block.Y == room.Y ? block.X - room.X : 0;
        return side != 0
            ? new(new(middle.X + side * Near, floor, front), side * (90 + Openness), drills ? MinerMoves.Drill : MinerMoves.Strike)
            : new(new(middle.X - .35f, floor, front), 90 + Openness, (block.Y > room.Y, drills) switch
            {
                (true, true) => MinerMoves.DrillDown,
                (true, false) => MinerMoves.Stoop,
                (_, true) => MinerMoves.Drill,
                _ => MinerMoves.Strike,
            });
    }

    /// <summary>The miner's place when he isn't working.</summary>
    public static WorkPlace Of(MineField field, Cell room) =>
        new(new(field.Middle(room).X - .3f, field.Floor(room), room.Y < 0 ? .3f : Front), 160, MinerMoves.Rest);
}
