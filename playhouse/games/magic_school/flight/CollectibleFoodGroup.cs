namespace Playhouse.Games.MagicSchool;

/// <summary>Food that is caught at once, where the raccoon flies into the trigger on this object.</summary>
public sealed class CollectibleFoodGroup : Component, ITriggerEnter
{
    /// <summary>As many as there is a <see cref="ProgressBarNumber"/> for, at most.</summary>
    internal CollectibleFood[] _collectibleFoods = [];

    private FlightEvents _flightEvents = null!;
    private Collider _collider = null!;

    protected override void OnWake() => _collider = Get<Collider>()!;

    protected override void OnStart()
    {
        _flightEvents = FlightEvents.instance!;
        ListenUntilDestroyed(_flightEvents.ResetGame, EnableCollider);
        ListenUntilDestroyed(_flightEvents.ReplaceTrackPiece, EnableGroup);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!_flightEvents.CanMeet(other))
            return;
        foreach (var food in _collectibleFoods)
        {
            food.DisableObject();
            _flightEvents.PlayParticlesOnCollect.Raise(food.Transform);
        }
        DisableCollider();
        _flightEvents.CollectItem.Raise();
        _flightEvents.ShowNumber.Raise(_collectibleFoods.Length);
    }

    public void EnableCollider() => _collider.Enabled = true;

    public void DisableCollider() => _collider.Enabled = false;

    /// <summary>Brings back what was caught. What still sways goes on as it does.</summary>
    public void EnableGroup()
    {
        EnableCollider();
        foreach (var food in _collectibleFoods)
            if (food.IsCollected)
                food.InitObject();
    }
}
