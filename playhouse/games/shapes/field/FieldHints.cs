using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>
/// Has the hand drag a shape to its hole, while the whole field stands still. A child who has fitted one without its help knows how.
/// </summary>
internal sealed class FieldHints : Hints<Shape>
{
    internal PieceField _field = null!;
    internal HintHand _hand = null!;
    internal Narrator _narrator = null!;

    private const float DragSeconds = 1.5f;

    /// <summary>Seconds until the hand has led a shape into its hole for the first time.</summary>
    private const float WholeWay = DragSeconds + 0.7f;

    /// <summary>A finger rests on it, or would take it by its middle: no other one lies there. What is carried only passes by.</summary>
    private static readonly Predicate<Shape> _canBeTaken = static shape => shape.IsInPlace && (shape.Mode != ShapeMode.Fly
        || TouchManager.instance?.GetTouchEntity(Camera.Main!.ToScreen(shape.Transform.Position)) is Shape top
            && (top == shape || top.Mode != ShapeMode.Fly));

    /// <summary>The shape that the hand has led all the way. Null once it is fitted.</summary>
    private Shape? _taught;
    private float _shownAt;
    private bool _hasUnderstood;

    protected override bool KnowsStep => _hasUnderstood;

    protected override void OnWake()
    {
        _field._fitted.Add(OnFitted);
        _field._missed.Add(OnMissed);
    }

    /// <summary>Also while the child does what it was shown: the hole is where the hand has been.</summary>
    protected override void OnLateFrame()
    {
        // A lost one comes again as another.
        if (_taught is { Mode: ShapeMode.Disappear })
            _taught = null;
        _field.IsHeld = Shown != null || _taught is { Mode: ShapeMode.Drag };
    }

    private void OnFitted(Shape shape)
    {
        _hasUnderstood = shape != _taught;
        _taught = null;
        ReportSuccess();
    }

    private void OnMissed()
    {
        ReportMiss();
        if (!_field.IsTalking)
            _narrator.ReportMiss();
    }

    protected override Shape? NextTarget() =>
        _field.Paused ? null
        // A tap doesn't send the hand away that shows more than that.
        : Shown is { } shown && _canBeTaken(shown) ? shown
        : _field.FindPair(_canBeTaken)?.Shape;

    protected override void Show(Shape shape)
    {
        if (_field.FindPair(_canBeTaken) is not { } pair)
            return;
        _hand.Drag(shape.SceneObject, pair.Hole.SceneObject, DragSeconds);
        if (shape != _taught)
            (_taught, _shownAt) = (shape, Clock.Time);
    }

    protected override void Hide()
    {
        _hand.Hide();
        _field.IsHeld = false;
        if (Clock.Time - _shownAt < WholeWay)
            _taught = null;
    }
}
