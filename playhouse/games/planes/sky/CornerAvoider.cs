using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Leads somebody far away below the corner's button, not behind it.</summary>
internal sealed class CornerAvoider : Component
{
    /// <summary>From its middle to its edge, in units.</summary>
    internal float _radius;

    /// <summary>By how much it may be higher for each pixel to the right of the corner.</summary>
    private const float Slope = 0.7f;

    /// <summary>In pixels, from the moment at which it comes into the picture from above until it has given way.</summary>
    private const float Entry = 200;

    private float _height;

    protected override void OnStart() => _height = Transform.LocalPosition.Y;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        Transform.SetLocalPositionY(_height);
        var middle = camera.ToScreen(Transform.Position);
        var pixels = camera.ToScreen(Transform.Position + Vector3.Up).Y - middle.Y;
        var aside = MathF.Max(0, middle.X - _radius * pixels - CornerTouchFilter.Pixels);
        var highest = Screen.Height - CornerTouchFilter.Pixels + aside * Slope - _radius * pixels;
        var entered = Calc.Clamp01((Screen.Height + _radius * pixels - middle.Y) / Entry);
        if (middle.Y > highest)
            Transform.SetLocalPositionY(_height - (middle.Y - highest) / pixels * entered);
    }
}
