using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>A part for the small boat: dragged there or tapped it is fixed, and torn off it falls into the sea.</summary>
public sealed class DragShipSide : HeldTarget
{
    internal ConstuctorManager _manager = null!;
    internal PartType partType;
    internal PartName partName;

    /// <summary>Its offset from the place for parts of its kind: extras stand side by side.</summary>
    internal Vector2 _foot;

    /// <summary>The size of its picture. Its collider is larger where a small finger would miss it.</summary>
    internal Vector2 _size;

    /// <summary>Heard when it is fixed, or touched there.</summary>
    internal SoundClip? _voice;
    internal SoundClip? _snap;
    internal SoundClip? _plop;

    /// <summary>The share of the way to the finger that it makes in each of 60 frames a second.</summary>
    internal float _smoothDragObject = 0.15f;

    /// <summary>The height to which a part falls.</summary>
    internal float _dropDownYDistance = -6;

    /// <summary>The clip that it plays while it is fixed.</summary>
    public const string Works = "works";

    /// <summary>The child object of a hull on which it floats.</summary>
    public const string Keel = "Keel";

    /// <summary>The child object of a hull in which extras are over it.</summary>
    public const string Air = "Air";

    /// <summary>How far a finger lifts it, in pixels.</summary>
    private const float AboveFinger = 60;

    private const float MoveSeconds = 0.5f;
    private const float ResizeSeconds = 0.2f;
    private const float FallSeconds = 1;

    // What a finger takes grows a little.
    private const float HeldSize = 1.12f;
    private const float GrowSeconds = 0.1f;

    // An extra comes back up from below.
    private const float ReturnDepth = 5;
    private const float ReturnSeconds = 0.8f;

    private Transform _parentInit = null!;
    private Vector3 _initLocalPosition;
    private Vector3 _initScale;

    /// <summary>It is fixed to the small boat, or on its way there.</summary>
    private bool _isOnPosition;

    /// <summary>The way from the finger to its place in the hand.</summary>
    private Vector2 _offset;

    /// <summary>Where the finger wants it.</summary>
    private Vector2 _goal;

    /// <summary>It hangs in its department.</summary>
    public bool IsHome => !_isOnPosition && Transform.Parent == _parentInit;

    private protected override int Priority => 12;

    /// <summary>Null while there is no hull.</summary>
    private Transform? Slot => partType switch
    {
        PartType.Body => _manager.Transform,
        _ when _manager.Hull == null => null,
        PartType.Propellers when partName == PartName.AllPropellerMain => _manager.propellerBigPosition,
        PartType.Propellers => _manager.propellerPosition,
        PartType.Mast => _manager.constructMastPosition,
        PartType.Upgrades => _manager.upgrades,
        _ => null,
    };

    /// <summary>Whether another part is fixed there already.</summary>
    private bool IsTaken => partType switch
    {
        PartType.Propellers => _manager.HasDrive,
        PartType.Upgrades => false,
        _ => Slot!.Children.Count > 0,
    };

    /// <summary>A finger has brought it to the small boat.</summary>
    private bool IsAtSide => IsBroughtTo(_manager._side);

    /// <summary>An extra that is let go here is tied to the boat. Balloons fly, and want only a boat below them.</summary>
    private bool IsOverBoat => partName == PartName.Balloon
        ? _manager.isPosToUpgrade
        : _manager.Hull?.SceneObject.Child(Air)?.Get<Collider>() is { } air && IsBroughtTo(air);

    /// <summary>It goes wherever the hull goes.</summary>
    private bool IsFixed =>
        _isOnPosition && (partType == PartType.Body || Transform.Parent!.SceneObject.GetAbove<DragShipSide>() is { IsFixed: true });

    private Vector3 OwnSize => _isOnPosition && partName != PartName.Flag ? Vector3.One : _initScale;

    protected override void OnWake()
    {
        _initLocalPosition = Transform.LocalPosition;
        _initScale = Transform.Scale;
        _parentInit = Transform.Parent!;
        _manager.onMove.Add(ResetPart);
    }

