using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Makes the chosen car, and shows and hides it through all scenes until the next one is chosen.</summary>
public sealed class CarData : SoleComponent<CarData>
{
    internal CarWheel? currentCarWheel;
    internal CarView? currentCarView;

    protected override void OnWake() => Publish();

    public void SetCarActive() => throw new NotImplementedException();
}
