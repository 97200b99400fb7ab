namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Lets an obstacle answer the raccoon that has flown into it: it bounces out of the way, with the trigger "Hit" of its animator.
/// </summary>
internal sealed class ObstacleBounce : Component, ITriggerEnter
{
    private const float Seconds = 0.7f;

    private static readonly NameId Hit = "Hit";

    /// <summary>In units, from the raccoon to where it bounces: the raccoon is then seen, and can fly on.</summary>
    private static readonly Vector3 _room = (2.4f, 2.9f);

    /// <summary>Moves the picture alone: the place on the track is kept.</summary>
    internal Animator _animator = null!;

    private FlightEvents _flightEvents = null!;

    private Transform Picture => _animator.Transform;

    protected override void OnEnable() => GoBack();

    protected override void OnStart()
    {
        _flightEvents = FlightEvents.instance!;
        ListenUntilDestroyed(_flightEvents.ResetGame, GoBack);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!_flightEvents.CanMeet(other))
            return;
        _animator.Set(Hit);
        var raccoon = other.Transform.Position;
        // Where there is more room, or the bar would cover its face.
        var side = raccoon.Y > 0 ? -1 : 1;
        Picture.MoveTo((MathF.Max(Transform.Position.X, raccoon.X + _room.X), raccoon.Y + side * _room.Y), Seconds).Ease(Ease.OutBack);
    }

    private void GoBack()
    {
        Tweens.Kill(Picture);
        Picture.LocalPosition = Vector3.Zero;
    }
}
