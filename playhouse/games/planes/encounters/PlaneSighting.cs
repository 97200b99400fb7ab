using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Notices a plane as soon as both are in the picture, so that the child sees what follows.</summary>
internal sealed class PlaneSighting : Component
{
    internal HeroAnimationToObject? _pilotsAnswer;
    internal readonly SceneEvent _came = new();

    /// <summary>The distance at which a plane that stands still is noticed, in units.</summary>
    private const float Reach = 5.5f;

    /// <summary>Seconds by which a plane is noticed earlier, the farther off the faster it is.</summary>
    private const float Notice = 0.3f;

    /// <summary>How far beyond that the plane must go to be noticed anew, in units.</summary>
    private const float Farewell = 4;

    private bool _isHere;

    protected override void OnDisable() => _isHere = false;

    protected override void OnFrame()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane)
            return;
        var distance = ((Vector2)(plane.Transform.Position - Transform.Position)).Length;
        var reach = Reach + Notice * plane.Velocity;
        if (!_isHere && distance < reach)
            Greet();
        else if (distance > reach + Farewell)
            _isHere = false;
    }

    private void Greet()
    {
        _isHere = true;
        _came.Raise();
        PlayingHeroAnimation.ProcessHeroAnimationToObject(_pilotsAnswer);
    }
}
