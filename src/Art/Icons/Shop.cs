using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Shop { get; } = Draw(canvas =>
    {
        canvas.Part(Box(14, 42, 72, 48, 5), 0xFFF4DC, 0xE8CFA0);
        canvas.Fill(Box(24, 58, 20, 32, 3), 0x8A5A3A, 0x6E4228);
        canvas.Fill(Box(52, 58, 26, 18, 3), 0x7CD0F8, 0x4AA8E8, bevel: 2);
        var awning = Enumerable.Range(0, 5).Select(i => 6 + i * 17.6f)
            .Select(x => Path($"M{x} 14 H{x + 17.6f} V42 C{x + 17.6f} 54 {x} 54 {x} 42 Z")).ToArray();
        foreach (var stripe in awning)
            canvas.Outline(stripe);
        for (var i = 0; i < awning.Length; i++)
            if (i % 2 == 0)
                canvas.Fill(awning[i], 0xFF6A5C, 0xDD3340, bevel: 3);
            else
                canvas.Fill(awning[i], 0xFFFFFF, 0xDCE4F2, bevel: 3);
    });
}
