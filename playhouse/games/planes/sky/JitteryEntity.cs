namespace Playhouse.Games.Planes;

/// <summary>Darts about around its home, and flees from the plane.</summary>
public sealed class JitteryEntity : ShyEntity
{
    internal FlyingEntity _flyingEntity = null!;

    /// <summary>The greatest distance from its home, in units.</summary>
    internal float _areaRadius = 10;

    /// <summary>The least distance from its home, as a share of the greatest.</summary>
    private const float Nearest = 0.1f;

    protected override void OnDisable()
    {
        base.OnDisable();
        _flyingEntity.SetMode(BirdMode.None);
    }

    /// <summary>A random place around its home.</summary>
    public override Vector2 GetPosition() =>
        _homePosition + PlaneBehaviour.DirectionOf(Chance.Range(0f, 360)) * Chance.Range(_areaRadius * Nearest, _areaRadius);

    private protected override void ChooseAction()
    {
        _flyingEntity.SetMode(BirdMode.Fly);
        if (Target is { } plane)
            FlyAway(plane);
        else
            StartAction(FlyTo(GetPosition()));
    }

    private void FlyAway(Transform from)
    {
        _flyingEntity.Velocity = _flyingAwayVelocity;
        _flyingEntity.DirectionTarget = Place - (Vector2)from.Position;
        StartAction(Flee());
    }

    private IEnumerator<Wait> FlyTo(Vector2 place)
    {
        _flyingEntity.VelocityTarget = _flyVelocity;
        var seconds = (place - Place).Length / _flyVelocity;
        for (var time = 0f; time < seconds; time += Clock.FrameTime)
        {
            _flyingEntity.DirectionTarget = place - Place;
            yield return Wait.NextFrame;
        }
    }
}
