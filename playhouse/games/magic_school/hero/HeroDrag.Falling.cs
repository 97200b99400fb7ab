namespace Playhouse.Games.MagicSchool;

// Wherever the raccoon is let go, it comes to stand on the floor.
public partial class HeroDrag
{
    private const float AtOnce = 0.001f;
    private const float ShortestFall = 0.1f;
    private const float ShortestSwing = 0.15f;
    private const float FloatTime = 0.5f;

    internal readonly SceneEvent _landed = new();

    /// <summary>Seconds of fall for each unit.</summary>
    internal float _dropUnitDuration = 0.1f;

    /// <summary>The raccoon stands between these ends of the floor.</summary>
    internal Vector2 _leftRightEdgePositionX;

    /// <summary>While magic holds the raccoon in the air, its head stays below this height: above it lies the corner's button.</summary>
    internal float _ceiling = 3.6f;

    private Vector3 _dropPosition;
    private float _dropDuration;
    private float _distanceToDrop;

    /// <summary>-1 while the floor lies below the feet, 1 while it lies above them.</summary>
    private float _rayDirection;
    private Tween? _positionTween;
    private bool _isFlying;
    private bool _shouldDropAfterAnimationEnd;

    private Vector3 Feet => _heroBottomPoint.Position;

    public void OnRaccoonFly() => _isFlying = true;

    public void OnRaccoonFlyEnd() => _isFlying = false;

    public void EnableHeroDropAfterAnimationEndState() => ToggleHeroDropAfterAnimationEndState(true);

    public void DisableHeroDropAfterAnimationEndState() => ToggleHeroDropAfterAnimationEndState(false);

    /// <summary>Switched on, the raccoon stays in the air when it is let go.</summary>
    public void ToggleHeroDropAfterAnimationEndState(bool newState) => _shouldDropAfterAnimationEnd = newState;

    /// <summary>A raccoon that is still held comes down when its finger lets go.</summary>
    public void HandleDropAfterAnimationEnd()
    {
        if (_shouldDropAfterAnimationEnd && !_isDragging)
            HandleDrop();
        _shouldDropAfterAnimationEnd = false;
    }

    public void HandleDrop()
    {
        if (CanDropOnGround())
            AnimateDrop();
        else
            DropOnGroundEdge();
    }

    /// <summary>Looks for the floor below the feet, then above them.</summary>
    public bool CanDropOnGround()
    {
        _rayDirection = -1;
        if (RayToGround(Vector2.Down) is { } below)
        {
            OnGroundFound(below);
            return true;
        }
        _rayDirection = 1;
        if (RayToGround(Vector2.Up) is { } above)
        {
            OnGroundFound(above);
            return true;
        }
        Log.Warn("No Floor Detected!");
        return false;
    }

    public ColliderHit? RayToGround(Vector2 direction)
    {
        var ground = ObjectLayers.Mask(ConstantsMagicSchool.layerGround);
        return ColliderQuery.Raycast(Feet.WithX(OnFloor(Feet.X)), direction, out var hit, layers: ground) ? hit : null;
    }

    public void OnGroundFound(ColliderHit hit)
    {
        _distanceToDrop = hit.Distance;
        _dropPosition = CalculateDropPosition(_distanceToDrop, _rayDirection);
        _dropDuration = CalculateDropDuration(_distanceToDrop);
    }

    public Vector3 CalculateDropPosition(float distanceToDrop, float direction) =>
        (OnFloor(Transform.Position.X), Transform.Position.Y + distanceToDrop * direction);

    public float CalculateDropDuration(float distanceToDrop) =>
        MathF.Abs(distanceToDrop) < AtOnce ? 0 : MathF.Max(_dropUnitDuration * distanceToDrop, ShortestFall);

    /// <summary>For a hall whose floor has gaps.</summary>
    public void DropOnGroundEdge()
    {
        var x = Transform.Position.X <= 0 ? _leftRightEdgePositionX.X : _leftRightEdgePositionX.Y;
        _dropPosition = (x, Calc.Clamp(0, _minMaxGroundPositionY.X, _minMaxGroundPositionY.Y));
        _dropDuration = CalculateDropDuration(Vector3.Distance(Transform.Position, _dropPosition)) / 1.5f;
        AnimateDrop();
    }

    /// <summary>It falls, bounces once, and is remembered there.</summary>
    public void AnimateDrop()
    {
        var (height, time) = MathF.Abs(_distanceToDrop) < AtOnce ? (0.2f, 0.1f) : (0.5f, 0.25f);
        ChangePositionByTween(_dropPosition, Ease.InFlash, _dropDuration, UpdateHeroOrderAndScale, () =>
        {
            ChangeSortingLayerToDefault();
            _landed.Raise();
            ChangePositionByTween(_dropPosition + (0, height, 0), Ease.OutSine, time, onComplete: () =>
                ChangePositionByTween(_dropPosition, Ease.InSine, time, onComplete: SavePlace));
        });
        ResetRotationConstraints(MathF.Max(_dropDuration, ShortestSwing));
    }

    public void ChangePositionByTween(Vector3 newPosition, Ease ease, float duration, Action? onUpdate = null, Action? onComplete = null)
    {
        _positionTween?.Kill();
        _positionTween = Transform.MoveTo(newPosition, duration).Ease(ease);
        (_positionTween.Updated, _positionTween.Done) = (onUpdate, onComplete);
    }

    private float OnFloor(float x) => Calc.Clamp(x, _leftRightEdgePositionX.X, _leftRightEdgePositionX.Y);

    private void StayInAir()
    {
        var lowest = _minMaxGroundPositionY.X;
        var place = Calc.Clamp(
            Transform.Position, (_leftRightEdgePositionX.X, lowest), (_leftRightEdgePositionX.Y, HighestBelow(_ceiling)));
        if (place != Transform.Position)
            ChangePositionByTween(place, Ease.OutSine, FloatTime, UpdateHeroOrderAndScale);
    }

    /// <summary>Where the feet are when the head touches that height.</summary>
    private float HighestBelow(float ceiling) => Transform.Position.Y + ceiling - _collider.WorldBounds.Max.Y;

    private void SavePlace()
    {
        GameDataPrefs.HeroPosition = Transform.Position;
        GameDataPrefs.HeroScale = Transform.Scale;
    }
}