    protected override void OnDestroy() => Tweens.Kill(Transform);

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        if (!IsHome || _manager.cancelAllActions || _manager.departMoving || Slot is not { } slot)
            return;
        _manager.isAction = true;
        MoveToPosition(slot);
    }

    /// <summary>What becomes of it where it has been let go.</summary>
    public void BoatAdd()
    {
        var isAtBoat = IsAtSide && (partType != PartType.Upgrades || IsOverBoat);
        if (_isOnPosition && isAtBoat)
            Settle();
        else if (_isOnPosition)
            DropDown();
        else if (isAtBoat && Slot is { } slot)
            MoveToPosition(slot);
        else
            GoHome();
    }

    /// <summary>Fixes it there.</summary>
    public void MoveToPosition(Transform slot)
    {
        if (_manager.cancelAllActions)
            return;
        Tweens.Kill(Transform);
        _isOnPosition = true;
        Transform.ScaleTo(OwnSize, ResizeSeconds);
        Transform.MoveTo(slot.ToWorld(_foot), MoveSeconds).Ease(Ease.InOutSine).OnDone(Place);
    }

    /// <summary>It is torn off and falls.</summary>
    public void DropDown()
    {
        if (partType == PartType.Body)
            _manager.canJumpToBoat = false;
        _isOnPosition = false;
        _manager.isAction = true;
        Get<ClipPlayer>()?.Stop();
        Tweens.Kill(Transform);
        var height = BoatFloat.HeightAboveWater(Transform.Position);
        if (height > 0)
            Delay(Splash, FallSeconds * MathF.Sqrt(height / (Transform.Position.Y - _dropDownYDistance)));
        Transform.MoveYTo(_dropDownYDistance, FallSeconds).Ease(Ease.InQuad).OnDone(() =>
        {
            if (partType == PartType.Upgrades)
                ComeUp();
            else
                _manager.MoveDepartment(next: false, partType);
        });
    }

    /// <summary>Puts it back in its department, unless it is fixed to the boat.</summary>
    public void ResetPart()
    {
        if (!IsFixed)
            BeHome();
    }

    /// <summary>Puts it back in its department, wherever it is.</summary>
    public void IslandReset()
    {
        ForgetTouch();
        CancelDelays();
        BeHome();
    }

    protected override bool Take(Vector2 screenPosition)
    {
        if (Touches.Count > 1 || _manager.cancelAllActions || _manager.Held != null || !IsNearest(ToWorld(screenPosition)))
            return false;
        if (_isOnPosition)
            _voice?.PlayOnce();
        else
            _manager.sound?.PlayRandomSound();
        if (_manager.isAction || _manager.departMoving)
        {
            Transform.Parent!.Get<LoadSway>()?.Push();
            return false;
        }
        _manager.isAction = true;
        _manager.Held = Transform;
        _offset = (Vector2)Transform.Position - ToWorld(screenPosition);
        _goal = Transform.Position;
        Tweens.Kill(Transform);
        Transform.ScaleTo(OwnSize * HeldSize, GrowSeconds);
        return true;
    }

    protected override void Lead(Vector2 screenPosition)
    {
        if (_manager.cancelAllActions)
            return;
        _goal = ToWorld(screenPosition + (0, AboveFinger)) + _offset;
        Transform.SetPositionXY(Calc.Lerp((Vector2)Transform.Position, _goal, FrameEasing.ShareOf(_smoothDragObject)));
    }

    protected override void Release(Vector2 screenPosition)
    {
        _manager.Held = null;
        BoatAdd();
    }

    /// <summary>Fixed parts stand so close together that a finger often lands on several: those on the hull come before it.</summary>
    private bool IsNearest(Vector2 finger)
    {
        var own = DistanceFrom(finger);
        return _manager.Hull?.SceneObject.GetAllBelow<DragShipSide>().Any(other =>
            other.partType != PartType.Body && other.Get<Collider>()!.Contains(finger) && other.DistanceFrom(finger) < own) != true;
    }

    private float DistanceFrom(Vector2 finger)
    {
        var (x, y) = finger - (Vector2)Get<Collider>()!.WorldBounds.Center;
        return new Vector2(MathF.Max(0, MathF.Abs(x) - _size.X / 2), MathF.Max(0, MathF.Abs(y) - _size.Y / 2)).Length;
    }

    /// <summary>A quick finger is there before the part.</summary>
    private bool IsBroughtTo(Collider area)
    {
        var (own, there) = (Get<Collider>()!.WorldBounds, area.WorldBounds);
        var way = _goal - (Vector2)Transform.Position;
        var apart = (Vector2)own.Center + way - (Vector2)there.Center;
        return MathF.Abs(apart.X) < own.Extents.X + there.Extents.X && MathF.Abs(apart.Y) < own.Extents.Y + there.Extents.Y;
    }

    private void Place()
    {
        if (IsTaken)
        {
            GoHome();
            return;
        }
        Transform.SetParent(Slot);
        Transform.LocalPosition = _foot;
        // Its string hides no other extra, also from a finger.
        if (partName == PartName.Balloon)
            Transform.MoveToBack();
        if (partType == PartType.Body)
            OfferPlaces();
        _snap?.PlayOnce();
        _voice?.PlayOnce();
        Get<ClipPlayer>()?.Play(Works);
        _manager._onFixed.Raise(this);
        _manager.MoveDepartment(next: true, partType);
    }

    /// <summary>A hull has places for all other parts, and for the fox.</summary>
    private void OfferPlaces()
    {
        var hull = Get<Figure>()!;
        _manager.constructMastPosition = hull.Part("mast").Transform;
        _manager.propellerPosition = hull.Part("propeller").Transform;
        _manager.propellerBigPosition = hull.Part("propeller-big").Transform;
        _manager.upgrades = hull.Part("upgrades").Transform;
        _manager.heroPos = hull.Part("seat").Transform;
    }

    /// <summary>It was fixed, and is again.</summary>
    private void Settle()
    {
        Transform.ScaleTo(OwnSize, ResizeSeconds);
        Transform.MoveLocalTo(_foot, ResizeSeconds).OnDone(EndAction);
    }

    /// <summary>Returns to its hook: there was no room for it, or it has been let go elsewhere.</summary>
    private void GoHome()
    {
        _isOnPosition = false;
        Transform.ScaleTo(_initScale, ResizeSeconds);
        Transform.MoveLocalTo(_initLocalPosition, MoveSeconds).Ease(Ease.OutSine).OnDone(EndAction);
    }

    private void ComeUp()
    {
        Transform.SetParent(_parentInit);
        (Transform.LocalPosition, Transform.Scale) = (_initLocalPosition - (0, ReturnDepth, 0), _initScale);
        Transform.MoveLocalTo(_initLocalPosition, ReturnSeconds).OnDone(ResetPart);
    }

    private void BeHome()
    {
        Tweens.Kill(Transform);
        Transform.SetParent(_parentInit);
        Transform.LocalPosition = _initLocalPosition;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.Scale = _initScale;
        _isOnPosition = false;
        Get<ClipPlayer>()?.Stop();
        EndAction();
    }

    private void Splash()
    {
        _plop?.PlayOnce();
        BoatFloat.instance?.water.SplashAt(Transform.Position);
    }

    private void EndAction() => _manager.isAction = false;
}
