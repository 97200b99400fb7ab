/*
 * Makes one randomly picked thing at the start and keeps it inert under the bird until Release
 * hands it to the open island.
 */
namespace Playhouse.Games.Boats;

/// <summary>What a bird carries to an island. It falls there when the bird is touched.</summary>
public sealed class BirdLoad : Component
{
    internal Template[] _things = [];

    private static readonly Vector3 _claws = (0, -0.75f, 0);

    private ObjectDrag? _thing;

    protected override void OnStart()
    {
        _thing = Chance.Pick(_things).Make(SceneObject).Get<ObjectDrag>()!;
        _thing.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        _thing.Get<ObjectView>()?.Enabled = false;
        _thing.Transform.LocalPosition = _claws;
        _thing.Stop();
        _thing.SetActive(false);
    }

    public void Release()
    {
        // With no island open the thing stays held, and a later call can still drop it.
        if (_thing.Alive() is not { } thing || Island.opened is not { } island)
            return;
        _thing = null;
        thing.Transform.SetParent(island.objects);
        thing.Get<ObjectView>()?.Enabled = true;
        thing.SetOrder();
        thing.SetActive(true);
        thing.Play();
        // Counted after the thing has joined the others, so it may itself be the one picked to go.
        island.CheckObjectsCount();
    }
}
