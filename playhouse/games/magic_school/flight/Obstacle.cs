namespace Playhouse.Games.MagicSchool;

/// <summary>Something that stuns the raccoon when it flies into the trigger on this object.</summary>
public sealed class Obstacle : Component, ITriggerEnter
{
    /// <summary>Seconds.</summary>
    public const float heroStunDuration = 2;

    /// <summary>The order of the object's sorting group, which is off until the raccoon has hit it.</summary>
    internal int _orderLayerOnHitComplete;

    private FlightEvents _flightEvents = null!;
    private Collider _collider = null!;
    private SortingGroup _sortingGroup = null!;

    protected override void OnWake()
    {
        _collider = Get<Collider>()!;
        _sortingGroup = Get<SortingGroup>()!;
    }

    protected override void OnStart()
    {
        _sortingGroup.Order = _orderLayerOnHitComplete;
        DisableSortingGroup();
        _flightEvents = FlightEvents.instance!;
        ListenUntilDestroyed(_flightEvents.ReplaceTrackPiece, Rearm);
        ListenUntilDestroyed(_flightEvents.ResetGame, Rearm);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!_flightEvents.CanMeet(other))
            return;
        _flightEvents.HitObstacle.Raise();
        DisableCollider();
        EnableSortingGroup();
        Tweens.Call(heroStunDuration, Recover).InRealTime().BoundTo(this);
    }

    public void EnableCollider() => _collider.Enabled = true;

    public void DisableCollider() => _collider.Enabled = false;

    public void EnableSortingGroup() => _sortingGroup.Enabled = true;

    public void DisableSortingGroup() => _sortingGroup.Enabled = false;

    private void Rearm()
    {
        EnableCollider();
        DisableSortingGroup();
    }

    private void Recover()
    {
        // The bar may have been filled meanwhile: whoever steered now would keep the raccoon from flying off.
        if (_flightEvents.IsFlying)
            _flightEvents.HitObstacleCompleted.Raise();
    }
}
