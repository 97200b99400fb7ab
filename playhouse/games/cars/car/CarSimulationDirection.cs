namespace Playhouse.Games.Cars;

public enum CarSimulationDirection
{
    Back = 0,
    Front = 1,
}
