namespace Engine;

/// <summary>Echoes so many and so dense that they are heard as a room.</summary>
/// <param name="spread">Samples by which one ear hears them later.</param>
sealed class Room(double size, int spread)
{
    /// <summary>
    /// Echoes of near things, which scatter the sound before it reaches the walls. Otherwise the echo of each wall would be heard alone.
    /// </summary>
    readonly Echo[] _things = [.. new[] { 107, 142, 277, 379 }.Select(time => new Echo(time + spread / 4))];
    readonly Echo[] _walls = [.. new[] { 1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617 }.Select(time => new Echo((int)(time * (.4 + size)) + spread))];
    readonly Echo[] _corners = [.. new[] { 556, 441, 341, 225 }.Select(time => new Echo(time + spread))];
    readonly double _back = .68 + .2 * size;

    public double Answer(double input)
    {
        foreach (var thing in _things)
            input = thing.Scatter(input);
        var sum = 0d;
        foreach (var wall in _walls)
            sum += wall.Bounce(input, _back);
        sum *= 2.2 / _walls.Length;
        foreach (var corner in _corners)
            sum = corner.Scatter(sum);
        return sum;
    }

    sealed class Echo(int time)
    {
        readonly double[] _line = new double[time];
        double _dull;
        int _place;

        /// <summary>Each bounce takes some of the heights away.</summary>
        public double Bounce(double input, double back)
        {
            var heard = _line[_place];
            _dull += .55 * (heard - _dull);
            Put(input + _dull * back);
            return heard;
        }

        /// <summary>Delays each frequency differently, and none of them gets louder.</summary>
        public double Scatter(double input)
        {
            var heard = _line[_place];
            Put(input + heard * .5);
            return heard * .75 - input * .5;
        }

        void Put(double value)
        {
            _line[_place] = value;
            _place = (_place + 1) % _line.Length;
        }
    }
}
