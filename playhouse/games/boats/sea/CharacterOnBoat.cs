namespace Playhouse.Games.Boats;

/// <summary>A friend who catches up with the child's boat, sails ahead of it for a while, greets, and goes on.</summary>
public sealed class CharacterOnBoat : Component
{
    internal Animator _heroAnimation = null!;

    /// <summary>How far ahead of the boat he wants to be.</summary>
    internal float _offSetX = 12.4f;

    /// <summary>The share of the way there that he makes in a step.</summary>
    internal float _speed = 0.04f;

    /// <summary>Units a second by which he is faster than the boat, at most.</summary>
    internal float _lead = 9;

    /// <summary>Seconds from one greeting to the next, and from the last until he sails on.</summary>
    internal float _waitToGreet = 4.5f;

    /// <summary>How often he greets.</summary>
    internal int _greetings = 3;
    internal float _offSetToDestroyConst = 30;

    /// <summary>Farther ahead he is seen no more.</summary>
    internal float _offSetToDestroy = 23;
    internal float _initY = -1;
    internal float _initZ;

    /// <summary>How far ahead of the boat he greets.</summary>
    private const float GreetingDistance = 5;

    /// <summary>Units a second. He doesn't fly along with a boat that has been thrown.</summary>
    private const float Fastest = 18;

    /// <summary>Units a second to the left: a boat that only rocks hasn't turned back.</summary>
    private const float TurningBack = 4;

    /// <summary>The least distance from his middle to that of a barrel or a buoy.</summary>
    private const float Room = 2.8f;

    private static readonly NameId greet = "Greet";

    private readonly Collider[] _near = new Collider[8];
    private BoatDrag? _boat;
    private bool _goAway;

    protected override void OnStart() => _boat = BoatDrag.instance;

    protected override void OnStep()
    {
        if (_boat.Alive() is not { } boat)
            return;
        var lead = Transform.Position.X - boat.Transform.Position.X;
        if (lead > GreetingDistance && !_goAway)
        {
            _goAway = true;
            StartCoroutine(KeepCompany());
        }
        if (_goAway && boat.rigid.Velocity.X < -TurningBack)
            _offSetX = _offSetToDestroyConst;
        if (lead > _offSetToDestroy || Island.opened != null)
            SceneObject.Destroy();
        var way = FindRoom(boat.Transform.Position.X + _offSetX) - Transform.Position.X;
        var gain = MathF.Min(way * _speed / Clock.FrameTime, _lead);
        // He never sails backwards.
        var speed = Calc.Clamp(boat.rigid.Velocity.X + gain, 0, Fastest);
        Transform.Position = (Transform.Position.X + speed * Clock.FrameTime, _initY, _initZ);
        Transform.Angle = 0;
    }

    /// <summary>The x itself, or one ahead of what floats there.</summary>
    private float FindRoom(float x)
    {
        var room = x;
        foreach (var thing in _near.AsSpan(0, ColliderQuery.Overlap(Rect.Around((x, _initY), (2 * Room, 1)), _near, 1 << Layers.Floats)))
            room = MathF.Max(room, thing.Transform.Position.X + Room);
        return room;
    }

    private IEnumerator<Wait> KeepCompany()
    {
        for (var i = 0; i < _greetings; i++)
        {
            _heroAnimation.Set(greet);
            yield return Wait.Seconds(_waitToGreet);
        }
        _offSetX = _offSetToDestroyConst;
    }
}
