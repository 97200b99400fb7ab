namespace Playhouse.Games.Boats;

/// <summary>A part for the small boat: dragged there or tapped it is fixed, and torn off it falls into the sea.</summary>
public sealed class DragShipSide : HeldTarget, ITriggerEnter, ITriggerExit
{
    internal PartType partType;
    internal PartName partName = PartName.None;

    /// <summary>The share of the way to the finger that it makes in each of 60 frames a second.</summary>
    internal float _smoothDragObject = 0.15f;

    /// <summary>The height to which a part falls.</summary>
    internal float _dropDownYDistance = -6;

    /// <summary>How far above the finger it hangs, in pixels.</summary>
    private const float AboveFinger = 60;

    private const float MoveSeconds = 0.5f;
    private const float ResizeSeconds = 0.2f;
    private const float FallSeconds = 1;

    // Of an extra that comes back up.
    private const float ReturnDepth = 5;
    private const float ReturnSeconds = 0.8f;

    private ConstuctorManager _manager = null!;
    private Body miniBoatRb = null!;
    private Transform _parentInit = null!;
    private Vector3 _initLocalPosition;
    private Vector3 _initScale;

    /// <summary>It is over the small boat.</summary>
    private bool _isPosition;

    /// <summary>It is fixed to the small boat, or on its way there.</summary>
    private bool _isOnPosition;
    private bool isPosToUpgrade;
    private bool _hasStarted;

    private protected override int Priority => 12;

    private Transform Slot => partType switch
    {
        PartType.Propellers when partName == PartName.AllPropellerMain => _manager.propellerBigPosition!,
        PartType.Propellers => _manager.propellerPosition!,
        PartType.Mast => _manager.constructMastPosition!,
        PartType.Upgrades => _manager.upgrades!,
        _ => _manager.Transform,
    };

    /// <summary>Whether another part is fixed there already.</summary>
    private bool IsTaken => partType switch
    {
        PartType.Propellers => _manager.propellerBigPosition!.Children.Count > 0 || _manager.propellerPosition!.Children.Count > 0,
        PartType.Upgrades => false,
        PartType.None => true,
        _ => Slot.Children.Count > 0,
    };

    /// <summary>Everything but a hull is fixed to one.</summary>
    private bool HasPlace => partType is PartType.Body or PartType.None || _manager.constructMastPosition.Alive() != null;

    /// <summary>An extra that is let go here is tied to the boat.</summary>
    private bool IsOverBoat => partName == PartName.Balloon ? _manager.isPosToUpgrade : isPosToUpgrade;

    protected override void OnStart()
    {
        (miniBoatRb, _manager) = (Get<Body>()!, ConstuctorManager.instance!);
        (_initLocalPosition, _initScale, _parentInit) = (Transform.LocalPosition, Transform.Scale, Transform.Parent!);
        _manager.onMove.Add(ResetPart);
        _hasStarted = true;
    }

    protected override void OnDestroy() => Tweens.Kill(Transform);

    public void OnTriggerEnter(Collider other) => Note(other, isIn: true);

