namespace Playhouse.Games.Boats;

/// <summary>A friend who sails beside the child's boat for a while, waves, and sails on ahead.</summary>
public sealed class CharacterOnBoat : Component
{
    internal Animator _heroAnimation = null!;

    /// <summary>How far ahead of the boat he wants to be.</summary>
    internal float _offSetX = 12.4f;

    /// <summary>The share of the way there that he makes in a step.</summary>
    internal float _speed = 0.01f;

    /// <summary>Seconds from his greeting until he sails on.</summary>
    internal float _waitToGreet = 3.3f;
    internal float _offSetToDestroyConst = 30;

    /// <summary>Farther ahead he is seen no more.</summary>
    internal float _offSetToDestroy = 23;
    internal float _initY = -1;
    internal float _initZ;

    /// <summary>So far ahead he greets.</summary>
    private const float GreetingDistance = 5;

    private static readonly NameId greet = "Greet";

    private BoatDrag? _boat;
    private float _smoothHeroMoves;
    private bool _goAway;

    protected override void OnStart() => _boat = BoatDrag.instance;

    protected override void OnStep()
    {
        if (_boat.Alive() is not { } boat)
            return;
        var lead = Transform.Position.X - boat.Transform.Position.X;
        if (lead > GreetingDistance && !_goAway)
            Greet();
        _smoothHeroMoves = MathF.Min(_speed, _smoothHeroMoves + Clock.FrameTime);
        if (_goAway && boat.rigid.Velocity.X < 0)
            _offSetX = _offSetToDestroyConst;
        if (lead > _offSetToDestroy || Island.opened != null)
            SceneObject.Destroy();
        var x = Calc.Lerp(Transform.Position.X, boat.Transform.LocalPosition.X + _offSetX, _smoothHeroMoves);
        Transform.Position = (x, _initY, _initZ);
        Transform.Angle = 0;
    }

    private void Greet()
    {
        _goAway = true;
        _heroAnimation.Set(greet);
        Tweens.Call(_waitToGreet, () => _offSetX = _offSetToDestroyConst).InRealTime().BoundTo(this);
    }
}
