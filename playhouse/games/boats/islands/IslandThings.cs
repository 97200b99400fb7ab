using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// Lets all that one plays with on an island rest while that is closed: it lies there as the child has left it. What floats beside the
/// island goes back to the sea.
/// </summary>
public sealed class IslandThings : Component
{
    internal Island _island = null!;

    /// <summary>Holds all that one plays with.</summary>
    internal Transform _playground = null!;

    /// <summary>Half of the ground's width.</summary>
    internal float _halfWidth;

    /// <summary>The ground's height above the water line.</summary>
    internal float _ground;

    /// <summary>The depth of all things while the island is closed: a finger finds the island before them.</summary>
    private const float FarDepth = 4;

    /// <summary>The distance between the middles of two things that touch each other.</summary>
    private const float Touching = 1.4f;

    private IReadOnlyList<Transform> Loose => _island.objects.Children;

    protected override void OnWake()
    {
        _island.onClose.Add(Leave);
        _island.onOpenComplete.Add(Play);
    }

    protected override void OnStart() => Rest();

    /// <summary>The height of a thing that lies on the ground, in the island's own units.</summary>
    public float HeightOf(Transform thing) => _ground + (thing.Get<CircleCollider>()?.Radius ?? 0);

    private void Play()
    {
        Place(0);
        foreach (var thing in Loose)
            thing.Get<ObjectDrag>()?.Play();
        Switch(true);
    }

    private void Rest()
    {
        Place(FarDepth);
        foreach (var thing in Loose)
        {
            thing.Get<ObjectDrag>()?.Stop();
            thing.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        }
        Switch(false);
    }

    private void Leave()
    {
        for (var i = Loose.Count - 1; i >= 0; i--)
            if (MathF.Abs(Loose[i].LocalPosition.X) > _halfWidth && Loose[i].Get<ObjectDrag>() is { parent: { } sea } thing)
            {
                thing.SetOnIslandOff();
                thing.Transform.SetParent(sea);
                thing.Transform.Position = thing.Transform.Position with { Z = LooseThings.Depth };
            }
        foreach (var thing in Loose)
            if (!LiesOnAnother(thing))
                thing.LocalPosition = thing.LocalPosition with { Y = MathF.Min(thing.LocalPosition.Y, HeightOf(thing)) };
        Rest();
    }

    /// <summary>Otherwise what still flies would stay in the air.</summary>
    private bool LiesOnAnother(Transform thing) => Loose.Any(other =>
        other.LocalPosition.Y < thing.LocalPosition.Y && Vector2.Distance(other.LocalPosition, thing.LocalPosition) < Touching);

    private void Place(float depth) => _playground.LocalPosition = _playground.LocalPosition with { Z = depth };

    /// <summary>What answers a tap.</summary>
    private void Switch(bool isAwake)
    {
        foreach (var thing in SceneObject.GetAllBelow<TouchReaction>(Search.All))
            thing.Enabled = isAwake;
    }
}
