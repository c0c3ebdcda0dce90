using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>Pictures from a real graphics device, which needs a display, virtual or not.</summary>
public sealed class DrawingTests : IDisposable
{
    /// <summary>Some virtual screens begin anew when the last window closes, and take down whoever opens the next one just then.</summary>
    static readonly XDisplay? Held = OperatingSystem.IsLinux() ? XDisplay.Open() : null;

    readonly Runtime _game = new();
    Window? _window = OperatingSystem.IsLinux() && Held is null
        ? null : new Window("test", 240, 320, hidden: true);

    public void Dispose()
    {
        _window?.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void Every_shader_compiles()
    {
        Assert.SkipWhen(_window is null, "no display");
        ShaderVariant[] variants =
            [0, ShaderVariant.Fine | ShaderVariant.Texture | ShaderVariant.Rim, ShaderVariant.Fog, ShaderVariant.Clip | ShaderVariant.Mask];
        foreach (var file in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "assets", "shaders")))
            foreach (var variant in variants)
                _window!.Device.Program(Path.GetFileNameWithoutExtension(file), variant);
    }

    [Fact]
    public void An_empty_clipboard_holds_an_empty_text()
    {
        Assert.SkipWhen(_window is null, "no display");
        using var folder = new TempFolder();
        Assert.Equal("", new DesktopHost(folder.Data).Clipboard);
    }

    [Fact]
    public void A_change_repairs_the_kept_picture_until_it_equals_a_new_one()
    {
        Assert.SkipWhen(_window is null, "no display");
        var house = Add(new(4, 6, 4), 0xE8392F, new(-6, 0, 0));
        Add(new(6, 3, 6), 0x2E8BFF, new(6, 0, 8));
        Add(new(200, .1f, 200), 0xF0B478, new(0, -.1f, 0));
        var camera = new Node("camera") { new Camera() };
        camera.Transform.LocalRotation = Rotations.Euler(46, 6);
        camera.Transform.LocalPosition = -60 * camera.Transform.Forward;
        _game.Scenes.Active.Add(camera);

        using var kept = new FrameRenderer(_window!, _game) { Patient = true };
        using var before = Draw();
        house.Transform.LocalPosition = new(-2, 0, 9);
        _game.Step(draw: true);
        _game.Step(1);
        using var repaired = Draw();
        kept.Dispose();
        using var fresh = new FrameRenderer(_window!, _game) { Patient = true };
        using var anew = Draw();

        Assert.True(Difference(before, repaired) > .02);
        Assert.Equal(0, Difference(anew, repaired), 3);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void A_cars_shadow_falls_away_from_the_sun(int sunSide)
    {
        Assert.SkipWhen(_window is null, "no display");
        Add(new(200, .1f, 200), 0xF0B478, new(0, -.1f, 0));
        _game.Scenes.Active.Add(new Node("car") { new GroundShadow { Box = new(new(-1, 0, -2), new(1, 4, 2)) } });
        var camera = new Node("camera") { new Camera { Lighting = Lighting.Desert with { ToSun = new(sunSide, 1, 0) } } };
        camera.Transform.SetPose(new(0, 40, 0), Rotations.Euler(90, 0));
        _game.Scenes.Active.Add(camera);

        using var renderer = new FrameRenderer(_window!, _game) { Patient = true };
        using var picture = Draw();
        var row = Enumerable.Range(0, picture.Width).Select(x => (Side: x - picture.Width / 2, picture.GetPixel(x, picture.Height / 2).Red)).ToArray();
        var shade = row.Where(pixel => pixel.Red < row[0].Red * .85f).Average(pixel => pixel.Side);
        Assert.InRange(-sunSide * shade, 5, 60);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_car_throws_its_shadow_only_where_the_sun_shines(bool behindWall)
    {
        Assert.SkipWhen(_window is null, "no display");
        Add(new(200, .1f, 200), 0xF0B478, new(0, -.1f, 0));
        if (behindWall)
            Add(new(1, 30, 100), 0xE8392F, new(9, 0, 0));
        var car = new Node("car") { new GroundShadow { Box = new(new(-1, 0, -2), new(1, 4, 2)) } };
        var camera = new Node("camera") { new Camera { Lighting = Lighting.Desert with { ToSun = new(1, 1, 0) } } };
        camera.Transform.SetPose(new(0, 40, 0), Rotations.Euler(90, 0));
        _game.Scenes.Active.Add(car);
        _game.Scenes.Active.Add(camera);

        using var renderer = new FrameRenderer(_window!, _game) { Patient = true };
        using var with = Draw();
        car.Destroy();
        using var without = Draw();
        // Right beside the car it is a little darker even in the shade.
        var darkening = Enumerable.Range(0, 100).Max(x => without.GetPixel(x, 160).Red - with.GetPixel(x, 160).Red);
        Assert.InRange(darkening, behindWall ? 0 : 60, behindWall ? 10 : 255);
    }

    /// <summary>The driver of virtual screens can be told to forgive as little as that of macOS, but only before its first window.</summary>
    [Fact]
    public void The_sun_also_shines_where_a_driver_goes_by_the_letter()
    {
        Assert.SkipWhen(_window is null || !OperatingSystem.IsLinux(), "no display with such a driver");
        var start = SavingProcess.OnceMore();
        start.ArgumentList.Add("-method");
        start.ArgumentList.Add($"*.{nameof(A_car_throws_its_shadow_only_where_the_sun_shines)}");
        start.Environment["MESA_EXTENSION_OVERRIDE"] = "-GL_ARB_ES2_compatibility";
        using var process = Process.Start(start)!;
        var report = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        Assert.True(process.ExitCode == 0, report);
    }

    [Fact]
    public void A_picture_in_a_shaped_mask_has_its_colour_from_the_first_frame_and_in_a_second_window()
    {
        Assert.SkipWhen(_window is null, "no display");
        var (canvas, mask, picture) = (Node.Ui("canvas"), Node.Ui("mask").Fill(), Node.Ui("picture").Fill());
        canvas.Add<Canvas>();
        mask.Add(new Mask { Shape = Texture.Draw("shape", 4, 4, paint => paint.Clear(SKColors.White)) });
        picture.Add(new RawImage(Texture.Draw("red", 4, 4, paint => paint.Clear(SKColors.Red))));
        _game.Scenes.Active.Add(canvas.With(mask.With(picture)));

        AssertRed(frames: 1);
        OpenAnotherWindow();
        AssertRed(frames: 6);

        void AssertRed(int frames)
        {
            using var renderer = new FrameRenderer(_window!, _game);
            for (var i = 0; i < frames; i++)
            {
                using var frame = Draw();
                Assert.Equal(SKColors.Red, frame.GetPixel(120, 160));
                // What a closed window has left behind is cleared away only now.
                GC.Collect();
                GC.WaitForPendingFinalizers();
            }
        }
    }

    [Fact]
    public void Fine_stripes_seen_small_mix_into_one_colour()
    {
        Assert.SkipWhen(_window is null, "no display");
        var stripes = Texture.Draw("stripes", 2048, 2048, canvas =>
        {
            canvas.Clear(SKColors.White);
            for (var x = 0; x < 2048; x += 4)
                canvas.DrawRect(x, 0, 2, 2048, new());
        }, mipmaps: true);
        var (canvas, picture) = (Node.Ui("canvas"), Node.Ui("picture").Fill());
        canvas.Add<Canvas>();
        picture.Add(new RawImage(stripes));
        _game.Scenes.Active.Add(canvas.With(picture));
        using var renderer = new FrameRenderer(_window!, _game);
        using var frame = Draw();
        Assert.All([(4, 4), (120, 160), (121, 160), (235, 315)], place => Assert.InRange(frame.GetPixel(place.Item1, place.Item2).Red, 120, 135));
    }

    [Fact]
    public void A_sheet_keeps_its_stamps_while_it_grows_and_in_a_second_window()
    {
        Assert.SkipWhen(_window is null, "no display");
        var sheet = new Texture("sheet", 4, 16) { IsSheet = true, Rows = 4 };
        Stamp(0, SKColors.Red);
        Assert.Equal([SKColors.Red, SKColors.White], Rows());
        sheet.Rows = 8;
        Stamp(4, SKColors.Blue);
        Assert.Equal([SKColors.Red, SKColors.White, SKColors.Blue, SKColors.White], Rows());
        OpenAnotherWindow();
        Stamp(6, SKColors.Green);
        Assert.Equal([SKColors.Red, SKColors.White, SKColors.Blue, SKColors.Green], Rows());

        void Stamp(int row, SKColor color) => sheet.Stamp(new(0, row), Texture.Draw("stamp", 4, 2, canvas => canvas.Clear(color)).Pixels!);

        SKColor[] Rows()
        {
            using var picture = _window.Device.Capture(sheet);
            return [.. Enumerable.Range(0, picture.Height / 2).Select(row => picture.GetPixel(1, row * 2))];
        }
    }

    [Fact]
    public void A_packed_picture_leaves_the_card_while_nobody_looks_and_comes_back_with_the_same_colours()
    {
        Assert.SkipWhen(_window is null, "no display");
        using var pixels = new SKBitmap(new SKImageInfo(4, 4, SKColorType.Rgba8888, SKAlphaType.Premul));
        pixels.Erase(new(200, 40, 90));
        var (unpack, times) = (pixels.Pack(), 0);
        var packed = new Texture("packed", 4, 4)
        {
            Unpack = () =>
            {
                times++;
                return unpack();
            },
        };
        var (canvas, picture) = (Node.Ui("canvas"), Node.Ui("picture").Fill());
        canvas.Add<Canvas>();
        picture.Add(new RawImage(packed));
        _game.Scenes.Active.Add(canvas.With(picture));
        using var renderer = new FrameRenderer(_window!, _game);

        foreach (var expected in new[] { 1, 2 })
        {
            using var shown = Draw();
            Assert.Equal(new SKColor(200, 40, 90), shown.GetPixel(120, 160));
            Assert.Equal(expected, times);
            picture.ActiveSelf = false;
            for (var frame = 0; frame < 25 * 5; frame++)
                _game.Step(.2f, draw: true);
            picture.ActiveSelf = true;
        }
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    void OpenAnotherWindow()
    {
        _window!.Dispose();
        _window = new("second", 240, 320, hidden: true);
    }

    SKBitmap Draw()
    {
        _game.Step(draw: true);
        return _window!.Device.Capture();
    }

    Node Add(Vector3 size, int color, Vector3 position)
    {
        var node = new Node("box") { new MeshRenderer { Mesh = new MeshBuilder().Box(default, size, color).Build("box") } };
        node.Transform.LocalPosition = position;
        return _game.Scenes.Active.Add(node);
    }

    /// <summary>The share of pixels that look different.</summary>
    static double Difference(SKBitmap a, SKBitmap b) => a.Pixels.Zip(b.Pixels).Count(pair =>
        Math.Abs(pair.First.Red - pair.Second.Red) + Math.Abs(pair.First.Green - pair.Second.Green) + Math.Abs(pair.First.Blue - pair.Second.Blue) > 12) / (double)a.Pixels.Length;
}
