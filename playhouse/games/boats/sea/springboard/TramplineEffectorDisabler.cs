namespace Playhouse.Games.Boats;

/// <summary>The end of a springboard, where it lets a boat go.</summary>
public sealed class TramplineEffectorDisabler : BoatDetection
{
    public bool shouldDisableEffector { get; private set; }

    protected override void OnBoatStay(BoatDrag boat) => shouldDisableEffector = true;

    protected override void OnBoatExit(BoatDrag boat) => shouldDisableEffector = false;
}
