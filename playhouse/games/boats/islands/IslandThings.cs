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

    /// <summary>Half of the ground.</summary>
    internal float _halfWidth;

    /// <summary>On the horizon a finger finds the island before its things.</summary>
    private const float FarDepth = 4;

    private IReadOnlyList<Transform> Loose => _island.objects.Children;

    protected override void OnWake()
    {
        _island.onClose.Add(Leave);
        _island.onOpenComplete.Add(Play);
    }

    protected override void OnStart() => Rest();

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
            }
        Rest();
    }

    private void Place(float depth) => _playground.LocalPosition = _playground.LocalPosition with { Z = depth };

    /// <summary>What answers a tap.</summary>
    private void Switch(bool isAwake)
    {
        foreach (var thing in SceneObject.GetAllBelow<Tickles>(Search.All))
            thing.Enabled = isAwake;
    }
}
