namespace Playhouse.Shell;

/// <summary>Lets clouds drift to the left. One that has left comes in again at the right.</summary>
public sealed class CloudsPooling : Component
{
    private const float StepsASecond = 60;

    internal Transform[] _clouds = [];

    /// <summary>Units by which a cloud moves in a sixtieth of a second.</summary>
    internal float _speed = 0.05f;

    /// <summary>How far from the middle they come in and leave.</summary>
    internal float _createPosition = 55;

    protected override void OnFrame()
    {
        var way = _speed * StepsASecond * Clock.FrameTime;
        foreach (var cloud in _clouds)
        {
            var x = cloud.LocalPosition.X - way;
            cloud.LocalPosition = cloud.LocalPosition.WithX(x <= -_createPosition ? _createPosition : x);
        }
    }
}
