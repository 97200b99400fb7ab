using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A pancake, from the pan to the pile.</summary>
internal sealed class Pancake : Component
{
    internal Figure _picture = null!;
    internal SortingGroup _group = null!;
    internal BaseOverlaidPiece _piece = null!;
    internal TweenMover _landing = null!;
    internal DraggableMainObjectListener _question = null!;

    /// <summary>Seconds from the moment in which the pancake leaves the pile until it is gone.</summary>
    public const float BiteTime = 0.16f;

    /// <summary>Seconds from a touch until the pancake leaves the pan.</summary>
    private const float CrouchTime = 0.1f;
    private const float FlightTime = 0.78f;

    private Transform Shape => _picture.Transform;

    /// <summary>Grows out of a spoonful of batter.</summary>
    public void PuffUp()
    {
        Simmer();
        Tweens.Kill(Shape);
        Shape.Scale = (0.25f, 0.2f, 1);
        Shape.ScaleTo(Vector3.One, 0.4f).Ease(Ease.OutBack).OnDone(Simmer);
    }

    /// <summary>Grows and shrinks gently in the hot pan.</summary>
    public void Simmer()
    {
        Tweens.Kill(Shape);
        Shape.Scale = Vector3.One;
        Shape.Angle = 0;
        _picture.Show("side.pale");
        Shape.ScaleTo((0.98f, 1.14f, 1), 0.5f).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
    }

    /// <summary>Leaps out of the pan, turns over, and comes down on whatever is under it there.</summary>
    public Tween LeapTo(Vector2 place)
    {
        Tweens.Kill(Shape);
        Shape.Scale = Vector3.One;
        Shape.ScaleTo((1.16f, 0.7f, 1), CrouchTime).Ease(Ease.OutQuad);
        return new Sequence().Interval(CrouchTime).Append(TurnOver(place, "side.top")).OnDone(Drop).BoundTo(this);
    }

    /// <summary>Leaps back, because it bounced off the pile or found none.</summary>
    public Tween LeapBackTo(Vector2 place)
    {
        Tweens.Kill(Transform);
        return TurnOver(place, "side.pale");
    }

    /// <summary>Leaps into a guest's mouth, and is gone.</summary>
    public void LeapInto(Transform mouth) =>
        new Sequence().Interval(BiteTime / 2).Append(Shape.MoveTo(mouth.Position, BiteTime).Ease(Ease.InQuad)).BoundTo(this);

    private Sequence TurnOver(Vector2 place, string side)
    {
        _group.Order = PancakeSortingOrders.Loose;
        var way = MathF.Sign(Transform.Position.X - place.X);
        return new Sequence()
            .Append(Transform.JumpTo(place, height: 2.7f, count: 1, FlightTime).Ease(Ease.Linear))
            .Join(Shape.TurnBy(way * 360, FlightTime * 0.92f).Ease(Ease.InOutSine))
            .Join(Shape.ScaleTo((0.92f, 1.2f, 1), 0.12f).Ease(Ease.OutQuad))
            .Insert(0.12f, Shape.ScaleTo(Vector3.One, 0.3f))
            .InsertCall(FlightTime * 0.45f, () => _picture.Show(side));
    }

    private void Drop()
    {
        _question.CheckDrag();
        _piece.CheckPurpose();
    }
}
