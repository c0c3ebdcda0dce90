using Engine;

namespace Game;

partial class Kit
{
    /// <summary>A state with the highway through it, and how far the player has come.</summary>
    /// <param name="level">Within the state, from 0.</param>
    /// <param name="overallLevel">In the whole game, from 0.</param>
    public Image Map(StateName state, int level, int overallLevel, float size = 1150)
    {
        var map = StateMap.Of(state);
        var picture = Picture(map.Picture, size, size);
        for (var i = 0; i < map.Stops.Count; i++)
        {
            var place = map.Stops[i] * size / StateMap.Grid;
            picture.With(Stop(overallLevel + i - level + 1, i <= level, i == level).At(Corner.TopLeft, Corner.Center, place.X, -place.Y));
        }
        return picture;
    }

    Image Stop(int number, bool isReached, bool isCurrent)
    {
        var size = isCurrent ? 150 : 104;
        var look = isCurrent ? Tones.Gold : isReached ? Tones.Green : Tones.Locked;
        return Picture(Surfaces.Disc(look, size), size, size).With(Value($"{number}", Letters.Outlined(size * .5f)).Fill());
    }
}
