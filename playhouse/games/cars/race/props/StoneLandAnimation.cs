namespace Playhouse.Games.Cars;

/// <summary>Stones that wake while the car is beside them, each on a layer of their animator.</summary>
public sealed class StoneLandAnimation : Component, ITriggerEnter, ITriggerExit
{
    internal Animator stoneland = null!;

    public void OnTriggerEnter(Collider other) => SetAwake(other, 1);

    public void OnTriggerExit(Collider other) => SetAwake(other, 0);

    private void SetAwake(Collider other, float weight)
    {
        if (other.Get<CarWheel>() == null)
            return;
        for (var layer = 1; layer <= 3; layer++)
            stoneland.Layers[layer].Weight = weight;
    }
}
