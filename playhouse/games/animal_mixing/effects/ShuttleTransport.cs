namespace Playhouse.Games.AnimalMixing;

/// <summary>Goes to and fro in a lane of its own, for a picture that has no free way from edge to edge.</summary>
internal sealed class ShuttleTransport : MoveTransport
{
    /// <summary>The local x at which it turns round. From one to the other takes <see cref="MoveTransport.durationMove"/>.</summary>
    internal (float Left, float Right) _ends;

    /// <summary>Mirrored for the way back; null for a thing that is seen from the front.</summary>
    internal Transform? _picture;

    private const float TurnTime = 0.3f;

    private Tween? _turn;

    private bool SetsOutLeft => directionMove == DirectionMove.Left;

    /// <summary>Goes on from where it is, since it has no far edge to begin from.</summary>
    public override void LoopTween() => SetOut();

    public override void StopTween()
    {
        base.StopTween();
        _turn?.Kill();
        _picture?.Scale = Vector3.One;
    }

    protected override void SetOut()
    {
        StopTween();
        var (end, otherEnd) = SetsOutLeft ? _ends : (_ends.Right, _ends.Left);
        var share = MathF.Abs((end - Transform.LocalPosition.X) / (end - otherEnd));
        Travel(end, durationMove * MathF.Sqrt(share), Ease.InOutSine).OnDone(() =>
        {
            TurnRound();
            Travel(otherEnd, durationMove, Ease.InOutSine).Endless(Loop.BackAndForth).OnLoop(TurnRound);
        });
    }

    private void TurnRound() => _turn = _picture?.ScaleXTo(-MathF.Sign(_picture.Scale.X), TurnTime).Ease(Ease.InOutSine);
}
