using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>
/// The boatyard, where the child builds a small boat for a fox. A conveyor brings the parts, department by department: the next one after
/// each part that is fixed, and back to the one of a part that is taken off.
/// </summary>
public sealed class ConstuctorManager : Component
{
    internal Transform constuctor = null!;

    /// <summary>The fox.</summary>
    internal SceneObject hero = null!;

    /// <summary>His seat in the new boat.</summary>
    internal Transform heroPos = null!;

    /// <summary>Where he stands at first.</summary>
    internal Transform initHero = null!;
    internal SpeechBubble speechBubble = null!;

    /// <summary>Seconds from the end of the game until the new boat sails away.</summary>
    internal float _waitForMove = 3;

    // Places of the conveyor: before the first part, and with each department at the building site.
    internal float _initOffSetOfConveer = 25.31f;
    internal float _bodyPosition = -0.04f;
    internal float _mastPosition = -25.75f;
    internal float _propellersPosition = -51;
    internal float _upgradesPosition = -76.14f;

    /// <summary>From one department to the next.</summary>
    internal float _offSetToChangeConveer = 25.28f;
    internal float _moveDepartmentTime = 1;

    /// <summary>The size of the fox.</summary>
    internal float _baseScale = 0.8f;

    /// <summary>A part has been taken off: all others go home.</summary>
    internal readonly SceneEvent onMove = new();

    // Where parts are fixed to the hull.
    internal Transform? constructMastPosition;
    internal Transform? propellerPosition;
    internal Transform? propellerBigPosition;
    internal Transform? upgrades;

    private const float ResizeSeconds = 0.1f;

    /// <summary>The fox shows off after so many moves of the conveyor.</summary>
    private const int MovesUntilShow = 2;

    private static readonly NameId _hit = "Hit";
    private static readonly NameId _show = "Show";
    private static readonly NameId _isOnBoat = "IsOnBoat";
    private static readonly PerRun<ConstuctorManager?> _instance = new();

    private Sound? sound;
    private Animator? _heroAnimator;
    private DragShipSide[] dragShipSides = [];
    private FoxBoatMove? _boatMove;
    private Tween? _myTween;
    private int _counter;
    private float _offSet;

    /// <summary>The island is being built on.</summary>
    private bool resetHard;

    /// <summary>What it was before the game.</summary>
    private bool? _hadMultiTouch;

    public static ConstuctorManager? instance => _instance.Value.Alive();

    /// <summary>A part or the conveyor moves: no other part may be taken.</summary>
    public bool isAction { get; set; }

    /// <summary>The conveyor moves.</summary>
    public bool departMoving { get; set; }

    public bool canDragHero { get; set; }

    public bool canJumpToBoat { get; set; }

    /// <summary>The fox is on his way into the boat: nothing else may happen.</summary>
    public bool cancelAllActions { get; set; }

    public bool jumping { get; set; }

    /// <summary>The fox sits in the finished boat.</summary>
    public bool isOnBoat { get; private set; }

    /// <summary>The new boat is in the air that <see cref="UpgradeAdd"/> feels.</summary>
    public bool isPosToUpgrade { get; set; }

    /// <summary>The finished boat sails away.</summary>
    public bool _goToRight { get; private set; }

    internal Sound? Sounds => sound;

    protected override void OnWake()
    {
        _instance.Value = this;
        sound = Get<Sound>();
    }

    protected override void OnStart()
    {
        _heroAnimator = hero.GetBelow<Animator>(Search.All);
        dragShipSides = [.. constuctor.SceneObject.GetAllBelow<DragShipSide>(Search.All)];
        _offSet = _initOffSetOfConveer;
    }

    protected override void OnDestroy() => _myTween?.Kill();

    /// <summary>The department of that part, or the place before all of them.</summary>
    internal void CheckOffSet(PartType partType) => _offSet = partType switch
    {
        PartType.Body => _bodyPosition,
        PartType.Mast => _mastPosition,
        PartType.Upgrades => _upgradesPosition,
        PartType.Propellers => _propellersPosition,
        _ => _initOffSetOfConveer,
    };

    /// <param name="next">The part has been fixed; otherwise it has been taken off.</param>
    internal void MoveDepartment(bool next, PartType part)
    {
        departMoving = isAction = true;
        if (!next)
        {
            sound?.PlaySound();
            Previous(part);
            onMove.Raise();
        }
        else if (part == PartType.Upgrades)
        {
            EndMove();
        }
        else
        {
            CheckOffSet(part);
            if (HasChild(propellerBigPosition) || (HasChild(propellerPosition) && _offSet == _mastPosition) || _offSet == _upgradesPosition)
                _offSet = _propellersPosition;
            if (part == PartType.Body)
                canDragHero = canJumpToBoat = true;
            Next();
        }
    }

