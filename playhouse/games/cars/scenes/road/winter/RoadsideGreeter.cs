using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Who stands behind the road and greets each car and each finger.</summary>
internal static class RoadsideGreeter
{
    // As it comes into the picture.
    private const float Notices = 38;

    private const string Greets = "Greets";

    public static SceneObject Make(string drawing, string sound, Clip rests, Clip greets, float size = 1)
    {
        var machine = AnimatorMachine.Reactions(new("Rests", rests), new MachineState(Greets, greets));
        var figure = RoadFigure.Make(drawing, RoadSortingOrders.Scenery, machine, size).WithTouchReaction(Greets, sound);
        return RoadFigure.Behind(drawing, figure, CarTriggerZone.Make(-Notices, 0, figure.Get<TouchReaction>()!.React));
    }
}
