using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>An animal's empty place: plain to see once the animal is on offer, and aglow while it is carried.</summary>
internal sealed class AnimalShadow : Component
{
    internal DragAnimal _animal = null!;

    protected override void OnWake()
    {
        _animal.Previewed.Add(() => Show("Gone", blend: 0));
        // It comes while the animal still hides it, so only for one that has stayed in its place.
        _animal.Vanishing.Add(() => Show(_animal._isFly ? "Gone" : "Faint", blend: 0));
        _animal.Offered.Add(() => Show("Plain"));
        _animal.DragStarted.Add(() => Show("Aglow"));
        _animal.Missed.Add(() => Show("Plain"));
        _animal.Slipped.Add(() => Show("Plain"));
        _animal.Landed.Add(() => Show("Gone"));
    }

    private void Show(string state, float blend = 0.2f)
    {
        Get<Animator>()!.Play(state, blend: blend);
        // A place that is wanted shows its whole shape, over those of its neighbors.
        Get<SpriteRenderer>()!.Order = SortingOrders.Shadows + (state switch { "Aglow" => 2, "Plain" => 1, _ => 0 });
    }
}
