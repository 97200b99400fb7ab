namespace Playhouse.Games.Boats;

/// <summary>Places things one after the other along the way.</summary>
public abstract class RoutePlacer : Component
{
    /// <summary>The length of the stretch, from its own place to the right.</summary>
    internal float _distance = 100;

    /// <summary>How far from its own place the first one stands.</summary>
    internal float initElapsedDistance;

    /// <summary>The least and greatest way from one to the next.</summary>
    internal Vector2 _intervalMinMax = (2, 10);

    /// <summary>What those that have a <see cref="LinkPosition"/> follow.</summary>
    internal Transform? _setLPTarget;

    /// <summary>Keeps a row whose things have no distance from being endless.</summary>
    private const float MinStep = 0.1f;

    private protected float _elapsed;

    protected override void OnWake() => _elapsed += initElapsedDistance;

    protected virtual void Handle(SceneObject copy) { }

    private protected void GoOn() => _elapsed += MathF.Max(MinStep, Chance.Range(_intervalMinMax.X, _intervalMinMax.Y));

    private protected void Place(SceneObject copy, float height)
    {
        copy.Transform.SetPositionXY(Transform.Position.X + _elapsed, height);
        Handle(copy);
        if (_setLPTarget != null)
            copy.Get<LinkPosition>()?.target = _setLPTarget;
    }
}
