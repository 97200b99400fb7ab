namespace Playhouse.Core;

/// <summary>Lets clouds drift to the right without end, coming in again at the left. While it is switched off they stand still.</summary>
public sealed class BackgroundMove : Component
{
    internal Transform[] clouds = [];

    /// <summary>Where clouds leave, beyond the right edge. Later laps begin at the same distance beyond the left one.</summary>
    internal Transform endPosition = null!;

    /// <summary>Seconds for each unit of the first lap.</summary>
    internal float _delta = 2.5f;

    private const float LapSeconds = 62;

    protected override void OnEnable()
    {
        foreach (var cloud in clouds)
            Tweens.Resume(cloud);
    }

    protected override void OnStart()
    {
        var end = endPosition.Position.X;
        foreach (var cloud in clouds)
            cloud.MoveXTo(end, (end - cloud.Position.X) * _delta).Ease(Ease.Linear).OnDone(() => Circle(cloud));
    }

    protected override void OnDisable()
    {
        foreach (var cloud in clouds)
            Tweens.Pause(cloud);
    }

    private void Circle(Transform cloud)
    {
        var end = endPosition.Position.X;
        cloud.Position = (-end, cloud.Position.Y);
        cloud.MoveXTo(end, LapSeconds).Ease(Ease.Linear).Endless();
    }
}
