namespace Playhouse.Games.Cooking;

/// <summary>Has a dish ready: as soon as one is served, there is the next.</summary>
internal class DishStand<TDish> : Component where TDish : Component
{
    internal Func<TDish> _make = null!;

    /// <summary>Raised with the new dish.</summary>
    internal readonly SceneEvent<SceneObject> _renewed = new();

    /// <summary>The dish that stands there.</summary>
    public TDish Current { get; private set; } = null!;

    public virtual void Renew()
    {
        Current = _make();
        Current.Get<Dish>()!._served.Add(_ => Renew());
        _renewed.Raise(Current.SceneObject);
    }
}
