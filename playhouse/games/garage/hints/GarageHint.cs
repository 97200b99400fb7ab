using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>Shows what can be done in a department, then the way on, and so by turns.</summary>
internal class GarageHint : Hints<Transform>
{
    internal HintHand _hand = null!;

    /// <summary>The hand for what lies along the lower edge, where the other one would be out of the picture.</summary>
    internal HintHand _handFromSide = null!;
    internal GarageNavigation _navigation = null!;

    /// <summary>As a share of the body's height: there, every vehicle is solid.</summary>
    private const float BelowMiddle = 0.05f;

    private int _department;
    private bool _showsWayOn;
    private Transform? _next;

    /// <summary>Whoever dabs paint has fun too, and sees it only now and then.</summary>
    public GarageHint()
    {
        _newcomerPause = 4;
        _pause = 10;
        _missesBeforeHelp = 6;
        _maxDuration = 7;
    }

    protected override bool KnowsStep => _showsWayOn && _department == _navigation.CurrentDepartmentIndex;

    /// <summary>It paints or washes the vehicle, or carries something from a platform.</summary>
    protected override bool IsFingerAtWork => Pointers.Dragged?.Get<DraggablePart>() != null
        || (_navigation.CurrentDepartmentIndex == 0 && PaintDepartment.Instance is { magicPaint.IsTouched: true });

    /// <summary>Null in a garage that has none.</summary>
    protected virtual Transform? Vehicle => Body?.Transform;

    private static SpriteRenderer? Body => PaintDepartment.Instance?.paintCarMesh.GetAbove<IPaintedVehicle>()?.BodySprite;

    private Transform WayOn => (_navigation.rightArrow.Active ? _navigation.rightArrow : _navigation.raceButton).Transform;

    protected override Transform? NextTarget()
    {
        if (_department != _navigation.CurrentDepartmentIndex)
        {
            _department = _navigation.CurrentDepartmentIndex;
            _showsWayOn = false;
            _next = null;
        }
        return _next = _next.Alive() ?? (_showsWayOn ? WayOn : ThingToTry());
    }

    protected override void Show(Transform thing)
    {
        HideHands();
        if (thing == Vehicle)
            Paint(thing);
        else if (_showsWayOn)
            _hand.Tap(thing);
        else
            _handFromSide.Drag(thing, thing.Get<BaseSticker>() is { } sticker ? PlaceOnBody(sticker) : PlaceFor(thing));
    }

    protected override void Hide()
    {
        HideHands();
        _showsWayOn = !_showsWayOn;
        _next = null;
    }

    private void HideHands()
    {
        _hand.Hide();
        _handFromSide.Hide();
    }

    /// <summary>Where on the vehicle a thing from a platform belongs.</summary>
    protected virtual Transform PlaceFor(Transform thing) => Vehicle!;

    /// <summary>Where a finger lets a sticker go, which hovers above it, so that it sticks.</summary>
    private static HandTarget PlaceOnBody(BaseSticker sticker)
    {
        var body = Body!.WorldBounds;
        return (Vector2)body.Center - (0, body.Size.Y * BelowMiddle + sticker.yOffset);
    }

    /// <summary>The vehicle to paint, or what lies on the middle platform.</summary>
    private Transform? ThingToTry()
    {
        if (_department == 0 || Vehicle == null)
            return Vehicle;
        var things = _navigation.departmentsController.departments[_department].SceneObject.GetAllBelow<TouchReaction>();
        if (things.Count == 0)
            return null;
        var thing = things[things.Count / 2].SceneObject;
        // A balloon floats above its own place.
        return (thing.GetBelow<Figure>()?.SceneObject ?? thing).Transform;
    }

    private void Paint(Transform vehicle)
    {
        HandTarget at = vehicle;
        _hand.BeginGesture(at.Shifted((-250, 20))).FadeIn().Down().MoveTo(at.Shifted((50, -40)), 0.5f).MoveTo(at.Shifted((-150, -60)), 0.5f)
            .MoveTo(at.Shifted((150, 0)), 0.6f).Up().FadeOut().Rest(0.8f).Repeat();
    }
}
