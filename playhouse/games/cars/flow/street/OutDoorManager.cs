using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Lets the child choose one car a visit: then the others don't listen.</summary>
public sealed class OutDoorManager : SoleComponent<OutDoorManager>
{
    internal bool isClicked;

    protected override void OnWake() => Publish();
}
