namespace Playhouse.Games.Cars;

/// <summary>
/// Notices the car on a stretch of the road, also when a finger carries it past high up: once when its first collider comes, and
/// once when the last has gone.
/// </summary>
internal sealed class CarTriggerZone : Component, ITriggerEnter, ITriggerExit
{
    internal readonly SceneEvent _entered = new();
    internal readonly SceneEvent _left = new();

    private const float Bottom = -10;
    private const float Top = 80;

    private int _inside;

    /// <summary>The collider for such a stretch, from and to a distance from the object's origin.</summary>
    public static BoxCollider Between(float from, float to) => new()
    {
        Size = (to - from, Top - Bottom),
        Offset = ((from + to) / 2, (Top + Bottom) / 2),
        IsTrigger = true,
    };

    /// <inheritdoc cref="Between"/>
    public static SceneObject Make(float from, float to, Action entered)
    {
        var zone = new CarTriggerZone();
        zone._entered.Add(entered);
        return new SceneObject("Area", Between(from, to), zone);
    }

    // Nobody tells that the car leaves a zone which is switched off.
    protected override void OnDisable() => _inside = 0;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsCars.Car && ++_inside == 1)
            _entered.Raise();
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsCars.Car && --_inside == 0)
            _left.Raise();
    }
}
