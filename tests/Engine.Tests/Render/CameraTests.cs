using System.Numerics;

namespace Engine.Tests;

public sealed class CameraTests : IDisposable
{
    readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void Pixels_lead_to_the_world_and_back(float orthographic)
    {
        var camera = Add<Camera>("camera", new(3, 98, 80), Rotations.Euler(46, 6));
        camera.Lens = Lens.Default with { Orthographic = orthographic };
        _game.Screen.Resize(720, 1280);

        var ground = camera.ScreenToRay(new(200, 900)).ToHeight(0)!.Value;
        var pixel = camera.WorldToScreen(ground);

        Assert.Equal(200, pixel.X, .05f);
        Assert.Equal(900, pixel.Y, .05f);
        // Up on the screen is north on the ground, right is east.
        Assert.True(camera.ScreenToRay(new(200, 1000)).ToHeight(0)!.Value.Z < ground.Z);
        Assert.True(camera.ScreenToRay(new(300, 900)).ToHeight(0)!.Value.X > ground.X);
    }

    [Fact]
    public void The_highest_priority_is_live_and_blends_from_where_the_camera_is()
    {
        var real = Add<Camera>("real", default, Quaternion.Identity);
        var brain = new CameraBrain { DefaultBlendTime = 1 };
        real.Node.Add(brain);
        var main = Add<VirtualCamera>("main", new(0, 0, 0), Quaternion.Identity);
        var scene = Add<VirtualCamera>("scene", new(10, 0, 0), Quaternion.Identity);
        main.Priority = 1;
        brain.BlendTimes[("main", "scene")] = 2;
        _game.Step(.1);
        Assert.False(brain.IsBlending);

        (main.Priority, scene.Priority) = (0, 1);
        _game.Step(.1);
        var blend = brain.WaitForBlend();
        _game.Step(1);
        Assert.Equal(5, real.Transform.Position.X, .01f);

        // Turning round halfway starts from there, not from where the other camera stands.
        (main.Priority, scene.Priority) = (1, 0);
        _game.Step(.1);
        Assert.Equal(5, real.Transform.Position.X, .01f);
        _game.Step(1);
        _game.Step(.1);
        Assert.Equal(0, real.Transform.Position.X, .01f);
        Assert.True(blend.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_virtual_camera_follows_and_is_adjusted_last()
    {
        var target = new Node("target");
        target.Transform.Position = new(5, 0, -5);
        var camera = Add<VirtualCamera>("camera", default, Quaternion.Identity);
        camera.Follow = target.Transform;
        camera.FollowOffset = new(0, 10, 0);
        camera.Adjust += pose => pose with { Lens = pose.Lens with { FieldOfView = 12 } };

        var pose = camera.Pose;

        Assert.Equal(new(5, 10, -5), pose.Position);
        Assert.Equal(12, pose.Lens.FieldOfView);
    }

    T Add<T>(string name, Vector3 position, Quaternion rotation) where T : Component, new()
    {
        var node = new Node(name);
        var component = node.Add<T>();
        node.Transform.SetPose(position, rotation);
        _game.Scenes.Active.Add(node);
        return component;
    }
}
