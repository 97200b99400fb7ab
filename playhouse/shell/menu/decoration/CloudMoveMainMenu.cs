namespace Playhouse.Shell;

/// <summary>Lets clouds circle the menu without end, and hides them on the far side of their way.</summary>
public sealed class CloudMoveMainMenu : Component
{
    /// <summary>Each stands at the hub and holds its cloud above itself.</summary>
    internal Transform[] clouds = [];

    private const float LapSeconds = 400;
    private const float ShownWithin = 80;

    private float[] _startAngles = [];
    private float _turned;

    protected override void OnStart() => _startAngles = [.. clouds.Select(cloud => cloud.Angle)];

    // No tween: a scene change kills them all while the menu is still seen.
    protected override void OnFrame()
    {
        _turned = Calc.Angle360(_turned + 360 / LapSeconds * Clock.FrameTime);
        for (var i = 0; i < clouds.Length; i++)
        {
            clouds[i].Angle = _startAngles[i] + _turned;
            CheckForVisible(clouds[i].Angles.Z, i);
        }
    }

    internal void CheckForVisible(float angle, int id) =>
        clouds[id].SceneObject.Active = MathF.Abs(Calc.AngleBetween(0, angle)) <= ShownWithin;
}
