using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Has the hand drag a shape to its hole. A child who has fitted one knows how.</summary>
internal sealed class FieldHints : Hints<Shape>
{
    internal PieceField _field = null!;
    internal HintHand _hand = null!;
    internal Narrator _narrator = null!;

    private bool _hasUnderstood;

    protected override bool KnowsStep => _hasUnderstood;

    protected override void OnWake()
    {
        _field._fitted.Add(OnFitted);
        _field._missed.Add(OnMissed);
    }

    private void OnFitted(Shape shape)
    {
        _hasUnderstood = true;
        ReportSuccess();
    }

    private void OnMissed()
    {
        ReportMiss();
        if (!_field.IsTalking)
            _narrator.ReportMiss();
    }

    protected override Shape? NextTarget() =>
        !_field.Paused && _field.FindPair() is { Shape: { Mode: ShapeMode.Fly } shape } ? shape : null;

    protected override void Show(Shape shape)
    {
        if (_field.FindPair() is { } pair)
            _hand.Drag(shape.SceneObject, pair.Hole.SceneObject, seconds: 1.5f);
    }

    protected override void Hide() => _hand.Hide();
}
