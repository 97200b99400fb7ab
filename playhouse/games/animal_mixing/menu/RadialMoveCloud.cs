namespace Playhouse.Games.AnimalMixing;

/// <summary>Turns by a ninth and snaps back, for ever: a ring of nine equal sectors seems to go round.</summary>
internal sealed class RadialMoveCloud : Component
{
    public const float TargetRotateAngle = 40;

    /// <summary>Speed of the ring: at 1, a ninth of a turn takes two minutes.</summary>
    internal float speed;

    private const float DefaultRotateDuration = 120;

    protected override void OnStart()
    {
        if (Transform.LocalAngles.Z is >= 0 and <= TargetRotateAngle and var angle)
            Turn(TargetRotateAngle - angle).OnDone(GoRound);
        else
            GoRound();
    }

    private void GoRound()
    {
        Transform.LocalAngles = Vector3.Zero;
        Turn(TargetRotateAngle).Endless();
    }

    private Tween Turn(float degrees) =>
        Transform.TurnLocalTo(TargetRotateAngle, degrees / TargetRotateAngle * DefaultRotateDuration / speed).Ease(Ease.Linear);
}