    public void OnTriggerExit(Collider other) => Note(other, isIn: false);

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        if (Transform.Parent != _parentInit || !HasPlace)
            return;
        if (_isPosition || _isOnPosition || _manager.cancelAllActions || _manager.departMoving)
        {
            _manager.isAction = false;
            return;
        }
        _manager.isAction = true;
        _manager.Sounds?.PlayRandomSound();
        MoveToPosition(Slot.Position, next: partType != PartType.Upgrades);
    }

    /// <summary>What becomes of it where it has been let go.</summary>
    public void BoatAdd()
    {
        if (!_isPosition)
        {
            Transform.ScaleTo(_initScale, ResizeSeconds);
            if (_isOnPosition)
                DropDown();
            else
                GoHome();
        }
        else if (_isOnPosition)
        {
            _manager.isAction = true;
            if (partType != PartType.Upgrades)
                Transform.MoveTo(Transform.Parent!.Position, MoveSeconds).OnDone(EndAction);
            else if (IsOverBoat)
                EndAction();
            else
                DropDown();
        }
        else if (!HasPlace)
        {
            GoHome();
        }
        else if (partType != PartType.Upgrades)
        {
            MoveToPosition(Slot.Position, next: true);
        }
        else if (IsOverBoat)
        {
            Transform.SetParent(_manager.upgrades);
            _isOnPosition = true;
            _manager.MoveDepartment(true, PartType.Upgrades);
        }
        else
        {
            GoHome();
        }
    }

    /// <summary>Fixes it there.</summary>
    public void MoveToPosition(Vector3 endPosition, bool next)
    {
        if (_manager.cancelAllActions)
            return;
        Tweens.Kill(Transform);
        if (partName != PartName.Flag)
            Transform.ScaleTo(new Vector3(1, 1, 0), ResizeSeconds);
        _isOnPosition = true;
        Transform.MoveTo(endPosition, MoveSeconds).OnDone(() => Place(next));
    }

    /// <summary>It is torn off and falls.</summary>
    public void DropDown()
    {
        if (partType == PartType.Body)
            _manager.canJumpToBoat = false;
        _isOnPosition = false;
        _manager.isAction = true;
        Transform.MoveYTo(_dropDownYDistance, FallSeconds).OnDone(() =>
        {
            if (partType == PartType.Upgrades)
                ComeUp();
            else
                _manager.MoveDepartment(false, partType);
        });
    }

    /// <summary>Back in its department, unless it is fixed to the boat.</summary>
    public void ResetPart()
    {
        if (_isPosition)
            return;
        BeHome();
        Transform.ScaleTo(_initScale, 0.05f);
    }

    /// <summary>Back in its department, wherever it is.</summary>
    public void IslandReset()
    {
        if (!_hasStarted)
            return;
        ForgetTouch();
        Tweens.Kill(Transform);
        BeHome();
        _isPosition = false;
        Transform.ScaleTo(_initScale, 0.1f);
    }

    protected override bool Take(Vector2 screenPosition)
    {
        if (Touches.Count > 1 || _manager.isAction || _manager.cancelAllActions || _manager.departMoving)
            return false;
        _manager.Sounds?.PlayRandomSound();
        _manager.isAction = true;
        return true;
    }

    protected override void Lead(Vector2 screenPosition)
    {
        if (_manager.cancelAllActions)
            return;
        var goal = ToWorld(screenPosition + (0, AboveFinger));
        Transform.SetPositionXY(Calc.Lerp((Vector2)Transform.Position, goal, FrameEasing.ShareOf(_smoothDragObject)));
    }

    protected override void LetGo(Vector2 screenPosition) => BoatAdd();

    private void Place(bool next)
    {
        if (IsTaken)
        {
            GoBack();
            return;
        }
        Transform.SetParent(Slot);
        if (partType == PartType.Body)
            OfferPlaces();
        _manager.MoveDepartment(next, partType);
    }

    /// <summary>A hull has places for all other parts.</summary>
    private void OfferPlaces()
    {
        var places = Transform.Children;
        (_manager.constructMastPosition, _manager.propellerPosition) = (places[0], places[1]);
        (_manager.propellerBigPosition, _manager.upgrades) = (places[2], places[3]);
    }

    private void GoHome() => Transform.MoveLocalTo(_initLocalPosition, MoveSeconds).OnDone(EndAction);

    /// <summary>There was no room for it.</summary>
    private void GoBack() => Transform.MoveLocalTo(_initLocalPosition, MoveSeconds).OnDone(() =>
    {
        _isOnPosition = false;
        if (partType != PartType.None)
        {
            Transform.ScaleTo(_initScale, ResizeSeconds);
            Transform.SetParent(_parentInit);
        }
        EndAction();
    });

    private void ComeUp()
    {
        Transform.SetParent(_parentInit);
        Transform.LocalPosition = _initLocalPosition - (0, ReturnDepth, 0);
        Transform.MoveLocalTo(_initLocalPosition, ReturnSeconds).OnDone(ResetPart);
    }

    private void BeHome()
    {
        Transform.SetParent(_parentInit);
        (Transform.LocalPosition, Transform.LocalRotation) = (_initLocalPosition, Quaternion.Identity);
        _isOnPosition = false;
        EndAction();
        (miniBoatRb.Velocity, miniBoatRb.AngularVelocity) = (Vector2.Zero, 0);
        miniBoatRb.Kind = BodyKind.Kinematic;
    }

    private void EndAction() => _manager.isAction = false;

    private void Note(Collider other, bool isIn)
    {
        var tag = other.Alive()?.SceneObject.Tag;
        if (tag == ConstantsBoat.miniBoatTag)
            isPosToUpgrade = isIn;
        else if (tag == ConstantsBoat.shipSideTag)
            _isPosition = isIn;
    }
}
