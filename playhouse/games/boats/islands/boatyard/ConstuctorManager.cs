using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>
/// The boatyard, where the child builds a small boat for a fox. A conveyor brings the parts, department by department: the next one after
/// each part that is fixed, and back to the one of a part that is taken off. Its own place is that of the hull.
/// </summary>
public sealed class ConstuctorManager : Component
{
    /// <summary>The conveyor.</summary>
    internal Transform constuctor = null!;

    /// <summary>The fox.</summary>
    internal SceneObject hero = null!;

    /// <summary>Where he stands at first.</summary>
    internal Transform initHero = null!;
    internal SpeechBubble speechBubble = null!;

    /// <summary>The building site with the air above it: what is let go there comes to the boat.</summary>
    internal Collider _side = null!;

    /// <summary>Its bool "Hit" is on once the boat is finished.</summary>
    internal Animator _islandAnimator = null!;

    /// <summary>Seconds for which the fox enjoys his boat at the quay.</summary>
    internal float _feastSeconds = 2.2f;

    /// <summary>Seconds from the end of the game until the new boat sails away.</summary>
    internal float _waitForMove = 3;

    // Places of the conveyor: before the first part, and with each department at the building site.
    internal float _initOffSetOfConveer = 25;
    internal float _bodyPosition;
    internal float _mastPosition = -25;
    internal float _propellersPosition = -50;
    internal float _upgradesPosition = -75;

    /// <summary>The distance from one department to the next.</summary>
    internal float _offSetToChangeConveer = 25;
    internal float _moveDepartmentTime = 1.1f;

    /// <summary>The size of the fox.</summary>
    internal float _baseScale = 0.8f;

    /// <summary>A part has been taken off: all others go home.</summary>
    internal readonly SceneEvent onMove = new();

    /// <summary>This part has been fixed.</summary>
    internal readonly SceneEvent<DragShipSide> _onFixed = new();

    /// <summary>The fox has landed in his boat.</summary>
    internal readonly SceneEvent _onFinish = new();

    // Where parts are fixed to the hull, and the fox's seat in it.
    internal Transform? constructMastPosition;
    internal Transform? propellerPosition;
    internal Transform? propellerBigPosition;
    internal Transform? upgrades;
    internal Transform? heroPos;

    /// <summary>The fox shows off after so many moves of the conveyor.</summary>
    private const int MovesUntilShow = 2;

    /// <summary>Seconds for which the fox admires each new part.</summary>
    private const float AdmiringSeconds = 3;

    private const int HeldOrder = 10;

    /// <summary>How far behind the child's boat the new one floats at first.</summary>
    private const float BehindBoat = 5.4f;

    private static readonly NameId _hit = "Hit";
    private static readonly NameId _show = "Show";
    private static readonly NameId _glad = "Glad";
    private static readonly NameId _isOnBoat = "IsOnBoat";
    private static readonly PerRun<ConstuctorManager?> _instance = new();

    private Animator _heroAnimator = null!;
    private DragShipSide[] dragShipSides = [];
    private FoxBoatMove? _boatMove;
    private Tween? _myTween;
    private float _admiresUntil;
    private int _counter;
    private float _offSet;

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

    /// <summary>A hull is below the area of <see cref="UpgradeAdd"/>, so that a balloon can be tied to it.</summary>
    public bool isPosToUpgrade { get; set; }

    /// <summary>The finished boat sails away.</summary>
    public bool _goToRight { get; private set; }

    /// <summary>What a finger holds. It is over everything else.</summary>
    internal Transform? Held
    {
        get;
        set
        {
            Lift(field, -HeldOrder);
            field = value;
            Lift(field, HeldOrder);
        }
    }

    /// <summary>A part is so new that he looks at nothing else.</summary>
    internal bool IsAdmiring => Clock.Time < _admiresUntil;

    /// <summary>Whether there is more than a hull, so that he would like to go on board.</summary>
    internal bool IsInviting => canJumpToBoat && !isAction && !IsAdmiring && HasMoreThanHull;

    internal bool HasMoreThanHull => HasChild(constructMastPosition) || HasDrive || HasChild(upgrades);

    /// <summary>The finished boat is in sight, and no hand should point elsewhere.</summary>
    internal bool IsSailing => isOnBoat && _boatMove.Alive() is { SceneObject.Active: true };

    internal Sound? sound { get; private set; }

    /// <summary>A drive of either kind is fixed: there is room for only one.</summary>
    internal bool HasDrive => HasChild(propellerPosition) || HasChild(propellerBigPosition);

    /// <summary>The hull that is built on.</summary>
    internal Transform? Hull => Transform.Children is [var hull, ..] ? hull : null;

    /// <summary>The parts that hang over the building site.</summary>
    internal IEnumerable<DragShipSide> Offered => departMoving ? [] : dragShipSides.Where(part =>
        part.IsHome && MathF.Abs(part.Transform.Position.X - Transform.Position.X) < _offSetToChangeConveer / 2);

    /// <summary>The island is in its building state.</summary>
    private bool resetHard => !isOnBoat;

    protected override void OnWake()
    {
        _instance.Value = this;
        sound = Get<Sound>();
        ListenUntilDestroyed(Island.onOpenAction, BringHome);
    }

    protected override void OnStart()
    {
        _heroAnimator = hero.GetBelow<Animator>(Search.All)!;
        dragShipSides = [.. constuctor.SceneObject.GetAllBelow<DragShipSide>(Search.All)];
        _offSet = _initOffSetOfConveer;
        Hide();
    }

    protected override void OnDestroy() => _myTween?.Kill();

