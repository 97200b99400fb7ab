namespace Playhouse.Games.AnimalMixing;

/// <summary>Decorations swing between the angle at which they stand and another one.</summary>
internal sealed class RotatingObjectsInMenu : BaseWobbletonAnimate
{
    /// <summary>The other end of the swing, as angles in the world.</summary>
    internal Vector3 _rotateAngle = (0, 0, 35);

    public override void StopTweens() => KillMotions();

    protected override void TweenTransforms() =>
        MoveToAndFro((decoration, seconds) => decoration.TurnTo(_rotateAngle, seconds).Ease(Ease.Linear));
}
