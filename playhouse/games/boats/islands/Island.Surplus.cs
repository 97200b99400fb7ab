namespace Playhouse.Games.Boats;

// What goes when too many loose things lie on an island.
public sealed partial class Island
{
    /// <summary>Holds the loose things on it.</summary>
    internal Transform objects = null!;
    internal int objectsMaxCount = 10;

    /// <summary>The mass that marks a thing which is about to go. No other thing weighs the same.</summary>
    private const float SurplusMass = 5;
    private const float SurplusSeconds = 2;
    private const float ShrinkSeconds = 0.3f;

    /// <summary>Takes one of its loose things away when there are too many, unless the child wants it in the meantime.</summary>
    public void CheckObjectsCount()
    {
        if (objects.Children.Count < objectsMaxCount)
            return;
        if (Chance.Pick(objects.Children).Get<ObjectDrag>() is not { rigid: { Mass: not SurplusMass } body } surplus)
            return;
        var mass = body.Mass;
        body.Mass = SurplusMass;
        Delay(() =>
        {
            if (surplus.Alive() == null)
                return;
            body.Mass = mass;
            if (surplus.IsTouching || surplus.Transform.Parent != objects)
                return;
            surplus.SetActive(false);
            surplus.SetScale(0, ShrinkSeconds, surplus.SceneObject.Destroy);
        }, SurplusSeconds);
    }
}
