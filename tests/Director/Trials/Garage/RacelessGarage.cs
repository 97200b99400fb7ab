using Playhouse.Games.Garage;
using Stage;

namespace Director.Trials.Garage;

/// <summary>A garage without a race: its button only leads back to the first department.</summary>
internal sealed class RacelessGarage : GarageNavigation
{
    public override void GoMap() => Scenes.Load(Scenes.Active.Name);
}
