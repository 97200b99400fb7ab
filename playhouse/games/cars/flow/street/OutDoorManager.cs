using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>One car a visit: once it is chosen, the others don't listen.</summary>
public sealed class OutDoorManager : SoleComponent<OutDoorManager>
{
    internal bool isClicked;

    protected override void OnWake() => Publish();
}
