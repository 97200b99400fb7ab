/*
 * Measures in each frame how far the object is from home and, while no action runs, picks one:
 * flee from whatever hit it, fly home, or rest. A hit only stops the action, sets the target and
 * holds back the spawned parent; a following frame starts the flight. The FlyingEntityLinear does
 * the moving, with the mode, speed and direction set here.
 */
namespace Playhouse.Games.Planes;

/// <summary>Hovers at its home, flees from the plane, and comes home again.</summary>
public sealed class StaticEntity : ShyEntity
{
    internal FlyingEntityLinear _flyingEntity = null!;

    /// <summary>The distance from its home beyond which it can't be hit. Below 0 it always can.</summary>
    internal float _maxOffsetDistance = -1;
    internal readonly SceneEvent onFlyAway = new();
    internal readonly SceneEvent onFlyHome = new();

    /// <summary>Raised in every frame in which it rests.</summary>
    internal readonly SceneEvent onIdle = new();

    /// <summary>Seconds after a hit in which the spawned thing that it belongs to isn't taken back.</summary>
    private const float StaysFor = 10;

    private const float AtHome = 0.1f;

    private float _distance;
    private SpawnedObjectBase? spObject;

    /// <summary>
    /// A limit of up to 0.1 counts as none; with 3 it can be hit up to 3 units from home.
    /// </summary>
    private protected override bool CanBeHit => _maxOffsetDistance <= AtHome || _distance <= _maxOffsetDistance;

    protected override void OnStart()
    {
        spObject = SceneObject.Parent?.Get<SpawnedObjectBase>();
        if (SceneObject.GetBelow<Animator>() is { } animator)
            animator.PlayFrom(animator.Current.StateName, Chance.Share());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        CancelDelays(LetGo);
        _distance = 0;
        _flyingEntity.Rest();
    }

    protected override void OnFrame()
    {
        _distance = (Place - _homePosition).Length;
        if (_flyingEntity.IsStopped)
            onIdle.Raise();
        base.OnFrame();
    }

    public override Vector2 GetPosition() => _homePosition;

    private protected override void AnswerHit(Transform plane)
    {
        base.AnswerHit(plane);
        // The wait starts anew: after a second hit at 6 seconds it lets go at 16, not at 10.
        CancelDelays(LetGo);
        spObject?.PauseAway = true;
        Delay(LetGo, StaysFor);
    }

    private protected override void ChooseAction()
    {
        if (Target is { } plane)
            FlyAway(plane);
        else if (_distance > AtHome)
            StartAction(FlyHome());
        else
            _flyingEntity.DirectionTarget = Vector2.Zero;
    }

    private void FlyAway(Transform from)
    {
        _flyingEntity.SetMode(FlyMode.FlyAway);
        onFlyAway.Raise();
        _flyingEntity.Velocity = _flyingAwayVelocity;
        // Not normalized, and its length multiplies the speed: 2 units from the plane, a velocity
        // of 10 gives 20 units a second.
        _flyingEntity.DirectionTarget = Place - (Vector2)from.Position;
        StartAction(Flee());
    }

    private IEnumerator<Wait> FlyHome()
    {
        _flyingEntity.SetMode(FlyMode.FlyHome);
        _flyingEntity.Velocity = _flyVelocity;
        if (!_flyingEntity.IsStopped)
            onFlyHome.Raise();
        // 8 units at 4 a second take 2 seconds. If home has moved on by then, ChooseAction starts
        // another flight.
        var seconds = _distance / _flyVelocity;
        for (var time = 0f; time < seconds; time += Clock.FrameTime)
        {
            _flyingEntity.DirectionTarget = GetPosition() - Place;
            yield return Wait.NextFrame;
        }
    }

    private void LetGo() => spObject.Alive()?.PauseAway = false;
}
