/*
 * Takes one animal part through its round: it is shown in its place, offered on a circle, dragged,
 * and then either flies home or goes back to its circle. SetObjectController must run first,
 * because it records the resting pose and finds the components that the later steps use.
 * ShowAnimalPreview and ActivateObjectToDrag each restart this course, and a drag ends in
 * PasteObject or GoBack. These steps share the tweens _way and _scaling, so a step kills both
 * before it starts its own.
 */
using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// A part of an animal, or a whole one. Dropped anywhere on the band of its side, it flies to its own place and comes alive.
/// </summary>
internal sealed class DragAnimal : DragToZone
{
    internal SideAnimal _side;
    internal SoundClip[] _animalsClips = [];

    /// <summary>Its scale while it waits on a circle.</summary>
    internal float _onChooseScaleFactor = 1;

    /// <summary>Set for an animal with a <see cref="MoveTransport"/>, which crosses the picture from its place.</summary>
    internal bool _isFly;

    /// <summary>Set for an animal with a <see cref="ChangePosOnNarrowScreen"/>.</summary>
    internal bool _isChangePosition;
    internal readonly SceneEvent Previewed = new();
    internal readonly SceneEvent Vanishing = new();
    internal readonly SceneEvent Offered = new();
    internal readonly SceneEvent Appeared = new();
    internal readonly SceneEvent Landed = new();

    private const int OfferedOrder = 50;
    private const float HeldScale = 1.2f;
    private const float QuickTween = 0.2f;

    private AnimalsSceneController _controller = null!;
    private SoundSource _source = null!;
    private Animator? _animator;
    private MoveTransport? _crossing;
    private string? _dropName;
    private int _initialSortOrder;
    private Vector3 _targetPosition;
    private Vector3 _startPosition;
    private Vector3 _startScale;
    private Vector3 _startAngle;
    private Tween? _way;
    private Tween? _scaling;

    /// <summary>
    /// Worked out at each read, because _targetPosition is local: when the parent moves, the goal
    /// moves with it.
    /// </summary>
    public override Vector3 Goal => Transform.Parent!.ToWorld(_targetPosition);

    public bool IsOverItsBand => RaycastDetect(DropName, DropPoint, out _);

    /// <summary>Whether it has been dropped where it belongs.</summary>
    public bool IsInPlace { get; private set; }

    /// <summary>
    /// Made from _side at the first read and then kept, so a later change of _side does not change
    /// the zone that is looked for.
    /// </summary>
    protected override string DropName => _dropName ??= _side.ToString();

    private Vector3 OnChooseScale => (_onChooseScaleFactor, _onChooseScaleFactor, 0);

    private Vector3 BiggerScale => OnChooseScale + new Vector3(0.2f, 0.2f, 0);

    public void SetObjectController(AnimalsSceneController controller)
    {
        _controller = controller;
        // The other place counts only with both the flag and a camera of aspect 1.4 or less: 4:3
        // (about 1.33) takes replacePosition, while 16:9 (about 1.78) or no camera keeps the
        // present place. It is decided once, here.
        _targetPosition = _isChangePosition && NarrowScreen.IsSeenBy(currentCamera)
            ? Get<ChangePosOnNarrowScreen>()!.replacePosition
            : Transform.LocalPosition;
        _startAngle = Transform.LocalAngles;
        _startScale = Transform.Scale;
        _initialSortOrder = Order;
        _source = Get<SoundSource>()!;
        _animator = SceneObject.GetBelow<Animator>(Search.All);
        _crossing = _isFly ? Get<MoveTransport>() : null;
    }