    /// <summary>Brings the department after the chosen one.</summary>
    public void Next()
    {
        if (_counter < MovesUntilShow)
        {
            _counter++;
        }
        else
        {
            _heroAnimator?.Set(_show);
            _counter = 0;
        }
        sound?.PlaySound();
        MoveConveyor(_offSet - _offSetToChangeConveer, EndMove);
    }

    /// <summary>Brings back the department of a part that has been taken off.</summary>
    internal void Previous(PartType partType)
    {
        if (_offSet == _mastPosition && !HasChild(constructMastPosition) && partType != PartType.Body)
        {
            EndMove();
            return;
        }
        CheckOffSet(partType);
        sound?.PlaySound();
        MoveConveyor(_offSet, () =>
        {
            if (partType == PartType.Body)
                (canJumpToBoat, canDragHero) = (false, true);
            EndMove();
        });
    }

    /// <summary>The fox sits in his boat: the game ends, and after a moment he sails away.</summary>
    public void IslandClose()
    {
        isAction = canJumpToBoat = resetHard = false;
        isOnBoat = true;
        SceneObject.GetAbove<Animator>()?.Set(_hit, true);
        var boat = Transform.Children[0];
        _boatMove = boat.SceneObject.Add(new FoxBoatMove());
        SceneObject.GetAbove<Island>()!.Close();
        boat.SetParent(null);
        hero.SetParent(boat.SceneObject);
        _heroAnimator?.Set(_isOnBoat, true);
        RestoreMultiTouch();
        hero.Transform.Position = heroPos.Position;
        PlayRandomHeroFunAnimation();
        _myTween = Tweens.Call(_waitForMove, () => _goToRight = true).InRealTime().BoundTo(this);
    }

    /// <summary>The raccoon is glad.</summary>
    public void PlayRandomHeroFunAnimation()
    {
        Hero.instance?.SetAnimationTrigger("funTrigger");
        Hero.instance?.SetIntAnimation("random", Chance.Range(0, 2));
    }

    /// <summary>Nothing is built yet, and the fox stands at home.</summary>
    public void OnOpenReseter()
    {
        if (cancelAllActions && resetHard && !jumping)
            return;
        _hadMultiTouch ??= Touches.MultiTouch;
        Touches.MultiTouch = false;
        _offSet = _initOffSetOfConveer;
        Tweens.Kill(hero.Transform);
        hero.Transform.ScaleTo(new Vector3(_baseScale, _baseScale, 0), ResizeSeconds);
        Tweens.Kill(Transform);
        _myTween?.Kill();
        _boatMove.Alive()?.DestroyComponent();
        isOnBoat = _goToRight = cancelAllActions = canJumpToBoat = jumping = false;
        canDragHero = resetHard = true;
        HeroDrag.instance?.StopJump();
        hero.SetParent(initHero.Parent!.SceneObject);
        (hero.Transform.LocalPosition, hero.Transform.LocalRotation) = (initHero.LocalPosition, Quaternion.Identity);
        if (hero.Get<Body>() is { } body)
        {
            (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
            body.Kind = BodyKind.Kinematic;
        }
        SceneObject.GetAbove<Animator>()?.Set(_hit, false);
        _heroAnimator?.Reset();
        foreach (var part in dragShipSides)
            part.IslandReset();
    }

    /// <summary>The conveyor stands before its first department. A boat that sails away goes on.</summary>
    public void ResetConveer()
    {
        Tweens.Kill(constuctor);
        _offSet = _initOffSetOfConveer;
        if (!isOnBoat)
            OnOpenReseter();
        RestoreMultiTouch();
        constuctor.LocalPosition = constuctor.LocalPosition with { X = _offSet };
        isAction = departMoving = canJumpToBoat = false;
    }

    private void RestoreMultiTouch()
    {
        if (_hadMultiTouch is { } had)
            Touches.MultiTouch = had;
        _hadMultiTouch = null;
    }

    private void MoveConveyor(float x, Action onComplete)
    {
        Tweens.Kill(constuctor);
        constuctor.MoveLocalXTo(x, _moveDepartmentTime).OnDone(onComplete);
    }

    private void EndMove() => isAction = departMoving = false;

    private static bool HasChild(Transform? place) => place.Alive() is { Children.Count: > 0 };
}