    /// <summary>Notes the department of that part, or the place before all of them.</summary>
    internal void CheckOffSet(PartType partType) => _offSet = partType switch
    {
        PartType.Body => _bodyPosition,
        PartType.Mast => _mastPosition,
        PartType.Upgrades => _upgradesPosition,
        PartType.Propellers => _propellersPosition,
        _ => _initOffSetOfConveer,
    };

    /// <summary>Brings the parts that are wanted once this one has been fixed or taken off.</summary>
    /// <param name="next">The part has been fixed; otherwise it has been taken off.</param>
    internal void MoveDepartment(bool next, PartType part)
    {
        departMoving = isAction = true;
        _admiresUntil = next ? Clock.Time + AdmiringSeconds : 0;
        if (!next)
        {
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
            // The boat has its drive already: the extras come next.
            if (part == PartType.Mast && HasDrive)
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
            _heroAnimator.Set(_show);
            _counter = 0;
        }
        MoveConveyor(_offSet - _offSetToChangeConveer, EndMove);
    }

    /// <summary>Brings back the department of a part that has been taken off.</summary>
    internal void Previous(PartType partType)
    {
        // The masts hang there already, and come first.
        if (_offSet == _mastPosition && !HasChild(constructMastPosition) && partType != PartType.Body)
        {
            EndMove();
            return;
        }
        CheckOffSet(partType);
        MoveConveyor(_offSet, () =>
        {
            if (partType == PartType.Body)
            {
                canJumpToBoat = false;
                canDragHero = true;
            }
            EndMove();
        });
    }

    /// <summary>The fox sits in his boat, which floats from now on. After a small feast the island closes.</summary>
    public void IslandClose()
    {
        isAction = canJumpToBoat = false;
        isOnBoat = true;
        _islandAnimator.Set(_hit, true);
        var boat = Hull!;
        boat.SetParent(null);
        _boatMove = boat.SceneObject.Add(new FoxBoatMove { _manager = this });
        _heroAnimator.Set(_isOnBoat, true);
        PlayRandomHeroFunAnimation();
        _onFinish.Raise();
        _myTween = Tweens.Call(_feastSeconds, Island.CloseIsland).BoundTo(this);
    }

    /// <summary>The raccoon is glad.</summary>
    public void PlayRandomHeroFunAnimation() => Hero.instance?.Cheer();

    /// <summary>Nothing is built yet, and the fox stands at home.</summary>
    public void OnOpenReseter()
    {
        if (cancelAllActions && resetHard && !jumping)
            return;
        Touches.MultiTouch = false;
        constuctor.SceneObject.Active = true;
        Reset();
    }

    /// <summary>The conveyor stands before its first department. A finished boat stays on the sea, and soon sails away.</summary>
    public void ResetConveer()
    {
        Tweens.Kill(constuctor);
        _offSet = _initOffSetOfConveer;
        if (isOnBoat)
            SetOut();
        else
            OnOpenReseter();
        Touches.MultiTouch = true;
        constuctor.LocalPosition = constuctor.LocalPosition with { X = _offSet };
        isAction = departMoving = canJumpToBoat = false;
        Hide();
    }

    /// <summary>The fox and all parts come back from the sea.</summary>
    internal void BringHome()
    {
        if (isOnBoat)
            Reset();
    }

    /// <summary>The closed island is small, and the parts that wait beside the picture would be seen.</summary>
    private void Hide() => constuctor.SceneObject.Active = false;

    /// <summary>Waits beside the child's boat for a moment.</summary>
    private void SetOut()
    {
        _myTween?.Kill();
        if (BoatDrag.instance is { } childs)
            _boatMove?.Place(childs.Transform.Position.X - BehindBoat);
        _myTween = Tweens.Call(_waitForMove, () => _goToRight = true).InRealTime().BoundTo(this);
    }

    /// <summary>The finished boat has been tapped: it sounds, and the fox laughs.</summary>
    internal void AnswerTap(DragShipSide hull)
    {
        hull._voice?.PlayOnce();
        _heroAnimator.Set(_glad);
    }

    private void Reset()
    {
        _offSet = _initOffSetOfConveer;
        _admiresUntil = 0;
        _myTween?.Kill();
        if (_boatMove.Alive() is { } sailing)
        {
            sailing.SceneObject.Active = true;
            sailing.DestroyComponentNow();
        }
        isOnBoat = _goToRight = cancelAllActions = canJumpToBoat = jumping = isAction = departMoving = false;
        canDragHero = true;
        Held = null;
        HeroDrag.instance?.ComeHome();
        hero.Transform.Scale = new Vector3(_baseScale, _baseScale, 1);
        _heroAnimator.Reset();
        _islandAnimator.Set(_hit, false);
        foreach (var part in dragShipSides)
            part.IslandReset();
    }

    /// <summary>Draws a part over all others, also over what hangs on the rail while it is still on the hull.</summary>
    private void Lift(Transform? part, int by)
    {
        for (var above = part.Alive(); above != null && above != Transform.Parent; above = above.Parent)
            if (above.Get<SortingGroup>() is { } group)
                group.Order += by;
    }

    private void MoveConveyor(float x, Action onComplete)
    {
        sound?.PlaySound();
        Tweens.Kill(constuctor);
        constuctor.MoveLocalXTo(x, _moveDepartmentTime).Ease(Ease.InOutCubic).OnDone(onComplete);
    }

    private void EndMove() => isAction = departMoving = false;

    private static bool HasChild(Transform? place) => place.Alive() is { Children.Count: > 0 };
}
