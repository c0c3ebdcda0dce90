namespace Events;

/// <summary>The number of a lane, painted on the track for those who can count already.</summary>
static class LaneNumber
{
    public static Prop Of(string number)
    {
        var sign = SignPainter.Paint(1.9f, 2.6f, canvas =>
        {
            canvas.Clear(SignPainter.Ink(PlaygroundLand.Base.Road.Tracks.Color));
            SignPainter.Text(canvas, number, 95, 130, 190, 270, new(default, default, Color.White, PlaygroundLand.Base.Road.Tracks.Color));
        });
        return new("lane number", mesh => mesh.Picture(Side.Lying(new(0, GroundMarks.OnRoad, 0), 1.9f, 2.6f), sign.UpperLeft, sign.LowerRight, 0xFFFFFF));
    }
}
