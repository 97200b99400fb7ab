namespace Playhouse.Games.Boats;

/// <summary>Throws up whatever lies on the trampoline when the jumper lands beside it.</summary>
public sealed class ClothToss : Component
{
    /// <summary>The size of the area around its object in which things lie on the cloth.</summary>
    private static readonly Vector2 _area = (4, 2);

    // Speeds, in units a second.
    private const float Weakest = 7;
    private const float Strongest = 10;

    private const float Aside = 1;

    private readonly Collider[] _found = new Collider[8];

    public void Toss()
    {
        var count = ColliderQuery.Overlap(Rect.Around(Transform.Position, _area), _found, 1 << Layers.LooseThings);
        foreach (var thing in _found.AsSpan(0, count))
            if (thing.Get<ObjectDrag>() is { IsTouching: false, rigid: { } body })
                body.Velocity = (Chance.Range(-Aside, Aside), Chance.Range(Weakest, Strongest));
    }
}
