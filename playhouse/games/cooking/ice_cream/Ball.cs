using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A ball of ice cream on its way: in the child's hand, onto the cone, or down onto the worktop.</summary>
internal sealed class Ball : Component
{
    internal CafeId _taste;

    /// <summary>The scoop that holds the ball until it is let go.</summary>
    internal SceneObject _scoop = null!;
    internal SceneObject _cream = null!;
    internal SmoothDisplacement _toFinger = null!;
    internal DraggableMainObjectListener _question = null!;
    internal BaseOverlaidPiece _piece = null!;
    internal Falling _fall = null!;

    // The same for all, so that balls land in the order in which they set off.
    private const float FlightTime = 0.5f;
    private const float SlideWay = 1.7f;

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

    /// <summary>Falls onto the worktop, where it leaves a blot.</summary>
    public void Miss() => FallTo(Transform.Position.X);

    /// <summary>Lets the ball slide off as soon as it touches the top of a full cone.</summary>
    public void SlideOff() => _fall._landed.Add(Slide);

    private void Slide()
    {
        _fall._landed.Remove(Slide);
        SceneObject.SetParent(SceneObject.GetAbove<ConeStand>()!.SceneObject);
        Content.Sound("ball-slide").PlayOnce();
        CafeSignals.Send<GameplayPieceChannel.PieceOverflowedSignal>();
        FallTo(Transform.Position.X + (Chance.Range(0, 2) == 0 ? -SlideWay : SlideWay));
    }

    private void FallTo(float x)
    {
        _fall._landed.Add(Splat);
        _fall.SetPosition((x, Math.Min(Transform.Position.Y, Blots.Ground)));
    }

    private void Splat()
    {
        Blots.AddTo(SceneObject.Parent!, _taste, Transform.Position);
        SceneObject.Destroy();
    }
}
