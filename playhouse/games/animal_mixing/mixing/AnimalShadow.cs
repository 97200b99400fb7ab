namespace Playhouse.Games.AnimalMixing;

/// <summary>An animal's empty place: plain to see once the animal is on offer, and aglow while it is carried.</summary>
internal sealed class AnimalShadow : Component
{
    internal DragAnimal _animal = null!;

    protected override void OnWake()
    {
        // Among those that cross the picture, places that nobody needs yet would only confuse.
        _animal.Previewed.Add(() => Show(_animal._isFly ? "Gone" : "Faint"));
        _animal.Offered.Add(() => Show("Plain"));
        _animal.DragStarted.Add(() => Show("Aglow"));
        _animal.Missed.Add(() => Show("Plain"));
        _animal.Landed.Add(() => Show("Gone"));
    }

    private void Show(string state) => Get<Animator>()!.Play(state, blend: 0.2f);
}