    /// <summary>Shows the animal in its place for a moment, then lets it shrink away.</summary>
    public void ShowAnimalPreview(Action? onComplete)
    {
        if (IsHeld)
        {
            // BeginDrag has told the ColliderSwitcher of a drag, so a drag that is cut short here
            // must be ended there as well.
            LetGo();
            ColliderSwitcher.instance!.EndDrag();
        }
        StopTweens();
        Collider.Enabled = false;
        Transform.Scale = Vector3.One;
        // With a _veiledTime of 0.5, the shrinking waits between 1.7 and 2.0.
        _scaling = Transform.ScaleTo(0, QuickTween).Ease(Ease.InOutSine).Delay(_controller._veiledTime + Chance.Range(1.2f, 1.5f));
        _scaling.Started = Vanishing.Raise;
        _scaling.Done = onComplete;
        Transform.LocalPosition = _targetPosition;
        SceneObject.Active = true;
        Order = _initialSortOrder;
        IsInPlace = false;
        _animator?.PlayFrom("Play", Chance.Share(), layer: 0);
        _crossing?.TweenMoveTransport();
        Previewed.Raise();
    }

    public void ActivateObjectToDrag(Vector3 position, bool isFirst)
    {
        StopTweens();
        IsInPlace = false;
        _crossing?.StopTween();
        _crossing?.DisableWave();
        SceneObject.Active = true;
        // _startPosition is a world position, unlike the local _targetPosition. GoBack hands it to
        // the flight back.
        Transform.Position = _startPosition = position;
        Transform.Scale = Vector3.Zero;
        _animator?.PlayFrom("Default", Chance.Share());
        Order = OfferedOrder;
        // With a scale factor of 1 it grows from 0 to 1.2 and settles at 1, which takes two
        // QuickTweens, 0.4 in all. Dragging is allowed only after that, so Offered is raised
        // before the growth and Appeared after it.
        _scaling = new Sequence()
            .Append(Transform.ScaleTo(BiggerScale, QuickTween).Ease(Ease.OutSine))
            .Append(Transform.ScaleTo(OnChooseScale, QuickTween).Ease(Ease.InSine))
            .OnDone(() =>
            {
                AllowDrag(isFirst, _controller);
                Appeared.Raise();
            });
        Offered.Raise();
    }

    protected override void ReturnAction() => GoBack(ShakeAndReturn);

    protected override void Slip() => GoBack(Return);

    /// <summary>
    /// BeginDrag turned the collider off, and without turning it on here the part could not be
    /// picked up again. Its order stays at 51 during the flight and drops to 50, level with the
    /// other offered parts, on arrival.
    /// </summary>
    private void GoBack(Func<Vector3, Sequence> how)
    {
        StopTweens();
        _way = how(_startPosition).OnDone(() => Order = OfferedOrder);
        _scaling = Transform.ScaleTo(OnChooseScale, TimeTween);
        Collider.Enabled = true;
    }

    /// <summary>Plays one of the animal's calls, in place of one that still sounds.</summary>
    public void MakeSound()
    {
        if (_animalsClips.Length == 0)
            return;
        _source.Clip = Chance.Pick(_animalsClips);
        _source.Play();
    }

    protected override void BeginDrag()
    {
        StopTweens();
        _scaling = Transform.ScaleTo(HeldScale, QuickTween);
        Order = OfferedOrder + 1;
        Collider.Enabled = false;
        ColliderSwitcher.instance!.BeginDrag();
    }

    protected override void EndDrag() => ColliderSwitcher.instance!.EndDrag();

    public override void PasteObject()
    {
        IsInPlace = true;
        StopTweens();
        Collider.Enabled = false;
        _scaling = Transform.ScaleTo(_startScale, TimeTween);
        _way = new Sequence()
            .Append(Transform.MoveLocalTo(_targetPosition, TimeTween))
            .Join(Transform.TurnLocalTo(_startAngle, QuickTween))
            .OnDone(Land);
        // The controller hears of the drop while the animal is still flying; Landed is the signal
        // that it has arrived.
        _controller.PastedObjects();
    }

    private void Land()
    {
        Order = _initialSortOrder;
        _crossing?.TweenMoveTransport();
        _animator?.Reset();
        _animator?.Play("Play");
        MakeSound();
        Landed.Raise();
    }

    private void StopTweens()
    {
        _way?.Kill();
        _scaling?.Kill();
    }
}
