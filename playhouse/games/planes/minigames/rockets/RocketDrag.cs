/*
 * Moves one part between its waiting place and the rocket, by drag or by tap. Both ways ask
 * _chekInitPos: a waiting part goes through Move, a placed one through Return. Either flight ends
 * in Arrive, which hands the part to the manager; the manager switches department after the flight
 * to the rocket, but before the flight back. LayOut puts the part back without a flight, using the
 * parent and order stored in OnWake.
 */
namespace Playhouse.Games.Planes;

/// <summary>A part of the rocket on the launch pad. Let go anywhere, it flies to its place, and from there back.</summary>
public sealed class RocketDrag : Component
{
    internal PartGrip _grip = null!;

    /// <summary>Its order while it is in the hand or on the rocket.</summary>
    private const int DraggedOrder = 10;

    private const float Scaling = 0.25f;
    private const float Moving = 0.5f;

    private Tween? _moveTween;
    private Tween? _scaleTween;
    private RocketDepartment _rocketDepartment = null!;
    private SortingGroup _orderInLayer = null!;
    private int _initOrder;
    private Vector2 _initPosition;
    private Vector2 _initScale;
    private Transform _initParent = null!;
    /// <summary>
    /// True while it waits or flies back. It turns false as the flight to the rocket begins, so
    /// IsPlaced already holds in the air.
    /// </summary>
    private bool _chekInitPos = true;

    internal RocketDepartment Department => _rocketDepartment;

    internal bool IsPlaced => !_chekInitPos;

    internal bool IsLoose { get => _grip.IsLoose; set => _grip.IsLoose = value; }

    /// <summary>Where it waits to be chosen.</summary>
    internal Vector2 Place => _initPosition;

    protected override void OnWake()
    {
        _rocketDepartment = SceneObject.GetAbove<RocketDepartment>()!;
        _orderInLayer = Get<SortingGroup>()!;
        _initOrder = _orderInLayer.Order;
        _initPosition = Transform.LocalPosition;
        _initScale = Transform.Scale;
        _initParent = Transform.Parent!;
    }

    protected override void OnDisable() => KillTweens();

    public void OnDragStart()
    {
        RocketConstuctorManager.instance?.FixParts();
        // A placed part got its parent, size and order on the way there, so only the end of this
        // drag matters.
        if (!_chekInitPos)
            return;
        ScaleIn();
        Transform.SetParent(_rocketDepartment.endParent);
        _orderInLayer.Order = DraggedOrder;
        Log.Info($"{_orderInLayer} {DraggedOrder}");
    }

    public void OnDragEnd()
    {
        if (_chekInitPos)
            Move();
        else
            Return();
    }

    public void OnTap()
    {
        RocketConstuctorManager.instance?.FixParts();
        if (_chekInitPos)
        {
            _orderInLayer.Order = DraggedOrder;
            Transform.SetParent(_rocketDepartment.endParent);
            ScaleIn();
            Move();
        }
        else
        {
            Return();
            _orderInLayer.Order = _initOrder;
        }
    }

    /// <summary>Flies onto the rocket.</summary>
    public void Move()
    {
        _chekInitPos = false;
        // endPoint is local to endParent, so the part must already hang there; OnDragStart and
        // OnTap see to that.
        FlyTo(_rocketDepartment.endPoint).OnDone(() =>
        {
            RocketConstuctorManager.instance?.SwitchDepartment();
            Arrive();
        });
    }

    /// <summary>Flies back to where it was chosen.</summary>
    public void Return()
    {
        // The parent changes before the flight, because _initPosition is measured in it and FlyTo
        // moves in local space.
        Transform.SetParent(_initParent);
        ScaleOut();
        RocketConstuctorManager.instance?.UnSwitchDepartment();
        _chekInitPos = true;
        FlyTo(_initPosition).OnDone(Arrive);
    }

    public void ScaleIn() => ScaleTo(_rocketDepartment.dragScale, Scaling);

    /// <summary>
    /// _initScale keeps only X and Y, so Z is set to 1 here.
    /// </summary>
    public void ScaleOut() => ScaleTo(((Vector3)_initScale).WithZ(1), Scaling);

    internal void ScaleTo(Vector3 scale, float seconds)
    {
        _scaleTween?.Kill();
        _scaleTween = Transform.ScaleTo(scale, seconds);
    }

    /// <summary>Puts it in another place, unseen until its department shows it.</summary>
    internal void LayOut(Vector2 place)
    {
        // The drag and both tweens end first, or they could still move or scale the part after it
        // is placed below.
        _grip.Drop();
        KillTweens();
        _initPosition = place;
        _chekInitPos = true;
        _orderInLayer.Order = _initOrder;
        Transform.SetParent(_initParent);
        Transform.LocalPosition = place;
        Transform.Scale = Vector3.Zero;
    }

    /// <summary>Ends a drag or a flight at once, as the child leaves.</summary>
    internal void FinishMove()
    {
        // The release comes first, so that a flight it may start is finished too.
        _grip.Release();
        _moveTween?.Finish();
        _scaleTween?.Finish();
    }

    private Tween FlyTo(Vector3 place)
    {
        _moveTween?.Kill();
        return _moveTween = Transform.MoveLocalTo(place, Moving).Ease(Ease.InOutSine);
    }

    private void Arrive() => RocketConstuctorManager.instance?.Accept(this);

    private void KillTweens()
    {
        _moveTween?.Kill();
        _scaleTween?.Kill();
    }
}
