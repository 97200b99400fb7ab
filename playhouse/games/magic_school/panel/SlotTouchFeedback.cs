/*
 * Answers a touch on the strip by a punch on the place of the nearest element: a squash when a
 * finger comes down, a turn when the strip raises _missed. Both reactions share one tween field,
 * and listen only while the component is enabled.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Reacts to a touch of each place in the strip at once. An empty place then shakes its head.</summary>
internal sealed class SlotTouchFeedback : Component
{
    internal readonly SceneEvent _touched = new();
    internal readonly SceneEvent _refused = new();

    private ScrollMenuDragManager _strip = null!;
    private Tween? _movement;

    protected override void OnWake() => _strip = Get<ScrollMenuDragManager>()!;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Gestures.TouchStart, OnTouchStart);
        ListenUntilDisabled(_strip._missed, Refuse);
    }

    private void OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked != SceneObject || !_strip.canDrag || _strip.GetNearestScrollMenuItem(gesture.Position) is not { } element)
            return;
        // The last punch, of either kind, is ended first, so that quick touches don't start from a
        // half-bent place.
        _movement?.Finish();
        _movement = element._place.PunchScale((0.08f, -0.08f), 0.6f, swings: 5);
        _touched.Raise();
    }

    private void Refuse(BaseElement element)
    {
        _movement?.Finish();
        _movement = element._place.PunchTurn(9, 0.7f, swings: 5);
        _refused.Raise();
    }
}
