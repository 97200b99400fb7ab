using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A ball of ice cream on its way: in the child's hand, onto the cone, or down onto the worktop.</summary>
internal sealed class Ball : Component
{
    internal CafeId _taste;
    internal SceneObject _scoop = null!;
    internal DraggableMainObjectListener _question = null!;
    internal BaseOverlaidPiece _piece = null!;
    internal TweenMover _landing = null!;
    internal SmoothDisplacement _toFinger = null!;
    internal SceneObject _cream = null!;

    // The same for all, so that balls land in the order in which they set off.
    private const float FlightTime = 0.5f;
    private const float FallSpeed = 9;

    public void Follow(Vector2 finger) => _toFinger.SetPosition(finger);

    /// <returns>Ends as it is let go there.</returns>
    public Tween FlyTo(Vector2 place)
    {
        _toFinger.Stop();
        _cream.Active = false;
        return Transform.JumpTo(place, height: 1.2f, count: 1, FlightTime).OnDone(Drop);
    }

    /// <summary>Lands on what is under it.</summary>
    public void Drop()
    {
        _toFinger.Stop();
        _cream.Active = false;
        _scoop.Transform.ScaleTo(0, 0.15f).OnDone(() => _scoop.Active = false);
        _question.CheckDrag();
        _piece.CheckPurpose();
    }

    public void Fall() => Fall(Transform.Position.X);

    /// <summary>From the top of a full cone.</summary>
    public void SlideOff() => _landing._completed.Add(() =>
    {
        SceneObject.SetParent(SceneObject.GetAbove<ConeStand>()!.SceneObject);
        Get<SortingGroup>()!.Order = IceCreamOrders.Loose;
        Content.Sound("ball-slide").PlayOnce();
        Bus.GetChannel<GameplayPieceChannel>().GetSignal<GameplayPieceChannel.PieceOverflowedSignal>().Dispatch();
        Fall(Transform.Position.X + (Chance.Range(0, 2) == 0 ? -1.7f : 1.7f));
    });

    private void Fall(float x)
    {
        var ground = Math.Min(Transform.Position.Y, Blots.Ground);
        var seconds = MathF.Sqrt(MathF.Max(0, Transform.Position.Y - ground) / FallSpeed);
        Transform.MoveXTo(x, seconds).Ease(Ease.Linear);
        Transform.MoveYTo(ground, seconds).Ease(Ease.InQuad).OnDone(Splat);
    }

    private void Splat()
    {
        Blots.Add(SceneObject.Parent!, _taste, Transform.Position);
        SceneObject.Destroy();
    }
}
